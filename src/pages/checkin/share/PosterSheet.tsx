import { type ComponentRef, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { Sheet } from '@/components/Sheet';
import { downloadLocalImage } from '@/components/saveImage';
import { useWrite } from '@/components/useWrite';
import { systemAlert } from '@/platform/systemAlert';
import { viewShot } from '@/platform/viewShot';
import { toasts } from '@/utils/toasts';

interface Props {
  open: boolean;
  onClose: () => void;
  /** Beside the button that saves. */
  action?: ReactNode;
  /** The poster. */
  children: ReactNode;
}

/** Shows a poster and puts it among the member's photos. */
export function PosterSheet({ open, onClose, action, children }: Props) {
  const poster = useRef<ComponentRef<typeof View>>(null);
  const [save, saving] = useWrite(async () => {
    const file = await viewShot(poster).catch(() => undefined);
    if (!file) return toasts.fail('图片保存失败，请重试');
    await downloadLocalImage(file, () => {
      onClose();
      systemAlert('图片保存成功', '你可以从手机相册把名片分享到朋友圈', [{ text: '我知道了' }]);
    });
  });
  return (
    <Sheet open={open} title="海报" onClose={onClose}>
      <View style={styles.content}>
        <View ref={poster} collapsable={false}>
          {children}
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
