/*
 * Draws one voucher of the list and leads to its detail screen, handing over just the id, so that
 * screen reads the order for itself. Wording and colour of the state both rest on voucherState, as
 * on the detail screen.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { VirtualOrderRow } from '@/services/orderVirtual';
import { isUsed, stateText } from './voucherState';

export function VoucherRow({ voucher }: { voucher: VirtualOrderRow }) {
  const navigation = useAppNavigation();
  // The title falls back from the goods to the store and then to a fixed word. The store gets its
  // own line only beside a goods title: without one, its name already is the title and would stand
  // there twice.
  const { id, state, supplier, goods_title, goods_img } = voucher;
  // A voucher may come without a supplier; the name is then undefined and the fallback moves on.
  const store = supplier?.name;
  return (
    <Press onPress={() => navigation.navigate('order/offline/detail', { id })} style={styles.row}>
      {!!goods_img && <ThemeFastImage source={{ uri: goods_img }} style={styles.picture} />}
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {written(goods_title || store) || '核销码'}
        </Text>
        {!!goods_title && !!store && <Text style={styles.store}>{written(store)}</Text>}
      </View>
      <Text style={[styles.state, isUsed(state) && styles.used]}>{stateText(state)}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 10,
    padding: 16,
    backgroundColor: colors.white,
  },
  picture: { width: 60, height: 60, borderRadius: 6 },
  texts: { flex: 1, gap: 4 },
  title: { color: colors.text, fontSize: 15, lineHeight: 21 },
  store: { color: colors.quiet, fontSize: 12, lineHeight: 17 },
  state: { color: colors.brand, fontSize: 14 },
  used: { color: colors.quiet },
});
