import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { type FormattedSku, Goods } from '@/models/shared/goodsRules';
import type { SpecRecord } from '@/services/goodsRecords';
import { GoodsStepper } from './GoodsStepper';
import { ShopButton } from './ShopButton';
import { SpecList } from './SpecList';
import { chooseSku, chooseValue } from './skuChoice';

export interface ChosenSku {
  sku: FormattedSku;
  quantity: number;
}

export interface PickerButton {
  label: string;
  toCart?: boolean;
  disabled?: boolean;
  onPress: (chosen: ChosenSku) => void;
}

export interface SkuPickerProps {
  /** Their `format` is what is shown: an activity gives its own prices and stocks there. */
  skus: readonly FormattedSku[];
  specs?: readonly SpecRecord[];
  /** The index of the SKU that is chosen at first. */
  initial?: number;
  title: string;
  img?: string;
  onSkuChange?: (change: { item: FormattedSku; index: number }) => void;
  /** In place of the price in yuan. */
  price?: (sku: FormattedSku | undefined) => ReactNode;
  /** What else there is to know about the SKU in view. */
  notes?: (sku: FormattedSku | undefined) => ReactNode;
  /** The most a member may take, where that is not the stock. */
  most?: (sku: FormattedSku) => number;
  /** The stepper says nothing at either end. */
  quiet?: boolean;
  buttons: readonly PickerButton[];
}

/** Chooses a SKU by its specs and how many of it. Each opening starts anew. */
export function SkuPickerSheet({
  open,
  onClose,
  ...picker
}: SkuPickerProps & { open: boolean; onClose: () => void }) {
  const height = hasSpecs(picker.specs) ? '64%' : undefined;
  return (
    <Sheet open={open} title="选择规格" height={height} onClose={onClose}>
      <SkuPicker {...picker} />
    </Sheet>
  );
}

const hasSpecs = (specs: SkuPickerProps['specs']) => (specs?.[0]?.id ?? 0) > 0;

function SkuPicker(props: SkuPickerProps) {
  const { skus, specs = [], initial = 0, title, img, price = inYuan, notes, most, quiet, buttons } = props;
  const [choice, setChoice] = useState(() => chooseSku(skus[initial]));
  const [wanted, setQuantity] = useState(1);
  const { matches, valueIds } = choice;
  // Its price and stock may have been read anew.
  const shown = skus.find(sku => sku.id === choice.shown?.id) ?? choice.shown;
  const stock = shown?.format.stock ?? 0;
  // What a member may still take can become known after they have chosen how many.
  const quantity = shown && most ? Math.max(1, Math.min(wanted, most(shown))) : wanted;

  function press(pressed: { spec: SpecRecord; valueId: number }) {
    const next = chooseValue(choice, skus, pressed);
    setChoice(next);
    if (!next.matches || !next.shown) return;
    setQuantity(1);
    props.onSkuChange?.({ item: next.shown, index: skus.indexOf(next.shown) });
  }

  const names =
    shown && Goods.isMultiSkuGoods(shown.spec) ? shown.spec.map(one => one.value_name).join(' ') : title;
  return (
    <>
      <View style={styles.head}>
        <ThemeFastImage source={{ uri: shown?.img || img }} style={styles.picture} />
        <View style={styles.texts}>
          {price(shown)}
          <Text numberOfLines={2} style={styles.chosen}>{`已选：${written(names)}`}</Text>
          {notes?.(shown)}
        </View>
      </View>
      {hasSpecs(specs) && (
        <ScrollView style={styles.fill} contentContainerStyle={styles.specs}>
          <SpecList specs={specs} selectedIds={valueIds} onValuePress={press} />
        </ScrollView>
      )}
      <View style={[styles.quantity, hasSpecs(specs) && styles.ruled]}>
        <Text style={styles.label}>{`数量（剩余${stock}）`}</Text>
        <GoodsStepper
          stock={stock}
          most={shown && most?.(shown)}
          quiet={quiet}
          value={quantity}
          onChange={setQuantity}
        />
      </View>
      <View style={styles.buttons}>
        {buttons.map(({ label, toCart, disabled, onPress }) => (
          <ShopButton
            key={label}
            label={stock > 0 ? label : '没有库存了'}
            toCart={toCart}
            disabled={disabled || !matches || stock <= 0}
            onPress={() => shown && onPress({ sku: shown, quantity })}
          />
        ))}
      </View>
    </>
  );
}

const inYuan = (sku: FormattedSku | undefined) =>
  sku && <GoodsPrice price={sku.format.price} fontSize={26} fontColor={colors.brand} />;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  head: { flexDirection: 'row', gap: 14, paddingHorizontal: 20, paddingBottom: 16 },
  picture: { width: 90, height: 90, borderRadius: 10 },
  texts: { flex: 1, justifyContent: 'center', gap: 8 },
  chosen: { color: colors.second, fontSize: 13, lineHeight: 18 },
  specs: { paddingHorizontal: 20, paddingTop: 2 },
  quantity: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, marginHorizontal: 20 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  label: { flex: 1, color: colors.text, fontSize: 14, fontWeight: '600' },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 20, paddingTop: 4, paddingBottom: 8 },
});
