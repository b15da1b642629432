/*
 * Holds the draft of a note and sends it through usePosting. Text and image list live here, the
 * uploads in usePhotoUploads; a tap on the button runs check, which goes through uploads, content
 * and login in that order before submit. Leaving is guarded while there is a draft that has not
 * been posted.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextBox } from '@/components/form/TextBox';
import { ImageUpload } from '@/components/imageUpload/ImageUpload';
import { usePhotosUnderWay, usePhotoUploads } from '@/components/imageUpload/usePhotoUploads';
import { MainButton } from '@/components/MainButton';
import { ScreenFrame } from '@/components/ScreenFrame';
import { useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import type { NoteAddRequest } from '@/services/notes';
import { lookStyles } from '@/theme/look';
import { toasts } from '@/utils/toasts';
import { type Posting, usePosting } from './usePosting';

interface Props extends Posting {
  /** What the note lacks, if anything. */
  missingIn: (note: NoteAddRequest) => string | undefined;
  children?: ReactNode;
}

const MOST_PHOTOS = 9;

/** A new note: text and photos, kept until the studio has taken them. */
export function NoteComposer({ missingIn, children, ...posting }: Props) {
  const [content, setContent] = useState('');
  // Replaced as a whole by each change that ImageUpload reports.
  const [images, setImages] = useState<string[]>([]);
  const uploads = usePhotoUploads();
  const ensureLogin = useEnsureLogin();
  const { submit, busy, posted } = usePosting(posting);
  const photosLeft = usePhotosUnderWay(uploads).length > 0;
  // Text, images or photos still under way each count as a draft, even a single space, since the
  // text is not trimmed. posted ends the guard, as the fields are not emptied here after sending.
  useAskBeforeLeaving(!posted && (content !== '' || images.length > 0 || photosLeft), busy);

  const check = () => {
    if (!uploads.ready()) return;
    const note = { content, images };
    // The caller's rule comes before the login, so a member is not asked to log in for a note that
    // still lacks something.
    const missing = missingIn(note);
    if (missing) toasts.info(missing);
    else if (ensureLogin()) void submit(note);
  };
  return (
    <ScreenFrame
      dark
      title="发布"
      footer={<MainButton label="发布" busy={busy} busyLabel="正在发布" onPress={check} />}
    >
      <Card>
        <TextBox
          multiline
          editable={!busy}
          placeholder="分享你的心情吧"
          value={content}
          onChangeText={setContent}
          style={fixed.text}
        />
        <ImageUpload
          maxNum={MOST_PHOTOS}
          uploads={uploads}
          onChange={change => setImages(change.images)}
          wrapStyle={fixed.photos}
        />
      </Card>
      {children}
    </ScreenFrame>
  );
}

function Card({ children }: { children: ReactNode }) {
  return <View style={useStyles().card}>{children}</View>;
}

const fixed = StyleSheet.create({
  text: {
    flex: 0,
    minHeight: 160,
    marginVertical: 0,
    paddingVertical: 0,
    lineHeight: 24,
    textAlignVertical: 'top',
  },
  photos: { padding: 0, paddingTop: 12 },
});

const useStyles = lookStyles(look => ({
  card: { marginHorizontal: 16, marginTop: 8, padding: 16, borderRadius: 18, backgroundColor: look.card },
}));
