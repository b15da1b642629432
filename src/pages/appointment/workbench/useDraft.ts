import { useCallback, useState } from 'react';

/** What has been typed for a subject. It stays while the subject is not known, and goes when there is another. */
export function useDraft<Draft extends object>(subject: string | undefined, empty: Draft) {
  const [held, setHeld] = useState({ subject, draft: empty });
  if (subject !== undefined && subject !== held.subject) setHeld({ subject, draft: empty });
  const change = useCallback(
    (part: Partial<Draft> | ((draft: Draft) => Partial<Draft>)) =>
      setHeld(before => ({
        ...before,
        draft: { ...before.draft, ...(typeof part === 'function' ? part(before.draft) : part) },
      })),
    [],
  );
  return [held.draft, change] as const;
}
