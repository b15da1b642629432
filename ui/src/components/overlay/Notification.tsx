/*
 * Shows a coloured card near the top of the window when `Notification.show` is called, and takes
 * it away after `duration`. `createOverlay` holds the options and the visibility, the native modal
 * puts the card above the app, and both the timer and the system's close request end in the same
 * `onClose`.
 */
import { Animated, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { Text } from '../Text';
import { useMoving } from '../useMoving';
import { createOverlay, type OverlayState } from './createOverlay';
import { useAutoClose } from './useAutoClose';

interface NotificationOptions {
  title?: string;
  content?: string;
  /** In milliseconds. */
  duration?: number;
  type?: keyof typeof looks;
}

/**
 * Its keys are the allowed values of `type`, so a new look needs only an entry here.
 */
const looks = {
  success: { color: '#52C41A', backgroundColor: '#FFFFFF', borderColor: '#52C41A' },
  fail: { color: '#E43E43', backgroundColor: '#FFEBE8', borderColor: '#ffd5d0' },
  info: { color: '#1890FF', backgroundColor: '#FFFFFF', borderColor: '#1890FF' },
};

function InternalNotification(props: NotificationOptions & OverlayState) {
  // Each `show` replaces all options, so a call without `duration` gets 1000 again, whatever the
  // call before it asked for.
  const { visible, duration = 1000, onClose } = props;
  useAutoClose(visible, duration, onClose);
  return (
    <Modal transparent visible={visible} onRequestClose={onClose}>
      <Card {...props} />
    </Modal>
  );
}

/** Slides in from above the window. */
function Card({ title, content, type = 'success' }: NotificationOptions) {
  // The card leaves 15 free on either side, up to a width of 400: a window of 390 gives 360, one
  // of 800 gives 400.
  const { width } = useWindowDimensions();
  const { value } = useMoving(1, { duration: 200 });
  // `color` is for the icon and the texts; the background and border colours that remain go to the
  // card as its style.
  const { color, ...ground } = looks[type];
  // One value drives both fade and slide: at 0 the card is 200 above its place, at 0.5 it is 100
  // above, at 1 it has arrived.
  const translateY = value.interpolate({ inputRange: [0, 1], outputRange: [-200, 0] });
  return (
    <Animated.View style={[styles.strip, { opacity: value, transform: [{ translateY }] }]}>
      <View style={[styles.card, ground, { width: Math.min(width - 30, 400) }]}>
        {type === 'fail' && <Icon name="fail" size={24} color={color} />}
        <View style={styles.texts}>
          {title ? <Text size={14} weight="500" color={color} children={title} /> : null}
          {content ? <Text size={12} color={color} children={content} /> : null}
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 62, left: 15, right: 15, zIndex: 1, alignItems: 'center' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 15,
    borderWidth: 1,
    borderRadius: 8,
    boxShadow: '0 2px 2px rgba(0,0,0,0.2)',
  },
  texts: { flexShrink: 1, gap: 2 },
});

export const { Overlay: Notification, OverlayHost: NotificationPortalHost } =
  createOverlay(InternalNotification);
