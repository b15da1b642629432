/*
 * Reads a code with the camera and hands it to the callback in the route parameters, or shows a
 * notice when the camera is refused.
 */
import { Notice } from '@/components/Notice';
import { useAppNavigation, useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { CodeScanner } from '@/platform/codeScanner';

export const screenProps = { options: standardOptions('扫码') };

/** Reads the code on a parcel for the screen below. */
export default function ExpressScanImpl() {
  const navigation = useAppNavigation();
  const { onCode } = useParams<'qr/scan'>();
  return (
    <ScreenFrame title="扫码" dark scroll={false}>
      <CodeScanner
        style={{ flex: 1 }}
        refused={
          <Notice icon="scan" title="无法使用相机" text="请在系统设置中允许使用相机，或返回手动填写" />
        }
        onCode={code => {
          // Going back takes the focus away, so a code read after that is dropped. Without this, a
          // second read would go back once more and call onCode twice.
          if (!navigation.isFocused()) return;
          navigation.goBack();
          onCode(code);
        }}
      />
    </ScreenFrame>
  );
}
