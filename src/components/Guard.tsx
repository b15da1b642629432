import { Component, type ReactNode } from 'react';
import { reportCaughtError } from '@/diagnostics/diagnostics';

interface Props {
  children: ReactNode;
  /** Stands where the children could not be drawn. */
  failed: (retry: () => void) => ReactNode;
}

/** Keeps a failure to the part of the app that failed. */
export class Guard extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    reportCaughtError(error, 'screen');
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return this.props.failed(() => this.setState({ failed: false }));
  }
}
