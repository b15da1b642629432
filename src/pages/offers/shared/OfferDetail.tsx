import { type ReactNode, useEffect, useState } from 'react';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import type { FormattedSku } from '@/models/shared/goodsRules';
import { GoodsBar } from '@/pages/goods/shared/GoodsBar';
import { GoodsEvaluate } from '@/pages/goods/shared/GoodsEvaluate';
import { GoodsFrame } from '@/pages/goods/shared/GoodsFrame';
import { GoodsSecurity } from '@/pages/goods/shared/GoodsSecurity';
import { ShopButton } from '@/pages/goods/shared/ShopButton';
import { type ChosenSku, type SkuPickerProps, SkuPickerSheet } from '@/pages/goods/shared/SkuPicker';
import { goodsBody } from '@/pages/page/shared/goodsBody';
import { goodsService } from '@/services/goods';
import type { GoodsRecord, SpecRecord } from '@/services/goodsRecords';
import { toasts } from '@/utils/toasts';

interface Props extends Pick<SkuPickerProps, 'price' | 'notes' | 'most' | 'quiet'> {
  goods: GoodsRecord & { spec_list: SpecRecord[] };
  /** The header shows its title once the pictures are past. */
  titled?: boolean;
  /** With the prices and stocks of the offer. */
  skus: readonly FormattedSku[];
  /** Its name and what it costs. */
  head: ReactNode;
  /** On the button that opens the picker. */
  label: string;
  disabled: boolean;
  /** On the button in the picker. */
  confirm?: { label: string; disabled: boolean };
  /** The SKU that the picker shows: the first one whenever it opens. */
  onSkuChange?: (sku: FormattedSku | undefined) => void;
  onConfirm: (chosen: ChosenSku) => void;
  onReturn: () => Promise<unknown>;
}

/** A goods on the terms of an offer, which are paid at a checkout of its own. */
export function OfferDetail({ goods, skus, head, label, disabled, confirm, onConfirm, ...rest }: Props) {
  const { titled, onSkuChange, onReturn, ...picker } = rest;
  const [open, setOpen] = useState(false);
  const [page] = useState({ background_color: colors.page, body: goodsBody(goods.body2) });
  const evaluations = useLoad(
    signal => goodsService.evaluateList({ goods_id: goods.id, rows: 3 }, { signal }),
    { subject: goods.id, quiet: true },
  );
  const { value, failed } = evaluations;
  const reviews = value ?? (failed === undefined ? undefined : NO_REVIEWS);
  useEffect(() => {
    if (failed !== undefined) toasts.fail(failed);
  }, [failed]);
  return (
    <>
      <GoodsFrame
        goods={goods}
        titled={titled}
        page={page}
        onReturn={onReturn}
        bar={
          <GoodsBar goodsId={goods.id} cart="cart/list">
            <ShopButton
              label={label}
              disabled={disabled}
              onPress={() => {
                onSkuChange?.(skus[0]);
                setOpen(true);
              }}
            />
          </GoodsBar>
        }
      >
        {head}
        <GoodsSecurity />
        {reviews && <GoodsEvaluate goodsId={goods.id} evaluations={reviews} />}
      </GoodsFrame>
      <SkuPickerSheet
        {...picker}
        open={open}
        onClose={() => setOpen(false)}
        skus={skus}
        specs={goods.spec_list}
        title={goods.title}
        img={goods.img}
        onSkuChange={({ item }) => onSkuChange?.(item)}
        buttons={[
          {
            label: confirm?.label ?? '确定',
            disabled: disabled || confirm?.disabled,
            onPress: chosen => {
              setOpen(false);
              onConfirm(chosen);
            },
          },
        ]}
      />
    </>
  );
}

const NO_REVIEWS = { list: [], total_number: 0 };
