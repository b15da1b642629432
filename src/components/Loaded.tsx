import type { ReactElement, ReactNode } from 'react';
import { LoadFailed } from './LoadFailed';
import type { Load } from './useLoad';
import { Waiting } from './Waiting';

interface Props<Value> {
  load: Load<Value>;
  /** In the place of the content until it is there. */
  placeholder?: ReactElement;
  /** Stands above the reason when it could not be read. */
  failedTitle?: string;
  children: (value: NonNullable<Value>) => ReactNode;
}

/** A screen's content once its record is there; before, that it loads or why it could not. */
export function Loaded<Value>({ load, placeholder, failedTitle, children }: Props<Value>) {
  const { value, failed, loading, reload } = load;
  // The studio answers with nothing when it no longer has the record.
  if (value === null) return <LoadFailed reason="页面不存在" onRetry={reload} />;
  if (value !== undefined) return children(value);
  if (!failed || loading) return placeholder ?? <Waiting />;
  return (
    <LoadFailed reason={failed} onRetry={reload} {...(failedTitle && { title: failedTitle, text: failed })} />
  );
}
