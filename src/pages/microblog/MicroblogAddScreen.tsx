/*
 * Sets up `NoteComposer` for plain notes: what must be filled in, where the note is sent and which
 * list holds the member's own. Text or a single picture is enough to post.
 */
import { useState } from 'react';
import { standardOptions } from '@/components/screenOptions';
import { useCloseWhen } from '@/components/useCloseWhen';
import { microblogService } from '@/services/notes';
import { toasts } from '@/utils/toasts';
import { NoteComposer } from './shared/NoteComposer';

export const screenProps = { options: standardOptions() };

/** Writes a note for the community. */
export default function MicroblogAddScreen() {
  const [posted, setPosted] = useState(false);
  useCloseWhen(posted);
  return (
    <NoteComposer
      missingIn={({ content, images }) => (content || images.length > 0 ? undefined : '请输入想发布的内容！')}
      post={microblogService.add}
      ownNotes={microblogService.myBlog}
      onPosted={() => {
        // Setting `posted` is what `useCloseWhen` waits for.
        toasts.success('发布成功，请等待管理员审核');
        setPosted(true);
      }}
    />
  );
}
