/*
 * Shows a short message in a dark box when `Toast.show` is called, and closes it after `duration`.
 * The mask is transparent but still covers the window, so once it has faded in, what lies below
 * gets no presses until the toast closes.
 */
import { isValidElement, type ReactElement } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AutoCenter } from '../AutoCenter';
import { Icon } from '../icon/Icon';
import { createOverlay } from './createOverlay';
import { Mask } from './Mask';
import { useAutoClose } from './useAutoClose';

interface ToastOptions {
  title?: string;
  content?: string;
  /** The name of an icon, or one that is drawn already. */
  icon?: string | ReactElement;
  /** In milliseconds. */
  duration?: number;
  maskStyle?: ViewStyle;
}

/**
 * Both are optional, so the toast can also be drawn directly, without `createOverlay`. With no
 * `onClose` the timer runs out without effect, and the owner must hide it.
 */
interface InternalToastProps extends ToastOptions {
  visible?: boolean;
  onClose?: () => void;
}

export function InternalToast(props: InternalToastProps) {
  const { visible = false, title, content, icon, duration = 1000, onClose, maskStyle } = props;
  // The timer's `onClose` from `createOverlay` only turns `visible` off and leaves the options, so
  // the text stays readable during the fade; `hide` clears it at once.
  useAutoClose(visible, duration, onClose);
  return (
    <Mask transparent visible={visible} style={maskStyle}>
      <AutoCenter style={styles.fill}>
        <View style={styles.box}>
          {icon && (
            <View style={styles.icon}>
              {isValidElement(icon) ? icon : <Icon name={icon} color="#FFFFFF" size={36} />}
            </View>
          )}
          {title ? <Text style={styles.title}>{title}</Text> : null}
          <Text style={styles.content}>{content}</Text>
        </View>
      </AutoCenter>
    </Mask>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  box: {
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  icon: { alignItems: 'center', paddingHorizontal: 40, paddingTop: 30 },
  title: { color: '#FFFFFF', fontSize: 16, fontWeight: '500' },
  content: { color: '#FFFFFF', fontSize: 14, textAlign: 'center' },
});

/**
 * The options are named here so that `show` doesn't offer `visible` and `onClose`, which the
 * overlay supplies itself.
 */
export const { Overlay: Toast } = createOverlay<ToastOptions>(InternalToast);
