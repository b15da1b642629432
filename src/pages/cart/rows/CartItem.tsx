import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { GoodsStepper } from '@/pages/goods/shared/GoodsStepper';
import type { Amount } from '@/services/goodsRecords';
import { CartCheckbox } from './CartCheckbox';

interface Props {
  title: string;
  price: Amount;
  spec?: string;
  cover?: string;
  number: number;
  goodsStock?: number | string | null;
  checked?: boolean;
  index?: number;
  /** The tick takes no taps. */
  disabled?: boolean;
  onCheckboxClick?: (checked: boolean) => void;
  onStepperChange?: (count: number) => void;
  onImageClick?: () => void;
  onTitleClick?: () => void;
}

const UNTOLD = 99;

/** The most of a cart line: 99 where the shop tells no stock. */
const cartStock = (stock: Props['goodsStock']) =>
  stock === undefined || stock === null || stock === '' ? UNTOLD : Number(stock);

/** A line of the cart. */
export function CartItem(props: Props) {
  const { title, price, spec, cover, number, goodsStock, checked, index, disabled } = props;
  return (
    <View style={[styles.row, index !== 0 && styles.ruled]}>
      <CartCheckbox
        checked={checked}
        disabled={disabled}
        accessibilityLabel={title}
        onPress={props.onCheckboxClick}
      />
      <Press accessibilityLabel={title} onPress={props.onImageClick}>
        <ThemeFastImage source={{ uri: cover }} style={styles.cover} />
      </Press>
      <View style={styles.texts}>
        <Press accessibilityRole="link" hitSlop={0} onPress={props.onTitleClick}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </Press>
        {!!spec && (
          <Text numberOfLines={2} style={styles.spec}>
            {spec}
          </Text>
        )}
        <View style={styles.foot}>
          <GoodsPrice price={price} fontSize={17} />
          <GoodsStepper
            key={number}
            stock={cartStock(goodsStock)}
            defaultValue={number}
            onChange={props.onStepperChange}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, backgroundColor: '#fff' },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#EAEAEA' },
  cover: { width: 90, height: 90, borderRadius: 8 },
  texts: { flex: 1, minHeight: 90, gap: 4 },
  title: { color: colors.text, fontSize: 14, lineHeight: 20 },
  spec: { color: colors.faint, fontSize: 12, lineHeight: 17 },
  foot: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    rowGap: 6,
    justifyContent: 'space-between',
    paddingTop: 4,
  },
});
