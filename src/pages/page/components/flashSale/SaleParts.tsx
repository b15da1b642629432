/*
 * Small pieces shared by flash sale cards: texts for the remaining stock and a button whose look
 * and label depend on whether the sale is running at the moment.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { useTime } from '@/components/useTime';
import { colors } from '@/config/colors';
import type { SeckillListItem } from '@/services/seckill';
import { lookStyles } from '@/theme/look';
import { Time } from '@/utils/time';
import { hourOf } from './hours';

/**
 * Also exported as a plain string, so that a card can test it and leave out the text when the
 * stock is 0.
 */
export const unitsLeft = ({ seckill_stock }: SeckillListItem) =>
  seckill_stock > 0 ? `仅剩 ${seckill_stock} 件` : '';

export function UnitsLeft({ goods }: { goods: SeckillListItem }) {
  const styles = useStyles();
  return <Text style={styles.left}>{unitsLeft(goods)}</Text>;
}

/** In two columns there is room for the stock only when it gets scarce. */
export function LastUnits({ goods: { seckill_stock } }: { goods: SeckillListItem }) {
  const styles = useStyles();
  // The limit itself is not scarce: 99 shows 剩99件, while 100 shows nothing.
  return <Text style={styles.left}>{seckill_stock < SCARCE ? `剩${seckill_stock}件` : ''}</Text>;
}

const SCARCE = 100;
const RUNNING = 1;

interface ButtonProps {
  goods: SeckillListItem;
  /** The one whose goods are shown. */
  hour: number | undefined;
  label: string;
}

/** Looks like the button that the whole card is. */
export function SaleButton({ goods, hour = 0, label }: ButtonProps) {
  const styles = useStyles();
  const { seckill_start_time: start, seckill_end_time: end } = goods;
  // Two conditions must hold: the goods' own sale period is running, and the shown hour has come.
  // If hourOf gives 10, goods under hour 12 still read 看看, even within their period. Without an
  // hour the default of 0 leaves the decision to the period. Going through useTime lets the button
  // follow the clock.
  const running = useTime(now => Time.status(start, end, now) === RUNNING && hour <= hourOf(now));
  return (
    <View style={[styles.button, !running && styles.plain]}>
      <Text style={[styles.label, !running && styles.plainLabel]}>{running ? label : '看看'}</Text>
    </View>
  );
}

/**
 * The plain styles come second in their arrays, so their colours override the brand look and the
 * button keeps its size.
 */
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
