import { wechatAccounts } from '../data/wechatAccounts.ts';
import { type Area, Envelope, Refusal, text } from '../studio.ts';

/** The studio's own WeChat settings, and WeChat itself: its open server and what its app does on a phone. */
const wechat: Area = studio => {
  const accounts = studio.use(wechatAccounts);
  return {
    'GET /sns/oauth2/access_token': ({ data }) => new Envelope(accounts.token(text(data.code))),
    'GET /sns/userinfo': ({ data }) => new Envelope(accounts.profile(text(data.access_token))),

    'POST /wechat/authorise': () => accounts.authorise(),
    'POST /wechat/pay': ({ data }) => {
      if (!accounts.pay(text(data.prepayId))) throw new Refusal(1, '支付单不存在');
      return {};
    },
  };
};

export default wechat;
