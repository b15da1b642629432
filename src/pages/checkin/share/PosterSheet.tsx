/*
 * Shows a poster in a sheet and saves a picture of it to the member's photos. Poster reports the
 * address of each picture as it is drawn, and these gather in a ref that a save polls before it
 * takes the shot. The order matters: a shot taken earlier would lack pictures that are still
 * loading.
 */
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { Sheet } from '@/components/Sheet';
import { downloadLocalImage } from '@/components/saveImage';
import { useWrite } from '@/components/useWrite';
import { systemAlert } from '@/platform/systemAlert';
import { viewShot } from '@/platform/viewShot';
import { toasts } from '@/utils/toasts';
import { Poster, type PosterContent } from './Poster';

interface Props {
  open: boolean;
  onClose: () => void;
  /** Beside the button that saves. */
  action?: ReactNode;
  /** Undefined until it is known. */
  content: PosterContent | undefined;
}

/** Milliseconds that a picture may take. */
const PATIENCE = 10_000;

/** Shows a poster and puts it among the member's photos. */
export function PosterSheet({ open, onClose, action, content }: Props) {
  const poster = useRef<ComponentRef<typeof View>>(null);
  // A ref, so that a drawn picture causes no render and a waiting save sees it.
  const drawn = useRef(new Set<string>());
  /** A poster that is saved early waits for its pictures. */
  async function isDrawn(): Promise<boolean> {
    // A code given as text has no address; it yields false, which the wait below skips.
    const pictures = content ? [content.img, 'picture' in content.code && content.code.picture] : [];
    const end = Date.now() + PATIENCE;
    while (pictures.some(uri => uri !== false && !drawn.current.has(uri))) {
      // Gives up after ten seconds, or as soon as the poster is no longer mounted.
      if (Date.now() > end || !poster.current) return false;
      await new Promise(done => setTimeout(done, 100));
    }
    return true;
  }
  const [save, saving] = useWrite(async () => {
    // No message if the poster has gone, since the member no longer looks at it.
    if (!(await isDrawn())) return poster.current && toasts.fail('图片加载失败');
    // A rejected shot becomes undefined and ends in the same message as an empty one.
    const file = await viewShot(poster).catch(() => undefined);
    if (!file) return toasts.fail('图片保存失败，请重试');
    await downloadLocalImage(file, () => {
      onClose();
      systemAlert('图片保存成功', '你可以从手机相册把名片分享到朋友圈', [{ text: '我知道了' }]);
    });
  });
  return (
    <Sheet open={open && content !== undefined} title="海报" onClose={onClose}>
      <View style={styles.content}>
        <View ref={poster} collapsable={false}>
          {content && <Poster {...content} onDrawn={uri => drawn.current.add(uri)} />}
        </View>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <MainButton label="保存相册" busy={saving} onPress={() => void save()} />
          </View>
          {action && <View style={styles.button}>{action}</View>}
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, paddingHorizontal: 20 },
  button: { flex: 1 },
});
