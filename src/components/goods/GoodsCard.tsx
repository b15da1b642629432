import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { LinePrice } from '@/components/price/LinePrice';
import { NB } from '@/components/price/NB';
import { useColumnWidth } from '@/components/useColumnWidth';
import type { GoodsRecord } from '@/services/goodsRecords';
import { useTextScale } from '@/theme/fonts';
import { lookStyles } from '@/theme/look';
import { listOf } from '@/utils/listOf';
import { webAddress } from '@/utils/webAddress';
import { GoodsDiyTags } from './GoodsDiyTags';
import { GoodsItemUtils, Tags } from './goodsItem';
import { LINE, TagText } from './TagText';

/** At the sides of a list of goods. */
export const GOODS_SIDE = 15;
export const GOODS_GAP = 10;

const TEXTS = 100;
/** In a card whose texts stand beside it. */
const PICTURE = 120;

export type GoodsShape = 'half' | 'tile' | 'third' | 'page' | 'whole' | 'slim' | 'row';

interface Shape {
  /** Of the list: the card is as wide as its square picture. */
  columns: number;
  price: number;
  mostTags?: number;
  noLinePrice?: boolean;
}

const shapes: Record<GoodsShape, Shape> = {
  half: { columns: 2, price: 16 },
  /** In lists, with one price. */
  tile: { columns: 2, price: 16, mostTags: 0, noLinePrice: true },
  third: { columns: 3, price: 15, mostTags: 2 },
  /** Three on a page that turns, all of one height. */
  page: { columns: 3, price: 15, mostTags: 0, noLinePrice: true },
  whole: { columns: 1, price: 18 },
  /** Three and a half in view. */
  slim: { columns: 3.5, price: 14, mostTags: 0, noLinePrice: true },
  /** With its picture at the left. */
  row: { columns: 1, price: 16 },
};

export type CardGoods = Pick<
  GoodsRecord,
  'id' | 'title' | 'img' | 'price' | 'line_price' | 'extend' | 'tags'
>;

export interface GoodsCardProps {
  goods: CardGoods;
  shape?: GoodsShape;
  /** Far from the view: the picture can go. */
  hidden?: boolean;
  /** Without it the goods itself opens. */
  onPress?: () => void;
  /** In place of the price. */
  cost?: ReactNode;
  /** In place of the amount in coins; `false` for nothing. */
  note?: ReactNode;
  /** At the right end of the price. */
  action?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Stands for a card until it has come. */
export function GoodsCardPlaceholder({ shape = 'half' }: { shape?: GoodsShape }) {
  const styles = useStyles();
  const width = useColumnWidth(shapes[shape].columns, GOODS_SIDE, GOODS_GAP);
  return <View style={[styles.card, { width, height: shape === 'row' ? PICTURE : width + TEXTS }]} />;
}

/** A goods as all lists, searches and blocks show it. Those that stand stay as they are when a list grows. */
export const GoodsCard = memo(function GoodsCard({
  goods,
  shape = 'half',
  hidden,
  onPress,
  cost,
  note,
  action,
  style,
}: GoodsCardProps) {
  const navigation = useAppNavigation();
  const styles = useStyles();
  const { columns, price, mostTags, noLinePrice } = shapes[shape];
  const width = useColumnWidth(columns, GOODS_SIDE, GOODS_GAP);
  const twoLines = { minHeight: 2 * LINE * useTextScale() };
  const prices = new GoodsItemUtils(goods);
  prices.matchLowestPrice();
  const shown = prices.getPrice();
  const tags = listOf(goods.tags).slice(0, mostTags);
  const isRow = shape === 'row';
  const side = isRow ? PICTURE : width;
  return (
    <Press
      accessibilityRole="link"
      onPress={onPress ?? (() => navigation.push('goods/detail', { id: goods.id }))}
      pressedStyle={styles.pressed}
      style={[styles.card, { width }, isRow && styles.row, style]}
    >
      <ThemeFastImage
        source={{ uri: webAddress(goods.img) }}
        hidden={hidden}
        style={{ width: side, height: side }}
      />
      <View style={[styles.texts, isRow && styles.beside]}>
        <TagText
          tags={Tags.forTitle(goods.extend)}
          content={goods.title}
          numberOfLines={2}
          contentTextStyle={styles.title}
          style={shape !== 'whole' && twoLines}
        />
        {tags.length > 0 && <GoodsDiyTags tags={tags} />}
        <View style={[styles.foot, isRow && styles.low]}>
          <View style={styles.amounts}>
            {cost ?? (
              <View style={styles.prices}>
                <GoodsPrice price={shown} fontSize={price} />
                {!noLinePrice && <LinePrice price={prices.getLinePrice()} />}
              </View>
            )}
            {note ?? <NB price={shown} iconSize={14} fontStyle={styles.coins} />}
          </View>
          {action}
        </View>
      </View>
    </Press>
  );
});

const useStyles = lookStyles(look => ({
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: look.card },
  pressed: { opacity: 0.8 },
  row: { flexDirection: 'row' },
  texts: { padding: 8, gap: 6 },
  // As high as the picture, with tags and all.
  beside: { flex: 1, paddingHorizontal: 12, paddingVertical: 6, gap: 4 },
  title: { color: look.ink, fontSize: 13 },
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  low: { flex: 1 },
  amounts: { flexShrink: 1, gap: 4 },
  prices: { flexDirection: 'row', alignItems: 'flex-end', flexWrap: 'wrap', gap: 6 },
  coins: { fontSize: 12, color: look.body },
}));
