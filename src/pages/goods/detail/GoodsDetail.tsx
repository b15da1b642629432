/*
 * Runs the goods page: the head, the selected SKU, the picker and the buy bar. The chosen SKU and
 * the sale state decide together what purchaseView allows, and that result drives both the bar and
 * the picker's buttons. A press in the bar opens the picker with that intent, and a button in the
 * picker starts the purchase. The view itself comes from the caller, which is asked to read it
 * again when a flash sale runs out.
 */
import { useEffect, useRef, useState } from 'react';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useReturn } from '@/components/useReturn';
import { Goods } from '@/models/shared/goodsRules';
import { GOODS_TYPES } from '@/services/goodsRecords';
import { useStore } from '@/store/hooks';
import { useLatest } from '@/utils/latest';
import { GoodsBar } from '../shared/GoodsBar';
import { GoodsCurrentSku } from '../shared/GoodsCurrentSku';
import { GoodsEvaluate } from '../shared/GoodsEvaluate';
import { GoodsFrame } from '../shared/GoodsFrame';
import { GoodsSecurity } from '../shared/GoodsSecurity';
import { SaleHead } from '../shared/SaleHead';
import { ShopButton } from '../shared/ShopButton';
import { type PickerButton, SkuPickerSheet } from '../shared/SkuPicker';
import { saleLimit } from '../shared/saleLimit';
import { useSaleState } from '../shared/saleState';
import { GoodsDetailBrand } from './GoodsDetailBrand';
import { GoodsDetailMemberCard } from './GoodsDetailMemberCard';
import { chosenText, type GoodsView, salesOf } from './goodsView';
import { OrdinaryHead } from './OrdinaryHead';
import { purchaseView } from './purchase';
import { useCartNum } from './useCartNum';
import { type Purchase, usePurchase } from './usePurchase';

interface Props {
  view: GoodsView;
  onReturn: () => Promise<unknown>;
}

/** A goods with all that helps to decide on it, and the ways to buy it. */
export function GoodsDetail({ view, onReturn }: Props) {
  const { goods, skus, specs, page, evaluations, brandGoods, saving } = view;
  const cartNum = useCartNum();
  // False while hasMemberCard is still undefined; the saving is withheld from purchaseView until
  // then.
  const cardKnown = useStore(state => state.user.hasMemberCard !== undefined);
  const [chosenId, choose] = useState<number>();
  // The id is kept rather than the index, as a reload may change the order. With ids 11, 12, 13
  // and 12 chosen the index is 1; if 12 is gone after a reload, findIndex gives -1 and the default
  // SKU takes over.
  const chosen = skus.findIndex(sku => sku.id === chosenId);
  const index = chosen < 0 ? Goods.getDefaultSku(skus).index : chosen;
  const sku = skus[index];
  // Follows the selected SKU, so choosing another can switch the head, the card offer and the
  // limit. With no SKU at all the goods counts as ordinary.
  const isOrdinary = !sku || sku.marketing_activity === GOODS_TYPES.ORDINARY;

  /** `asked` is what the member has pressed in the bar; without it the picker offers all there is. */
  const [picker, setPicker] = useState<{ open: boolean; asked?: Purchase }>({ open: false });
  const login = useStore(state => state.user.login);
  const ensureLogin = useEnsureLogin();
  /** A guest signs in first, and finds the picker then. */
  const isOpen = picker.open && (login || !picker.asked);
  // The intent is stored before the login is asked for, so it is still there when a guest comes
  // back signed in. Opening without one asks for no login, so a guest can look through the specs.
  const open = (asked?: Purchase) => {
    setPicker({ open: true, asked });
    if (asked) ensureLogin();
  };
  // Keeps `asked`, so the buttons don't change while the sheet goes away.
  const close = () => setPicker(({ asked }) => ({ open: false, asked }));

  // A guest who returns without signing in leaves `open` true though nothing is shown. Clearing it
  // keeps a later login from opening the picker unasked.
  useReturn(() => !isOpen && close());

  const [purchase, busy] = usePurchase({ seckillId: goods.seckill?.id, onDone: close });
  const sale = useSaleState(goods.seckill);
  const reread = useLatest(onReturn);
  // Remembers the previous sale state. Only the step from running to ended reads the goods again;
  // a page opened after the end starts with 'ended' on both sides and does nothing.
  const before = useRef(sale);
  useEffect(() => {
    // It has its usual price again.
    if (before.current === 'running' && sale === 'ended') void reread.current();
    before.current = sale;
  }, [sale, reread]);
  const { canAdd, label, sub, disabled } = purchaseView({
    goods,
    sku,
    sale,
    saving: cardKnown ? saving : undefined,
  });

  // `busy` disables the picker's buttons while a purchase is under way, so a second press can't
  // send it twice.
  const button = (kind: Purchase, text: string): PickerButton => ({
    label: text,
    toCart: kind === 'add',
    disabled: disabled || busy,
    onPress: taken => void purchase(kind, taken),
  });
  // A single 确定 button that still carries out the pressed kind, even though it isn't drawn as a
  // cart button. When buying is disabled this is undefined, and the picker falls back to `all`
  // with its explaining label.
  const asked = picker.asked && !disabled ? [{ ...button(picker.asked, '确定'), toCart: false }] : undefined;
  const all = [...(canAdd ? [button('add', '加入购物车')] : []), button('buy', label)];

  // Evaluations and brand goods may be missing from the view, so each is checked before it is
  // drawn. The purchase limit applies only to a SKU that is on sale.
  return (
    <>
      <GoodsFrame
        goods={goods}
        page={page}
        onReturn={onReturn}
        bar={
          <GoodsBar goodsId={goods.id} cart="cart" cartNum={cartNum}>
            {canAdd && <ShopButton toCart label="加入购物车" onPress={() => open('add')} />}
            <ShopButton label={label} sub={sub} disabled={disabled} onPress={() => open('buy')} />
          </GoodsBar>
        }
      >
        {isOrdinary ? (
          <OrdinaryHead goods={goods} />
        ) : (
          <SaleHead goods={goods} sales={salesOf(goods)} path={`/pages/goods/detail/index?id=${goods.id}`} />
        )}
        {isOrdinary && <GoodsDetailMemberCard price={goods.price} />}
        <GoodsSecurity />
        <GoodsCurrentSku content={chosenText(goods, sku)} onPress={() => open()} />
        {evaluations && evaluations.list.length > 0 && (
          <GoodsEvaluate goodsId={goods.id} evaluations={evaluations} />
        )}
        {isOrdinary && goods.brand && brandGoods && brandGoods.total_number > 0 && (
          <GoodsDetailBrand brand={goods.brand} goods={brandGoods.list} />
        )}
      </GoodsFrame>
      <SkuPickerSheet
        {...(isOrdinary ? {} : saleLimit(goods.seckill?.each_limit))}
        open={isOpen}
        onClose={close}
        skus={skus}
        specs={specs}
        initial={index}
        title={goods.title}
        img={goods.img}
        onSkuChange={({ item }) => choose(item.id)}
        buttons={asked ?? all}
      />
    </>
  );
}
