import { accounts } from '../data/accounts.ts';
import { payments } from '../data/payments.ts';
import { purchases } from '../data/purchases.ts';
import { wallets } from '../data/wallets.ts';
import { type Area, type Member, paged, Refusal, text } from '../studio.ts';

const virtualOrder: Area = studio => {
  const bought = studio.use(purchases);

  function wanted(member: Member, data: Record<string, unknown>) {
    const content = bought.sold(data.relation_type, data.relation_id);
    if (bought.owns(member, data.relation_type, content.id)) throw new Refusal(1, '您已购买过该内容');
    return content;
  }

  return {
    'GET /server/virtualOrder/list': ({ data, member }) => {
      const kind = Number(data.relation_type ?? 0);
      return paged(
        bought.of(member()).filter(one => !kind || one.relation_type === kind),
        data,
      );
    },
    'POST /server/virtualOrder/purchased': ({ member }) => ({
      list: bought.of(member()).map(({ relation_type, relation_id }) => ({ relation_type, relation_id })),
    }),
    'POST /server/virtualOrder/create': ({ data, member }) => {
      const buyer = member();
      const { title, pay_amount } = wanted(buyer, data);
      const password = studio.use(accounts)(buyer).payPassword;
      if (!password) throw new Refusal(1, '请先设置积分密码');
      if (password !== text(data.pay_password)) throw new Refusal(1, '积分密码错误');
      studio.use(wallets)(buyer).addPoints(-Number(pay_amount), `购买「${title}」`);
      return { id: bought.add(buyer, data.relation_type, data.relation_id, 'points').id };
    },
    'POST /server/virtualOrder/alipayCreate': ({ data, member }) => {
      const buyer = member();
      const { pay_amount } = wanted(buyer, data);
      const { pay_sn, amount } = studio
        .use(payments)
        .open('virtual_order_buy', buyer, Number(pay_amount), () =>
          bought.add(buyer, data.relation_type, data.relation_id, 'alipay'),
        );
      return { pay_sn, pay_amount: amount.toFixed(2) };
    },
  };
};

export default virtualOrder;
