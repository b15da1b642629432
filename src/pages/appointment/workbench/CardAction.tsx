import { Pressable, StyleSheet, Text } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';

interface Props {
  icon: IconName;
  text: string;
  onPress: () => void;
}

export const CardAction = ({ icon, text, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={4}
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
  >
    <LucideIcon name={icon} size={16} color="#111827" />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: '#F3F4F6',
  },
  pressed: { opacity: 0.6 },
  text: { color: '#111827', fontSize: 14, fontWeight: '600' },
});
