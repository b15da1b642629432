import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { ImageUpload } from '@/components/imageUpload/ImageUpload';
import { usePhotoUploads } from '@/components/imageUpload/usePhotoUploads';
import { MainButton } from '@/components/MainButton';
import { ScreenFrame } from '@/components/ScreenFrame';
import { useWrite } from '@/components/useWrite';
import { tx } from '@/i18n/tx';
import type { NewNote } from '@/services/notes';
import { lookStyles, useLook } from '@/theme/look';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';

interface Props {
  /** What the note lacks, if anything. */
  missingIn: (note: NewNote) => string | undefined;
  post: (note: NewNote) => Promise<ApiResponse>;
  onPosted: () => void;
  children?: ReactNode;
}

const MOST_PHOTOS = 9;

/** A new note: text and photos, kept until the studio has taken them. */
export function NoteComposer({ missingIn, post, onPosted, children }: Props) {
  const [content, setContent] = useState('');
  const [images, setImages] = useState<string[]>([]);
  const uploads = usePhotoUploads();

  const [submit, busy] = useWrite(async () => {
    if (!uploads.ready()) return;
    const note = { content, images };
    const missing = missingIn(note);
    if (missing) return toasts.info(missing);
    const reply = await post(note);
    if (succeeded(reply)) onPosted();
    else toasts.fail(reasonOf(reply));
  });
  return (
    <ScreenFrame
      dark
      title="发布"
      footer={<MainButton label="发布" busy={busy} busyLabel="正在发布" onPress={() => void submit()} />}
    >
      <Card>
        <NoteText value={content} onChange={setContent} />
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

function NoteText({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const styles = useStyles();
  const { muted } = useLook();
  return (
    <TextInput
      multiline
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
