/*
 * Draws a store's name and address as one pressable row. A tap passes the store through mapUrl to
 * openUrl; if opening is rejected, the member gets a toast instead of an unhandled rejection. The
 * row itself keeps no state and does not wait for the map.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { openUrl } from '@/platform/openUrl';
import type { VoucherStore } from '@/services/orderVirtual';
import { addressText } from '@/utils/places';
import { toasts } from '@/utils/toasts';
import { mapUrl } from './mapUrl';

/** The store and its address; a tap shows it on the map. */
export const StoreRow = ({ store }: { store: VoucherStore }) => (
  <Press
    onPress={() => void openUrl(mapUrl(store)).catch(() => toasts.fail('无法打开地图'))}
    style={styles.row}
  >
    <View style={styles.texts}>
      <Text style={styles.name}>{written(store.name)}</Text>
      <Text style={styles.where}>{written(addressText(store))}</Text>
    </View>
    <LucideIcon name="area" size={20} color={colors.brand} />
    <Text style={styles.map}>导航</Text>
  </Press>
);

/**
 * The texts take the free width, so a long name or address wraps there and leaves the icon and its
 * label whole.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 16, backgroundColor: colors.white },
  texts: { flex: 1, gap: 4, marginRight: 8 },
  name: { color: colors.text, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  where: { color: colors.second, fontSize: 13, lineHeight: 19 },
  map: { color: colors.brand, fontSize: 14 },
});
