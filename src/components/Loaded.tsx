import type { ReactElement, ReactNode } from 'react';
import { LoadFailed } from './LoadFailed';
import type { Load } from './useLoad';
import { Waiting } from './Waiting';

interface Props<Value> {
  load: Load<Value>;
  /** In the place of the content until it is there. */
  placeholder?: ReactElement;
  children: (value: Value) => ReactNode;
}

/** A screen's content once its record is there; before, that it loads or why it could not. */
export function Loaded<Value>({ load, placeholder = <Waiting />, children }: Props<Value>) {
  const { value, failed, loading, reload } = load;
  if (value !== undefined) return children(value);
  return failed && !loading ? <LoadFailed reason={failed} onRetry={reload} /> : placeholder;
}
