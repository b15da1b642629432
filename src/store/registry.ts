/*
 * Gathers the models into one object, from which types.ts derives the types of the store's state
 * and actions. There each key serves as a namespace: `ActionType` joins it to the names of the
 * model's effects and reducers, and `AppState` gives it the state of the model's slice.
 * `createModelStore` reads the namespace from the slice instead, so a key must equal its model's
 * `slice.namespace`; otherwise an action that the compiler accepts would find neither reducer nor
 * effect and change nothing. A model left out here has no place in those types, so the typed
 * `dispatch` refuses its actions.
 */
import { app } from '@/models/app';
import { appIntro } from '@/models/appIntro';
import { area } from '@/models/area';
import { card } from '@/models/card';
import { cart } from '@/models/cart';
import { goods } from '@/models/goods';
import { message } from '@/models/message';
import { microblog } from '@/models/microblog';
import { microblogStorage } from '@/models/microblogStorage';
import { search } from '@/models/search';
import { user } from '@/models/user';
import { virtualOrder } from '@/models/virtualOrder';
import { address } from '@/spare/models/address';
import { assetsRecharge } from '@/spare/models/assetsRecharge';
import { assetsWithdrawal } from '@/spare/models/assetsWithdrawal';
import { brand } from '@/spare/models/brand';
import { buy } from '@/spare/models/buy';
import { categoryPage } from '@/spare/models/categoryPage';
import { checkin } from '@/spare/models/checkin';
import { checkinMicroblog } from '@/spare/models/checkinMicroblog';
import { checkinMicroblogComment } from '@/spare/models/checkinMicroblogComment';
import { coupon } from '@/spare/models/coupon';
import { customerService } from '@/spare/models/customerService';
import { distribution } from '@/spare/models/distribution';
import { distributor } from '@/spare/models/distributor';
import { gift } from '@/spare/models/gift';
import { goodsCategory } from '@/spare/models/goodsCategory';
import { goodsCollect } from '@/spare/models/goodsCollect';
import { goodsEvaluate } from '@/spare/models/goodsEvaluate';
import { goodsOverseas } from '@/spare/models/goodsOverseas';
import { location } from '@/spare/models/location';
import { memberCard } from '@/spare/models/memberCard';
import { microblogComment } from '@/spare/models/microblogComment';
import { modal } from '@/spare/models/modal';
import { order } from '@/spare/models/order';
import { orderVirtual } from '@/spare/models/orderVirtual';
import { page } from '@/spare/models/page';
import { payment } from '@/spare/models/payment';
import { pointsExchange } from '@/spare/models/pointsExchange';
import { pointsGoods } from '@/spare/models/pointsGoods';
import { pointsMall } from '@/spare/models/pointsMall';
import { promo } from '@/spare/models/promo';
import { promote } from '@/spare/models/promote';
import { refund } from '@/spare/models/refund';
import { salesMan } from '@/spare/models/salesMan';
import { seckill } from '@/spare/models/seckill';
import { shop } from '@/spare/models/shop';
import { supplier } from '@/spare/models/supplier';
import { upload } from '@/spare/models/upload';
import { version } from '@/spare/models/version';
import { wechat } from '@/spare/models/wechat';
import { withdrawal } from '@/spare/models/withdrawal';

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

/**
 * Inferred from the value, so each model keeps its exact state, payloads and effect names;
 * annotating `registry` as a record of `StoreModel` would widen them and the literal keys. If the
 * slice under `cart` had a state key `list`, for example, `ActionType` would include "cart/_list".
 * types.ts takes this with `import type`, which is erased in compiling, so it loads no model at
 * run time.
 */
export type Registry = typeof registry;
