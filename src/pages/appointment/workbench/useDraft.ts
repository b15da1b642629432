import { useCallback, useState } from 'react';

/** What has been typed for a subject. It stays while the subject is not known, and goes when there is another. */
export function useDraft<Draft extends object>(subject: string | undefined, empty: Draft) {
  const [typed, setTyped] = useState({ subject, draft: empty });
  if (subject !== undefined && subject !== typed.subject) setTyped({ subject, draft: empty });
  const change = useCallback(
    (part: Partial<Draft> | ((draft: Draft) => Partial<Draft>)) =>
      setTyped(before => ({
        ...before,
        draft: { ...before.draft, ...(typeof part === 'function' ? part(before.draft) : part) },
      })),
    [],
  );
  return [typed.draft, change] as const;
}
