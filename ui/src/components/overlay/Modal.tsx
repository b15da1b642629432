/*
 * Shows a title and a body over a mask when `Modal.show` is called. The options of that call
 * arrive as props, and `hide` clears them at once, while the mask is still fading.
 */
import type { ReactNode } from 'react';
import { Text, type ViewStyle } from 'react-native';
import { AutoCenter } from '../AutoCenter';
import { createOverlay, type OverlayState } from './createOverlay';
import { Mask } from './Mask';

interface ModalOptions {
  title?: string;
  body?: ReactNode;
  maskStyle?: ViewStyle;
  transparent?: boolean;
  /** A press beside the body; the modal stays until it is hidden. */
  onMaskPress?: () => void;
}

/**
 * Without a `transparent` option the window is not dimmed. `box-none` lets a press beside the body
 * through to the mask.
 */
const InternalModal = ({ title, body, maskStyle, ...props }: ModalOptions & OverlayState) => (
  <Mask
    visible={props.visible}
    transparent={props.transparent ?? true}
    onMaskPress={props.onMaskPress}
    style={maskStyle}
  >
    <AutoCenter pointerEvents="box-none" style={styles.fill}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {body}
    </AutoCenter>
  </Mask>
);

const styles = {
  fill: { flex: 1 },
  title: { color: '#FFFFFF', fontSize: 16, fontWeight: '500' },
} as const;

export const { Overlay: Modal, OverlayHost: ModalPortalHost } = createOverlay(InternalModal);
