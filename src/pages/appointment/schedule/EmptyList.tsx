import { StyleSheet, Text, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { FAINT, INK, MUTED } from './tones';

export const EmptyList = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.area}>
    <LucideIcon name="calendar-days" size={34} color={FAINT} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: 6, paddingVertical: 72, paddingHorizontal: 24 },
  title: { marginTop: 8, color: INK, fontSize: 16, fontWeight: '600', textAlign: 'center' },
  text: { color: MUTED, fontSize: 13, lineHeight: 19, textAlign: 'center' },
});
