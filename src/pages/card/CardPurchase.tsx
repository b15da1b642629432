/*
 * Draws the purchase bar of a card and carries a purchase through. Until the membership is known a
 * button stands in its place that reports the loading and can repeat it; a held card that is
 * enough takes the bar away. Otherwise a tap asks for login, then for confirmation, and only then
 * is the order made and paid by Alipay. A paid order leads to the page of the held card or,
 * without an id for it, reloads the membership.
 */
import { askFirst } from '@/components/askFirst';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation } from '@/components/navigation';
import { BuyBar } from '@/components/price/BuyBar';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import type { Load } from '@/components/useLoad';
import { useTime } from '@/components/useTime';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { buyByAlipay } from '@/pages/pay/shared/buyByAlipay';
import { replyOf } from '@/pages/pay/shared/payments';
import { type MemberCardRecord, memberCardService, type UserCardInfo } from '@/services/memberCard';
import { toasts } from '@/utils/toasts';
import { deriveCta, isAppStoreSubscription, validityOf } from './shared/cardView';
import { deriveValidity } from './shared/validity';
import type { Membership } from './useMembership';

/** A card that holds for good, or renews itself, is not sold again. */
const isEnough = (held: UserCardInfo) =>
  held.status === 'active' && (validityOf(held).kind === 'PERMANENT' || isAppStoreSubscription(held.order));

interface Props {
  card: MemberCardRecord;
  /**
   * Leaves out change so that a screen can pass a membership it has put together from another
   * load, as the page of a held card does.
   */
  membership: Omit<Load<Membership>, 'change'>;
}

/** Sells a card or renews it, once it is known what the member holds. */
export function CardPurchase({ card, membership }: Props) {
  const navigation = useAppNavigation();
  const ensureLogin = useEnsureLogin();
  const { value, failed, loading, reload } = membership;

  const own = value?.held;
  // With no card held there is nothing that could have run out, so this is true, and the status
  // 'none' tells deriveCta the rest.
  const isActive = useTime(now => !own || deriveValidity(validityOf(own), now).isActive);

  const [pay, paying] = useWrite(async () => {
    const { id } = card;
    const payment = await buyByAlipay('member_card_buy', id, () =>
      memberCardService.create({ member_card_id: id }),
    );
    // A payment that ended without a reason is passed over silently; with one, the member is told.
    if (!payment.paid) return payment.reason && toasts.notDone(replyOf(payment));
    toasts.success('开通成功');
    const { member_card_user_id } = payment;
    // The member may have moved to another screen while paying. Replacing now would act on a
    // screen that is no longer in front.
    if (!navigation.isFocused()) return;
    // Replaces instead of pushing, so going back doesn't lead to the sale of a card just bought.
    if (member_card_user_id) navigation.replace('card/myDetail', { id: member_card_user_id });
    else await reload();
  });

  // Selling waits for this value, since without it a card that may not be sold again could be
  // offered. After a failure the label invites a retry.
  if (!value) {
    const label = failed && !loading ? '重新获取会员信息' : '正在获取会员信息';
    return <MainButton label={label} busy={loading} onPress={() => void reload()} />;
  }
  const { held, other } = value;
  if (held && isEnough(held)) return null;

  const status = held?.status ?? 'none';
  const { primaryText } = deriveCta(status, isActive);
  const buy = () => {
    if (!ensureLogin()) return;
    // Names another card still in force, but not when this very card is active, as that is a plain
    // renewal.
    const note = other && status !== 'active' ? `您的「${other}」仍在生效中。` : '';
    askFirst(tx('{{action}}「{{card}}」', { action: tx(primaryText), card: card.title }), () => void pay(), {
      text: `${note}将用支付宝支付 ¥${card.price}`,
      label: '去支付',
    });
  };
  return (
    <BuyBar label={primaryText} busy={paying} onBuy={buy}>
      <GoodsPrice price={card.price} fontSize={26} fontColor={colors.gold} />
    </BuyBar>
  );
}
