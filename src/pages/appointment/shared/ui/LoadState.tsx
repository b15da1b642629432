/*
 * Holds what a screen shows instead of its content. Waiting is a spinner over a text, Notice a
 * card with an optional button, and Failure a Notice filled in with the load error and a retry.
 * Waiting and a Notice that is not within other content share the area style, so both fill the
 * screen and centre alike.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { appointmentLoadErrorMessage } from '../api/errors';
import { FAINT, INK, MUTED } from './colors';

/** In place of a screen's content while it loads. */
export const Waiting = ({ text }: { text: string }) => (
  <View style={styles.area}>
    <ActivityIndicator color={INK} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

interface NoticeProps {
  icon?: IconName;
  iconSize?: number;
  title: string;
  text?: string;
  /** The button's text; without one there is no button. */
  action?: string;
  /**
   * Has no effect without action, as there is then no button to press.
   */
  onPress?: () => void;
  /** It stands among other content, whose margins it has. */
  within?: boolean;
}

/** In place of a screen's content when there is none to show. */
export const Notice = ({
  icon = 'calendar-days',
  iconSize = 38,
  title,
  text,
  action,
  onPress,
  within = false,
}: NoticeProps) => (
  <View style={!within && styles.area}>
    <View style={styles.card}>
      <LucideIcon name={icon} size={iconSize} color={FAINT} strokeWidth={1.5} />
      <Text style={styles.title}>{title}</Text>
      {Boolean(text) && <Text style={styles.text}>{text}</Text>}
      {action && (
        <Press onPress={onPress} style={styles.action} pressedStyle={styles.pressed}>
          <Text style={styles.actionText}>{action}</Text>
        </Press>
      )}
    </View>
  </View>
);

/**
 * The notice's props are spread last, so a caller can replace the title, the button's text and
 * even onPress, which then runs instead of onRetry.
 */
export const Failure = ({ onRetry, ...notice }: Partial<NoticeProps> & { onRetry: () => void }) => (
  <Notice title={appointmentLoadErrorMessage()} action="重新加载" onPress={onRetry} {...notice} />
);

/**
 * In area, 80 below against 16 above lifts the middle by 32. The card's alignSelf overrides the
 * centring there, so it spans the full width and not just that of its texts.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16, paddingBottom: 80 },
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 10,
    padding: 28,
    borderRadius: 18,
    backgroundColor: '#FFFFFF',
  },
  title: { marginTop: 4, color: INK, fontSize: 17, fontWeight: '600', textAlign: 'center' },
  text: { color: MUTED, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  action: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 8,
    paddingHorizontal: 28,
    borderRadius: 22,
    backgroundColor: INK,
  },
  actionText: { color: '#FFFFFF', fontSize: 15, fontWeight: '600' },
  pressed: { opacity: 0.7 },
});
