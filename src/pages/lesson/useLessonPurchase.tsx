/*
 * Decides whether a lesson can be sold and takes the member through the payment. `buy` either pays
 * by Alipay at once or opens the password pad, whose digits then start `pay`. Both ways finish in
 * `end`, which tells the outcome and, after a success, refreshes purchases, assets and the lesson
 * together. The screen must draw `password`, or the way by coins stops at `buy`.
 */
import { type ReactElement, useRef, useState } from 'react';
import { askFirst } from '@/components/askFirst';
import { useAppNavigation } from '@/components/navigation';
import type { ClearHandle } from '@/components/passwordModal/Keyboard';
import { PasswordModal } from '@/components/passwordModal/PasswordModal';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite } from '@/components/useWrite';
import { purchasedKey } from '@/models/virtualOrder';
import { type Payment, replyOf } from '@/pages/pay/shared/payments';
import { type LessonRecord, priceOf } from '@/services/lesson';
import { virtualOrderService } from '@/services/virtualOrder';
import { useDispatch, useStore } from '@/store/hooks';
import { isUnsure, mapResult, reasonOf, succeeded } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
import { toasts } from '@/utils/toasts';
import { PAID_BY_ALIPAY } from './LessonAmount';
import { isForSale, relationOf } from './lessonView';
import { ContentPurchase } from './shared/ContentPurchase';

export interface LessonPurchase {
  forSale: boolean;
  buying: boolean;
  buy: () => void;
  /** To be drawn by the screen: it asks for the password. */
  password: ReactElement | false;
}

/** Sells a lesson: by Alipay on Android, for coins elsewhere. `onBought` reads it anew. */
export function useLessonPurchase(
  lesson: LessonRecord | undefined,
  onBought: () => Promise<unknown>,
): LessonPurchase {
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const ensureLogin = useEnsureLogin();
  // Any value but 1, also one that isn't loaded yet, counts as no password and leads to the screen
  // that sets one.
  const hasPassword = useStore(state => state.user.self.pay_password_state === 1);
  const purchased = useStore(state => state.virtualOrder.purchased);
  const forSale = lesson !== undefined && isForSale(lesson, purchased);
  const [asking, setAsking] = useState(false);
  // Kept in state so that every render uses the same `once`; React calls `changeOnce` only for the
  // first.
  const [once] = useState(changeOnce);
  const pad = useRef<ClearHandle>(null);

  // Takes the outcome of either way of paying. An unpaid one without a reason ends silently, and
  // the pad stays open for another try.
  async function end(payment: Payment) {
    if (!payment.paid) return payment.reason && toasts.notDone(replyOf(payment));
    setAsking(false);
    toasts.success('购买成功');
    await Promise.all([
      dispatch({ type: 'virtualOrder/purchased' }),
      dispatch({ type: 'user/assetsInfo' }),
      onBought(),
    ]);
  }

  // For coins this only opens the pad, so `buying` is over before a password is typed; the
  // exchange itself runs in `pay`.
  const [buy, buying] = useWrite(async () => {
    if (!lesson || !ensureLogin()) return;
    if (PAID_BY_ALIPAY) return end(await ContentPurchase.buy(relationOf(lesson)));
    if (hasPassword) return setAsking(true);
    askFirst('请先设置积分密码', () => navigation.navigate('user/setPayPassword'), { label: '去设置' });
  });

  const [pay] = useWrite(async (pay_password: string) => {
    if (!lesson || !ensureLogin()) return;
    toasts.busy('正在兑换');
    const relation = relationOf(lesson);
    // The second function tells from the list of purchases whether the lesson is already the
    // member's. It compares by `purchasedKey`, and a missing list counts as empty.
    const reply = await once(
      () => virtualOrderService.create({ ...relation, pay_password }),
      async () =>
        mapResult(await virtualOrderService.purchased(), ({ list }) =>
          (list ?? []).some(one => purchasedKey(one) === purchasedKey(relation)),
        ),
    );
    const paid = succeeded(reply);
    // Empties the digits so that the password can be typed anew. The pad may be gone by now, as it
    // is drawn only while the lesson is for sale.
    if (!paid) pad.current?.clear();
    await end({ paid, reason: reasonOf(reply), unsure: isUnsure(reply) });
  });

  // `forSale` is true only with a lesson, which is why `lesson.title` needs no check here.
  const password = forSale && (
    <PasswordModal
      ref={pad}
      visible={asking}
      name={lesson.title}
      price={priceOf(lesson)}
      onClose={() => setAsking(false)}
      onPasswordFilled={digits => void pay(digits)}
    />
  );
  return { forSale, buying, buy: () => void buy(), password };
}
