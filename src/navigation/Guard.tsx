import { Component, type ReactNode } from 'react';
import { recordJsDiagnosticError } from '@/diagnostics/diagnostics';
import { FailedView } from './FailedView';

interface Props {
  children: ReactNode;
  /** The way out that a failure offers. */
  onBack?: () => void;
}

/** Keeps a failure to the part of the app that failed, and lets the member try again. */
export class Guard extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    recordJsDiagnosticError(error, false);
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return <FailedView onRetry={() => this.setState({ failed: false })} onBack={this.props.onBack} />;
  }
}
