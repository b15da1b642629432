import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';

interface Props {
  /** Stands before the texts. */
  lead: ReactNode;
  title: string;
  text: string;
  onPress: () => void;
}

export const LinkRow = ({ lead, title, text, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    {lead}
    <View style={styles.fill}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </View>
    <LucideIcon name="chevron-right" size={18} color="#9CA3AF" />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.7 },
  fill: { flex: 1, minWidth: 0, gap: 4 },
  title: { color: '#111827', fontSize: 15, lineHeight: 21, fontWeight: '600' },
  text: { color: '#6B7280', fontSize: 13, lineHeight: 18 },
});
