import type { PickerActions } from '@ant-design/react-native/es/picker/Picker';
import type { PickerPropsType } from '@ant-design/react-native/es/picker/PropsType';
import { useRef, useState } from 'react';
import { useBackButton } from '@/components/useBackButton';
import { useBottomSpace } from '@/components/useBottomSpace';

type PopupProps = Pick<PickerPropsType, 'visible' | 'onVisibleChange' | 'styles'>;

/** Lets the phone's back button close a picker of the kit, and keeps it clear of the system's bar. */
export function usePickerPopup({ visible, onVisibleChange, styles }: PopupProps) {
  const ref = useRef<PickerActions>(null);
  const paddingBottom = useBottomSpace(0);
  const [opened, setOpened] = useState(false);
  useBackButton(visible ?? opened, () => ref.current?.close());
  return {
    ref,
    onVisibleChange(open: boolean) {
      setOpened(open);
      onVisibleChange?.(open);
    },
    styles: { ...styles, container: { paddingBottom, ...styles?.container } },
  };
}
