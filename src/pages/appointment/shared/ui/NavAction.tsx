import { Pressable, StyleSheet, Text } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { APPOINTMENT_NAV_ACTION_BACKGROUND, APPOINTMENT_NAV_ACTION_TEXT } from './pageStyle';

interface Props {
  icon?: IconName;
  text: string;
  onPress: () => void;
}

/** A pill at the right of a booking screen's header. */
export const NavAction = ({ icon, text, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
  >
    {icon && <LucideIcon name={icon} size={15} color={APPOINTMENT_NAV_ACTION_TEXT} />}
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: APPOINTMENT_NAV_ACTION_BACKGROUND,
  },
  pressed: { opacity: 0.6 },
  text: { color: APPOINTMENT_NAV_ACTION_TEXT, fontSize: 13 },
});
