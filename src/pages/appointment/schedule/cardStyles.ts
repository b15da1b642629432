import { StyleSheet } from 'react-native';
import { colors } from '@/config/colors';
import { INK } from '../shared/ui/colors';

/** What the cards of the schedule lists share. */
export const cardStyles = StyleSheet.create({
  card: { marginBottom: 10, padding: 14, borderRadius: 16, backgroundColor: colors.white },
  pressed: { opacity: 0.7 },
  title: { color: INK, fontSize: 15, lineHeight: 20, fontWeight: '600' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  button: { alignSelf: 'flex-end', marginTop: 12 },
});
