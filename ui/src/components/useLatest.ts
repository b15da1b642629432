import { useInsertionEffect, useRef } from 'react';

/** The value of the last draw, for what runs after it. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
