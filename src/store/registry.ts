import { address } from '@/models/address';
import { app } from '@/models/app';
import { appIntro } from '@/models/appIntro';
import { area } from '@/models/area';
import { assetsRecharge } from '@/models/assetsRecharge';
import { assetsWithdrawal } from '@/models/assetsWithdrawal';
import { brand } from '@/models/brand';
import { buy } from '@/models/buy';
import { card } from '@/models/card';
import { cart } from '@/models/cart';
import { categoryPage } from '@/models/categoryPage';
import { checkin } from '@/models/checkin';
import { checkinMicroblog } from '@/models/checkinMicroblog';
import { checkinMicroblogComment } from '@/models/checkinMicroblogComment';
import { coupon } from '@/models/coupon';
import { customerService } from '@/models/customerService';
import { distribution } from '@/models/distribution';
import { distributor } from '@/models/distributor';
import { gift } from '@/models/gift';
import { goods } from '@/models/goods';
import { goodsCategory } from '@/models/goodsCategory';
import { goodsCollect } from '@/models/goodsCollect';
import { goodsEvaluate } from '@/models/goodsEvaluate';
import { goodsOverseas } from '@/models/goodsOverseas';
import { location } from '@/models/location';
import { memberCard } from '@/models/memberCard';
import { message } from '@/models/message';
import { microblog } from '@/models/microblog';
import { microblogComment } from '@/models/microblogComment';
import { microblogStorage } from '@/models/microblogStorage';
import { modal } from '@/models/modal';
import { order } from '@/models/order';
import { orderVirtual } from '@/models/orderVirtual';
import { page } from '@/models/page';
import { payment } from '@/models/payment';
import { pointsExchange } from '@/models/pointsExchange';
import { pointsGoods } from '@/models/pointsGoods';
import { pointsMall } from '@/models/pointsMall';
import { promo } from '@/models/promo';
import { promote } from '@/models/promote';
import { refund } from '@/models/refund';
import { salesMan } from '@/models/salesMan';
import { search } from '@/models/search';
import { seckill } from '@/models/seckill';
import { shop } from '@/models/shop';
import { supplier } from '@/models/supplier';
import { upload } from '@/models/upload';
import { user } from '@/models/user';
import { version } from '@/models/version';
import { virtualOrder } from '@/models/virtualOrder';
import { wechat } from '@/models/wechat';
import { withdrawal } from '@/models/withdrawal';

/** Every model, in the order in which their slices stand in the store. */
export const registry = {
  address,
  app,
  appIntro,
  area,
  assetsRecharge,
  assetsWithdrawal,
  brand,
  buy,
  card,
  cart,
  categoryPage,
  checkin,
  checkinMicroblog,
  checkinMicroblogComment,
  coupon,
  customerService,
  distribution,
  distributor,
  gift,
  goods,
  goodsCategory,
  goodsCollect,
  goodsEvaluate,
  goodsOverseas,
  location,
  message,
  microblog,
  microblogComment,
  microblogStorage,
  modal,
  order,
  orderVirtual,
  page,
  payment,
  pointsExchange,
  pointsGoods,
  pointsMall,
  promo,
  promote,
  refund,
  salesMan,
  search,
  seckill,
  shop,
  supplier,
  upload,
  user,
  memberCard,
  version,
  virtualOrder,
  wechat,
  withdrawal,
};

export type Registry = typeof registry;
