import KitModal from '@ant-design/react-native/es/modal';
import type { ComponentProps } from 'react';
import { useBackButton } from '@/components/useBackButton';
import { useBottomSpace } from '@/components/useBottomSpace';

/** The kit's dialog or, with `popup`, its sheet. The phone's back button calls `onRequestClose`, or else `onClose`. */
function Dialog({ onRequestClose, style, ...rest }: ComponentProps<typeof KitModal>) {
  const { visible, onClose, popup, animationType } = rest;
  const paddingBottom = useBottomSpace(0);
  useBackButton(visible, () => {
    if (onRequestClose) onRequestClose();
    else onClose?.();
  });
  const fromBelow = popup && animationType === 'slide-up';
  return <KitModal {...rest} style={fromBelow ? [{ paddingBottom }, style] : style} />;
}

const { alert, operation, prompt } = KitModal;

export const Modal = Object.assign(Dialog, { alert, operation, prompt });
