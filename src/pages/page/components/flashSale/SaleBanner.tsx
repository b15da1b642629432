/*
 * Draws one flash sale goods as a wide card: picture, title, a bar for the share sold, and the
 * prices beside a button. The figures come from soldShare and unitsLeft, while SaleButton decides
 * by the time what its label says. A press anywhere on the card opens the goods.
 */
import { View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { LinePrice } from '@/components/price/LinePrice';
import { Text } from '@/components/Text';
import { useColumnWidth } from '@/components/useColumnWidth';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { SeckillListItem } from '@/services/seckill';
import { lookStyles } from '@/theme/look';
import { webAddress } from '@/utils/webAddress';
import { soldShare } from './hours';
import { SaleButton, unitsLeft } from './SaleParts';

interface Props {
  goods: SeckillListItem;
  /**
   * Handed on to SaleButton, which treats undefined as 0.
   */
  hour: number | undefined;
  hidden: boolean;
}

/** A goods of a flash sale across the whole width, with how much of it is sold. */
export function SaleBanner({ goods, hour, hidden }: Props) {
  const navigation = useAppNavigation();
  const styles = useStyles();
  // One column with 15 at the sides. Just the width is fixed; the height is left to the picture
  // through autoHeight.
  const width = useColumnWidth(1, 15);
  // One number drives both the bar and the text, so they cannot disagree: 40 fills 40% of the bar
  // and reads "40 %". The bar clips its content, so a fill wider than the bar would not stick out.
  const share = soldShare(goods);
  // An empty string once no stock is left; the line then ends with the share.
  const left = unitsLeft(goods);
  // The picture is chosen with || rather than ??, so an empty seckill_img gives way to the
  // ordinary one as well.
  return (
    <Press
      accessibilityRole="link"
      onPress={() => navigation.push('goods/detail', { id: goods.id })}
      style={styles.card}
    >
      <ThemeFastImage
        autoHeight
        hidden={hidden}
        source={{ uri: webAddress(goods.seckill_img || goods.img) }}
        style={{ width }}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {written(goods.title)}
        </Text>
        <View style={styles.line}>
          <View style={styles.bar}>
            <View style={[styles.sold, { width: `${share}%` }]} />
          </View>
          <Text style={styles.small}>{`${share} %`}</Text>
          {left && <Text style={styles.small}>{left}</Text>}
        </View>
        <View style={styles.line}>
          <GoodsPrice price={goods.seckill_price} fontSize={20} />
          <View style={styles.grow}>
            <LinePrice price={goods.price} />
          </View>
          <SaleButton goods={goods} hour={hour} label="立即抢购" />
        </View>
      </View>
    </Press>
  );
}

/**
 * The old price sits in a growing box, which pushes the button to the right edge. In the line
 * above, the bar takes whatever width the two texts leave.
 */
const useStyles = lookStyles(look => ({
  card: { marginBottom: 12, borderRadius: 10, overflow: 'hidden', backgroundColor: look.card },
  texts: { padding: 12, gap: 10 },
  title: { color: look.ink, fontSize: 15, fontWeight: '500' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  bar: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: look.soft },
  sold: { height: 6, backgroundColor: colors.brand },
  small: { color: look.muted, fontSize: 12 },
}));
