import { useState } from 'react';

/** What a form holds while it is written. `field('name')` connects a row to its part of it. */
export function useFields<Draft extends object>(initial: Draft) {
  const [draft, setDraft] = useState(initial);
  return {
    draft,
    changed: draft !== initial,
    change: (next: Partial<Draft>) => setDraft(now => ({ ...now, ...next })),
    field: <Name extends keyof Draft>(name: Name) => ({
      value: draft[name],
      onChange: (value: Draft[Name]) => setDraft(now => ({ ...now, [name]: value })),
    }),
  };
}
