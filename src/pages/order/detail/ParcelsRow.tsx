/*
 * Draws one pressable line: the sentence that parcelsText builds from the number of parcels and
 * how many of them are sent, then a chevron. It holds no state and leaves the destination to the
 * caller's onPress.
 */
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { OrderPackageRecord } from '@/services/order';
import { parcelsText } from '../shared/orderView';

/** Says that an order comes in several parcels, and leads to them. */
export const ParcelsRow = ({ parcels, onPress }: { parcels: OrderPackageRecord[]; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.row}>
    <Text style={styles.text}>{parcelsText(parcels)}</Text>
    <LucideIcon name="chevron-right" size={18} color={colors.off} />
  </Press>
);

/**
 * The text takes the free width, which keeps the chevron at the right edge however short the
 * sentence is.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    backgroundColor: '#fff',
  },
  text: { flex: 1, color: colors.text, fontSize: 14, lineHeight: 20 },
});
