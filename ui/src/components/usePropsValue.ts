import { useState } from 'react';
import { useLatest } from './useLatest';

interface Options<Value> {
  /** Whose value it is: absent, the component keeps its own. */
  value?: Value;
  defaultValue: Value;
  onChange?: (value: Value) => void;
}

/** The value of a component that its owner may hold, and a way to change it, also from the value before. */
export function usePropsValue<Value>({ value, defaultValue, onChange }: Options<Value>) {
  const [own, setOwn] = useState(value === undefined ? defaultValue : value);
  // An owner that lets go leaves the last value behind.
  if (value !== undefined && !Object.is(value, own)) setOwn(() => value);
  const latest = useLatest({ value: value === undefined ? own : value, held: value !== undefined, onChange });

  function change(action: Value | ((now: Value) => Value)) {
    const next = action instanceof Function ? action(latest.current.value) : action;
    if (!latest.current.held) {
      latest.current.value = next;
      setOwn(() => next);
    }
    latest.current.onChange?.(next);
  }
  return [value === undefined ? own : value, change] as const;
}
