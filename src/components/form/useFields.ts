import { useState } from 'react';
import { usePhotoUploads } from '@/components/imageUpload/usePhotoUploads';

const isEmpty = (value: unknown) =>
  (typeof value === 'string' && value.trim() === '') || (Array.isArray(value) && value.length === 0);

/** What a form holds while it is written. `field('name')` connects a row to its part of it, `photos` one of pictures. */
export function useFields<Draft extends object>(initial: Draft) {
  const [draft, setDraft] = useState(initial);
  const photos = usePhotoUploads();
  return {
    draft,
    photos,
    changed: draft !== initial,
    /** Something that was there has been taken away. */
    emptied: Object.entries(initial).some(
      ([name, value]) => value && !isEmpty(value) && isEmpty(draft[name as keyof Draft]),
    ),
    change: (next: Partial<Draft>) => setDraft(now => ({ ...now, ...next })),
    field: <Name extends keyof Draft>(name: Name) => ({
      value: draft[name],
      onChange: (value: Draft[Name]) => setDraft(now => ({ ...now, [name]: value })),
    }),
  };
}
