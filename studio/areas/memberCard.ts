/*
 * Sells membership cards and shows members the ones they hold. Card kinds come from a fixed list,
 * held cards from a store. Buying opens a payment first, and the card is granted in the payment's
 * callback, which also links the two records. The list and myCard endpoints answer under a
 * lowercase path as well.
 */
import { CARDS, type Card, heldCards, opens } from '../data/cards.ts';
import { now } from '../data/clock.ts';
import { lessons } from '../data/lessons.ts';
import { payments } from '../data/payments.ts';
import { type Area, type Call, paged, Refusal } from '../studio.ts';

function findCard(id: unknown): Card {
  const card = CARDS.find(one => one.id === Number(id));
  if (!card) throw new Refusal(1, '会员卡不存在或已下架');
  return card;
}

const memberCard: Area = studio => {
  const cards = studio.use(heldCards);

  const lessonsOf = (card: Card) => studio.use(lessons).list.filter(one => opens(card, one));

  // Takes the id from member_card_user_id, or from id when that is missing. It searches only the
  // caller's own cards, so the id of another member's card is refused.
  const ownCard = ({ data, member }: Call) => {
    const id = Number(data.member_card_user_id ?? data.id);
    const found = cards.of(member()).find(one => one.member_card_user_id === id);
    if (!found) throw new Refusal(1, '未找到您的会员卡');
    return found;
  };

  const buy = ({ member }: Call, card: Card) => {
    const buyer = member();
    // The callback reads payment, which has no value until open has returned. It must therefore
    // run later, never from within open, or it would throw.
    const payment = studio.use(payments).open('member_card_buy', buyer, Number(card.price), () => {
      const { pay_sn, amount } = payment;
      const held = cards.grant(buyer, card, {
        pay_sn,
        payment_code: 'alipay',
        pay_amount: amount.toFixed(2),
        create_time: now(),
      });
      // Records on the payment which held card it produced, since that id does not exist before
      // the grant.
      payment.member_card_user_id = held.member_card_user_id;
    });
    return { pay_sn: payment.pay_sn, pay_amount: card.price, member_card_id: card.id };
  };

  // The spread order counts: order fields override the card record, and the id set last is that of
  // the held card, whatever id the earlier parts carry.
  const orders = ({ data, member }: Call) =>
    paged(
      cards.of(member()).map(one => ({ ...cards.record(one), ...one.order, id: one.member_card_user_id })),
      data,
    );

  const myCard = ({ data, visitor }: Call) => {
    const member = visitor();
    const own = member ? cards.of(member) : [];
    const id = Number(data.member_card_id ?? 0);
    // With a card id, the first held card of that kind is returned, active or not. Without one, or
    // with 0, it is the first active card. No member or no match gives null.
    const found = id ? own.find(one => one.card.id === id) : own.find(cards.active);
    return found ? cards.record(found) : null;
  };

  return {
    'GET /server/memberCard/list': ({ data }) => paged(CARDS, data),
    'GET /server/memberCard/info': ({ data }) => findCard(data.id),
    'GET /server/memberCard/courseList': ({ data }) => paged(lessonsOf(findCard(data.id)), data),
    'GET /server/memberCard/myCards': ({ data, member }) => paged(cards.of(member()).map(cards.record), data),
    'GET /server/memberCard/myCard': myCard,
    'GET /server/memberCard/userCardInfo': call => {
      const own = ownCard(call);
      return { ...cards.record(own), order: own.order };
    },
    'POST /server/memberCard/create': call => buy(call, findCard(call.data.member_card_id)),
    'POST /server/memberCard/orderList': orders,

    'GET /server/membercard/list': ({ data }) => paged(CARDS, data),
    'GET /server/membercard/myCard': myCard,
  };
};

export default memberCard;
