import { View } from 'react-native';
import { Text } from '@/components/Text';
import { useTime } from '@/components/useTime';
import { colors } from '@/config/colors';
import type { SeckillListItem } from '@/services/seckill';
import { lookStyles } from '@/theme/look';
import { Time } from '@/utils/time';

export const unitsLeft = ({ seckill_stock }: SeckillListItem) =>
  seckill_stock > 0 ? `仅剩 ${seckill_stock} 件` : '';

export function UnitsLeft({ goods }: { goods: SeckillListItem }) {
  const styles = useStyles();
  return <Text style={styles.left}>{unitsLeft(goods)}</Text>;
}

const ENDED = 2;

/** Looks like the button that the whole card is. */
export function SaleButton({ goods, label }: { goods: SeckillListItem; label: string }) {
  const styles = useStyles();
  const { seckill_start_time: start, seckill_end_time: end } = goods;
  const ended = useTime(now => Time.status(start, end, now) === ENDED);
  return (
    <View style={[styles.button, ended && styles.plain]}>
      <Text style={[styles.label, ended && styles.plainLabel]}>{ended ? '看看' : label}</Text>
    </View>
  );
}

const useStyles = lookStyles(look => ({
  left: { color: look.muted, fontSize: 12, lineHeight: 16 },
  button: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: colors.brand,
  },
  plain: { backgroundColor: look.soft },
  label: { color: colors.white, fontSize: 13, fontWeight: '500' },
  plainLabel: { color: look.body },
}));
