import KitActionSheet from '@ant-design/react-native/es/action-sheet';
import KitSheet from '@ant-design/react-native/es/action-sheet/AndroidContainer';
import Portal from '@ant-design/react-native/es/portal';
import { type ComponentProps, useRef } from 'react';
import { Platform } from 'react-native';
import { useBackButton } from '@/components/useBackButton';
import { useBottomSpace } from '@/components/useBottomSpace';

type SheetProps = ComponentProps<typeof KitSheet>;

function Sheet(props: SheetProps) {
  const sheet = useRef<KitSheet>(null);
  const paddingBottom = useBottomSpace(0);
  useBackButton(true, () => sheet.current?.confirm(props.config.cancelButtonIndex ?? -1));
  return <KitSheet {...props} ref={sheet} visible styles={{ content: { paddingBottom } }} />;
}

export const ActionSheet = {
  /** Tells, once, which option was chosen; the cancelling one, or -1, when the sheet was only closed. */
  showActionSheetWithOptions(config: SheetProps['config'], callback: (index: number) => void): void {
    if (Platform.OS === 'ios') {
      KitActionSheet.showActionSheetWithOptions(config, callback);
      return;
    }
    let answered = false;
    const answer = (index: number) => {
      if (!answered) callback(index);
      answered = true;
    };
    const key = Portal.add(
      <Sheet config={config} callback={answer} onAnimationEnd={open => open || Portal.remove(key)} />,
    );
  },
};
