/*
 * Draws a small rounded button with an icon before its text, which fades while it is pressed.
 */
import { StyleSheet } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { INK, SOFT } from '../shared/ui/colors';

interface Props {
  icon: IconName;
  text: string;
  onPress: () => void;
}

export const CardAction = ({ icon, text, onPress }: Props) => (
  <Press hitSlop={4} onPress={onPress} style={styles.action} pressedStyle={styles.pressed}>
    <LucideIcon name={icon} size={16} color={INK} />
    <Text style={styles.text}>{text}</Text>
  </Press>
);

/**
 * The radius is half of the least height, which makes the ends round. With the hitSlop of 4 on
 * both sides, the 40 high button takes presses over a height of 48.
 */
const styles = StyleSheet.create({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: SOFT,
  },
  pressed: { opacity: 0.6 },
  text: { color: INK, fontSize: 14, fontWeight: '600' },
});
