import type { OrderPayment, PaidOrderType } from '@/services/buy';
import type { Amount } from '@/services/goodsRecords';

/** Tells the list below that a row has changed; without an id, that one is new. */
type UpdateListRow = (id: number | null) => void;

export interface InvoiceFormResult {
  /** 1 an ordinary invoice, 3 none. */
  type: number;
  /** 1 a person, 2 a company. */
  header: number;
  company: string;
  number: string;
  name: string;
  phone: string;
  area: string;
  address: string;
}

interface AddressForm {
  updateListRow?: UpdateListRow;
  /** Goods from abroad ask for an identity card. */
  isOverseas?: boolean;
}

interface Purchase {
  goods_sku_id: number;
  goods_id: number;
  goods_number: number;
}

/** Goods, cart, checkout, orders and refunds. */
export interface ShopRoutes {
  'brand/detail': { id: number };
  'category/index': undefined;
  'category/portal': undefined;
  'categoryPage/detail': { id: number };
  'categoryPage/index': undefined;
  'categoryPage/portal': undefined;
  collect: undefined;
  'collect/goods': undefined;
  'goods/detail': { id: number };
  'goods/evaluateList': { goods_id: number };
  'goods/list': { category_id: number; keywords?: string };
  'goods/similar': { id: number };
  'search/index': undefined;
  'search/ing': undefined;
  'search/result': { keywords?: string; category_id?: number; brand_ids?: number[] } | undefined;

  /** The checkout's addresses; choosing one hands it back. */
  'address/list': { onAddressChange?: (id: number) => void; isOverseas?: boolean } | undefined;
  'address/add': AddressForm | undefined;
  'address/edit': AddressForm & { id: number };
  'user/address/list': undefined;
  'user/address/add': AddressForm | undefined;
  'user/address/edit': AddressForm & { id: number };

  cart: undefined;
  'cart/invoice': { callback?: (invoice: InvoiceFormResult) => void } | undefined;
  'cart/list': undefined;
  /** `goods_sku_id`: what the cart holds for this checkout alone. */
  'cart/orderFill': { cart_ids: number[]; way?: 'buy_now'; goods_sku_id?: number };
  /** The cashier. What follows a payment is its own affair unless the caller says otherwise. */
  pay: {
    orderInfo: OrderPayment;
    pay_amount: Amount;
    order_type: PaidOrderType;
    paySuccess?: () => void;
    payFailure?: () => void;
  };
  /** The order that was paid. */
  'pay/success': { id: number };

  'pointsExchange/detail': { id: number };
  'pointsExchange/orderFill': Purchase & { points_exchange_id: number };
  'pointsMall/index': undefined;
  'seckill/detail': { id: number; hour?: number };
  'seckill/orderFill': Purchase & { seckill_id: number };
  'user/gift/list': undefined;
  'user/gift/orderFill': { gift_grant_id: number; updateListRow?: UpdateListRow };

  'order/detail': { id: number };
  'order/list': undefined;
  'order/offline/detail': { id: number };
  'order/offline/list': undefined;
  'order/package/detail': { id: number };
  'order/shareGoods': { id: number };
  /** Hands back what the camera reads. */
  'qr/scan': { onCode: (code: string) => void };
  'refund/detail': { id: number };
  'refund/list': undefined;
  'refund/logisticsFill': { id: number; order_goods_id: number };
  /** Both of an order's line, its `order_goods_id`. */
  'refund/serviceType': { id: number };
  /** 1 gives the money back, 2 the goods as well. */
  'refund/serviceApply': { id: number; refund_type: 1 | 2 };
}
