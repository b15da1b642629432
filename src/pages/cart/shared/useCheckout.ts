import { useEffect, useState } from 'react';
import { askFirst } from '@/components/askFirst';
import { useAppNavigation } from '@/components/navigation';
import { useLoad } from '@/components/useLoad';
import { useWrite } from '@/components/useWrite';
import type { OrderAmounts, OrderInvoice, OrderPayment } from '@/services/buy';
import { useDispatch } from '@/store/hooks';
import { type ApiResponse, CANCELLED, failure, succeeded } from '@/utils/apiResponse';
import { inTurn } from '@/utils/inTurn';
import { useLatest } from '@/utils/latest';
import type { CallOptions } from '@/utils/service';
import { toasts } from '@/utils/toasts';
import { invoiceOf, noInvoice } from './invoice';
import { placeOnce } from './placeOnce';
import { useDelivery } from './useDelivery';

export interface CheckoutSteps<Choices extends object, Amounts extends OrderAmounts> {
  /** What is bought and on which terms: all that the price depends on beside the address. */
  choices: Choices;
  calculate: (
    order: Choices & { address_id?: number },
    options: CallOptions,
  ) => Promise<ApiResponse<Amounts>>;
  /** What the price doesn't depend on, a screen adds here from a state of its own. */
  create: (
    order: Choices & { address_id: number; message: string; invoice?: OrderInvoice },
  ) => Promise<ApiResponse<OrderPayment>>;
  /** Whether there is something to pay that an invoice can be for. */
  invoiced?: (amounts: Amounts | undefined) => boolean;
  /** Prices the choices also while there is no address. */
  withoutAddress?: boolean;
  /** What is bought isn't known yet. */
  wait?: boolean;
  /** Nothing is sent: the goods are picked up. */
  pickUp?: boolean;
  /** Goods from abroad need the member's consent and the identity card of who receives them. */
  isOverseas?: boolean;
  /** It can't be ordered now, as when it is sold out. */
  blocked?: boolean;
  /** Milliseconds from the tap to the order, in which a choice can still change. */
  delay?: number;
  onPlaced?: () => void;
  /** Told once the screen has been left and nothing is on its way any more. */
  onLeft?: () => void;
}

const PRICE_CHANGED = 409;

/** What the member has agreed to, in money and coins. */
const costOf = ({ pay_amount, exchange_use_points = 0 }: OrderAmounts) =>
  `${Number(pay_amount)} ${exchange_use_points}`;

/**
 * The steps of every checkout: an address, the price of the choices, invoice and message, one order, the cashier. An
 * order is only created for the very choices whose price is on the screen.
 */
export function useCheckout<Choices extends object, Amounts extends OrderAmounts>({
  choices,
  calculate,
  create,
  invoiced = () => true,
  withoutAddress = false,
  wait = false,
  pickUp = false,
  isOverseas = false,
  blocked = false,
  delay = 0,
  onPlaced,
  onLeft,
}: CheckoutSteps<Choices, Amounts>) {
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const [place] = useState(() =>
    placeOnce(() =>
      askFirst('有两个相同的订单', () => navigation.navigate('order/list'), {
        text: '网络中断时，订单可能提交了两次。不需要的那个请在“我的订单”中取消或申请退款。',
        label: '查看订单',
      }),
    ),
  );
  const [message, setMessage] = useState('');
  const [invoice, setInvoice] = useState(noInvoice);
  const [agreed, setAgreed] = useState(true);

  const delivery = useDelivery(pickUp, wait);
  const address = delivery.load.value;
  const order = { ...choices, address_id: address?.id };
  const price = useLoad(signal => calculate(order, { signal }), {
    subject: JSON.stringify(order),
    wait: wait || (!address && !withoutAddress),
    onReturn: true,
    quiet: true,
  });
  const [lastAmounts, keepAmounts] = useState<Amounts>();
  if (price.value && price.value !== lastAmounts) keepAmounts(price.value);

  const failed = [delivery.load, price].find(load => load.failed !== undefined && !load.loading);
  const pending = delivery.load.loading || price.loading;
  const allowed = !blocked && (!isOverseas || (agreed && Boolean(address?.idcard)));
  const priced =
    address && price.value && !pending && !failed
      ? { order: { ...choices, address_id: address.id }, amounts: price.value }
      : undefined;

  const latest = useLatest({ priced: allowed ? priced : undefined, message, invoice, reprice: price.reload });
  const [attempted, setAttempted] = useState<Amounts>();
  const [oneAtATime] = useState(() => inTurn(1));
  const leave = useLatest(onLeft);
  useEffect(() => () => void oneAtATime(async () => leave.current?.()), [oneAtATime, leave]);

  function pay(order: OrderPayment, { pay_amount }: Amounts) {
    toasts.clear();
    // Coins leave the member's account with the order, before it is paid.
    void dispatch({ type: 'user/assetsInfo' });
    if (navigation.isFocused()) {
      navigation.replace('pay', { orderInfo: order, pay_amount, order_type: 'goods_buy' });
    } else toasts.info('订单已提交，请在“我的订单”中兑换');
    onPlaced?.();
  }

  const [submit, submitting] = useWrite(async () => {
    await new Promise(done => setTimeout(done, delay));
    const wanted = latest.current;
    if (!wanted.priced || !navigation.isFocused()) return;
    const { order, amounts } = wanted.priced;
    toasts.busy('正在提交');
    const reply = await oneAtATime(() =>
      place(amounts.pay_amount, async () => {
        const now = await calculate(order, {});
        // The member may have been here for long: a sale, a coupon or a card has ended.
        if (!succeeded(now)) {
          void wanted.reprice();
          return { ...now, result: null };
        }
        if (costOf(now.result) !== costOf(amounts)) {
          void wanted.reprice();
          return failure(PRICE_CHANGED, '价格有变化，请确认后再提交');
        }
        const invoice = invoiced(now.result) ? invoiceOf(wanted.invoice) : undefined;
        return create({ ...order, message: wanted.message, invoice });
      }),
    );
    if (succeeded(reply)) return pay(reply.result, amounts);
    toasts.notDone(reply);
    setAttempted(amounts);
  });

  const [retry, retrying] = useWrite(async () => {
    // The order may stand though its answer got lost: its goods have left the cart then, and have no price any more.
    if (attempted) {
      const found = await place(attempted.pay_amount, async () => failure(CANCELLED, ''));
      if (succeeded(found)) return pay(found.result, attempted);
    }
    await failed?.reload();
  });

  const amounts = price.value ?? (address || withoutAddress ? lastAmounts : undefined);
  return {
    address,
    chooseAddress: delivery.choose,
    /** The last price; a new one is on its way while `pending`. */
    amounts,
    pending,
    message,
    setMessage,
    invoice,
    setInvoice,
    invoiced: invoiced(amounts),
    agreed,
    setAgreed,
    isOverseas,
    pickUp,
    /** Why there is no price now. */
    problem: failed?.failed,
    retry: () => void retry(),
    retrying,
    submit: () => void submit(),
    submitting,
    disabled: !address || !allowed,
  };
}

export type Checkout = ReturnType<typeof useCheckout>;
