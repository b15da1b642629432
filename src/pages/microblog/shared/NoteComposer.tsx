import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { ImageUpload } from '@/components/imageUpload/ImageUpload';
import { usePhotoUploads } from '@/components/imageUpload/usePhotoUploads';
import { MainButton } from '@/components/MainButton';
import { ScreenFrame } from '@/components/ScreenFrame';
import { useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { tx } from '@/i18n/tx';
import type { NewNote } from '@/services/notes';
import { lookStyles, useLook } from '@/theme/look';
import { toasts } from '@/utils/toasts';
import { type Posting, usePosting } from './usePosting';

interface Props extends Posting {
  /** What the note lacks, if anything. */
  missingIn: (note: NewNote) => string | undefined;
  children?: ReactNode;
}

const MOST_PHOTOS = 9;

/** A new note: text and photos, kept until the studio has taken them. */
export function NoteComposer({ missingIn, children, ...posting }: Props) {
  const [content, setContent] = useState('');
  const [images, setImages] = useState<string[]>([]);
  const uploads = usePhotoUploads();
  const ensureLogin = useEnsureLogin();
  const { submit, busy, posted } = usePosting(posting);
  useAskBeforeLeaving(!posted && (content !== '' || images.length > 0));

  const check = () => {
    if (!uploads.ready()) return;
    const note = { content, images };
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
        <NoteText value={content} readOnly={busy} onChange={setContent} />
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

interface NoteTextProps {
  value: string;
  readOnly: boolean;
  onChange: (text: string) => void;
}

function NoteText({ value, readOnly, onChange }: NoteTextProps) {
  const styles = useStyles();
  const { muted } = useLook();
  return (
    <TextInput
      multiline
      editable={!readOnly}
      accessibilityLabel={tx('分享你的心情吧')}
      placeholder={tx('分享你的心情吧')}
      placeholderTextColor={muted}
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      underlineColorAndroid="transparent"
      value={value}
      onChangeText={onChange}
      style={styles.text}
    />
  );
}

const fixed = StyleSheet.create({ photos: { padding: 0, paddingTop: 12 } });

const useStyles = lookStyles(look => ({
  card: { marginHorizontal: 16, marginTop: 8, padding: 16, borderRadius: 18, backgroundColor: look.card },
  text: {
    minHeight: 160,
    padding: 0,
    color: look.ink,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
