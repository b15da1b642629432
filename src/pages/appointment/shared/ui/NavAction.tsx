import { StyleSheet } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { APPOINTMENT_NAV_ACTION_BACKGROUND, APPOINTMENT_NAV_ACTION_TEXT } from './pageStyle';

type Props = { icon?: IconName; onPress: () => void } & (
  | { text: string; label?: undefined }
  /** What a button with no text does. */
  | { text?: undefined; label: string }
);

/** A pill at the right of a booking screen's header; a disc where it holds only an icon. */
export const NavAction = ({ icon, text, label, onPress }: Props) => (
  <Press
    accessibilityLabel={label}
    hitSlop={8}
    onPress={onPress}
    style={[styles.pill, !text && styles.disc]}
    pressedStyle={styles.pressed}
  >
    {icon && <LucideIcon name={icon} size={text ? 15 : 17} color={APPOINTMENT_NAV_ACTION_TEXT} />}
    {text && <Text style={styles.text}>{text}</Text>}
  </Press>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: APPOINTMENT_NAV_ACTION_BACKGROUND,
  },
  disc: { width: 32, paddingHorizontal: 0 },
  pressed: { opacity: 0.6 },
  text: { color: APPOINTMENT_NAV_ACTION_TEXT, fontSize: 13 },
});
