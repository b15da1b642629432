/*
 * Prepares an order from the cart lines named by cart_ids. The lines are read first; the coin
 * offer and the usable coupons wait until there is at least one. The chosen coupon and coins go
 * into useCheckout together with the calls that price and create the order, and the amounts it
 * gives back feed the cost rows and the saving shown for coins. While there are no lines, a plain
 * frame with the state of their load takes the place of the checkout.
 */
import { useEffect, useRef, useState } from 'react';
import { Loaded } from '@/components/Loaded';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useAssetsLoad } from '@/components/useAssets';
import { type Load, useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { written } from '@/i18n/written';
import { Goods } from '@/models/shared/goodsRules';
import { buyService } from '@/services/buy';
import { cartService } from '@/services/cart';
import { promoService } from '@/services/promo';
import { useDispatch } from '@/store/hooks';
import { CoinsRow } from './checkout/CoinsRow';
import { costsOf } from './checkout/costs';
import { type CouponChoice, CouponModal } from './coupon/CouponModal';
import { CartEmpty } from './rows/CartEmpty';
import { CartOrderFillGoodsItem } from './shared/CartOrderFillGoodsItem';
import { CheckoutRow } from './shared/CheckoutRow';
import { CheckoutScreen } from './shared/CheckoutScreen';
import { useCheckout } from './shared/useCheckout';

export const screenProps = { options: standardOptions() };

type Choice = Pick<Load<unknown>, 'value' | 'failed' | 'reload'>;

/**
 * A load that failed but still has a value doesn't count, since that value can be shown.
 */
const isUnread = ({ failed, value }: Choice) => failed !== undefined && value === undefined;

/** In the place of a choice that could not be read. */
const RetryRow = ({ title, load }: { title: string; load: Choice }) => (
  <CheckoutRow title={title} value="加载失败，点按重试" onPress={() => void load.reload()} />
);

/** The last step before the payment of goods from the cart, or of one that is bought at once. */
export default function CartOrderFillImpl() {
  useMembersOnly();
  const { cart_ids, way = 'cart', goods_sku_id } = useParams<'cart/orderFill'>();
  const dispatch = useDispatch();
  const [coupon, setCoupon] = useState<CouponChoice>();
  const [choosing, setChoosing] = useState(false);
  const [withCoins, setWithCoins] = useState(false);
  const assets = useAssetsLoad();
  // Coins are 0 until the assets are read, which also keeps CoinsRow away until then.
  const coins = assets.value?.points ?? 0;

  const load = useLoad(signal => cartService.list({ ids: cart_ids }, { signal }));
  const lines = load.value?.list ?? [];
  // Also true while the lines are still loading, since they default to an empty list.
  const wait = lines.length === 0;
  const goods_ids = lines.map(line => line.goods_id);
  const offer = useLoad(signal => promoService.exchangePoints({ goods_ids }, { signal }), { wait });
  const coupons = useLoad(signal => promoService.usableCoupons({ cart_ids }, { signal }), {
    wait,
    quiet: true,
    onReturn: true,
  });
  const usable = coupons.value?.total_number ?? 0;
  // Whoever has no coins, or buys what takes none, misses nothing.
  const coinsUnread =
    assets.value?.points === 0 || offer.value?.state === 0 ? undefined : [assets, offer].find(isUnread);

  // An empty or zero id becomes undefined as well, so that withoutAddress below takes it for no
  // coupon.
  const coupon_user_id = coupon?.coupon_user_id || undefined;
  // every is true for an empty list, so this says true before the lines are there; wait is true in
  // just that time and is passed along with it.
  const pickUp = lines.every(line => line.is_virtual === 1);
  const checkout = useCheckout({
    choices: { cart_ids, coupon_user_id, exchange_state: withCoins ? 1 : undefined },
    calculate: buyService.calculate,
    // way is 'cart' unless the params name another. It is spread first, so a way inside order
    // would win.
    create: order => buyService.create({ way, ...order }),
    withoutAddress: withCoins || coupon_user_id !== undefined,
    wait,
    pickUp,
    isOverseas: lines.some(line => line.is_overseas === 1),
    delay: 500,
    onPlaced: () => void dispatch({ type: 'cart/totalNum' }),
    onLeft() {
      // Without a goods_sku_id in the params there is nothing to put back.
      if (goods_sku_id) void dispatch({ type: 'cart/putBack', payload: { goods_sku_id } });
    },
  });

  // Another phone has changed the lines since they were read.
  const { reload } = load;
  const worth = checkout.amounts?.goods_amount;
  // A ref, so that noting the amount causes no render of its own.
  const lastWorth = useRef(worth);
  useEffect(() => {
    // The first amount is only noted, as there is nothing to compare it with. If 100 is later
    // followed by 80, the lines are read again. The note must come after the comparison, or the
    // two would be equal each time.
    if (lastWorth.current !== undefined && worth !== lastWorth.current) void reload();
    lastWorth.current = worth;
  }, [worth, reload]);

  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render, and an earlier return would skip some of them while the lines load.
  if (wait) {
    return (
      <ScreenFrame title="确认订单">
        <Loaded load={load}>{() => <CartEmpty />}</Loaded>
      </ScreenFrame>
    );
  }
  return (
    <>
      <CheckoutScreen
        checkout={checkout}
        title="确认订单"
        goods={lines.map(line => (
          <CartOrderFillGoodsItem
            key={line.id}
            img={line.goods_sku_img}
            title={line.goods_title}
            spec={Goods.getSkuSpecString({
              spec: line.goods_spec,
              pay_type: line.goods_pay_type,
              weight: line.goods_weight,
            })}
            num={line.goods_num}
            price={line.goods_price}
            isOverseas={line.is_overseas === 1}
          />
        ))}
        choices={
          <>
            {isUnread(coupons) ? (
              <RetryRow title="优惠券" load={coupons} />
            ) : (
              <CheckoutRow
                title="优惠券"
                value={
                  coupon?.coupon_user_id
                    ? written(coupon.title)
                    : usable > 0
                      ? `${usable} 张可用`
                      : '暂无可用'
                }
                onPress={() => setChoosing(true)}
              />
            )}
            {coinsUnread && <RetryRow title="积分抵扣" load={coinsUnread} />}
            {offer.value?.state === 1 && coins >= 1 && (
              <CoinsRow
                coins={coins}
                used={withCoins}
                saving={checkout.amounts?.discount?.points_amount}
                onChange={setWithCoins}
              />
            )}
          </>
        }
        costs={costsOf(checkout.amounts, !pickUp)}
      />
      <CouponModal
        open={choosing}
        cartIds={cart_ids}
        choice={coupon}
        onClose={() => setChoosing(false)}
        onConfirm={choice => {
          // On the next render this changes coupon_user_id, and with it the choices and
          // withoutAddress given to useCheckout. Closing the modal through onClose keeps the
          // earlier choice.
          setCoupon(choice);
          setChoosing(false);
        }}
      />
    </>
  );
}
