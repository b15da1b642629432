/*
 * Plays WeChat's part in a browser by asking in its place and turning the answer into an
 * `errCode`. Opening a mini-program and sharing end with that answer, while signing in and paying
 * also post to the sandbox once the answer is yes.
 */
import axios from 'axios';
import { askInPlaceOf, sandbox } from './sandbox.web';
import type { Wechat, WechatReply } from './wechat.types';

const CODES = { agreed: 0, refused: -4, cancelled: -2 };

const ask = async (what: string): Promise<WechatReply> => ({
  errCode: CODES[await askInPlaceOf('微信', what)],
});

/**
 * Rejects unless the sandbox answers with code 0, so callers get only the result of a success.
 */
async function tell(operation: string, data: object = {}): Promise<{ code?: string }> {
  const reply = await axios.post(`${sandbox}/wechat/${operation}`, data);
  if (reply.data.code !== 0) throw new Error(`WeChat's ${operation} failed`);
  return reply.data.result;
}

export const wechat: Wechat = {
  isWXAppInstalled: async () => Boolean(sandbox),
  launchMini: ({ path }) => ask(`打开小程序 ${path}`),
  shareToSession: ({ title = '' }) => ask(`发送给朋友 ${title}`),
  shareToTimeline: ({ title = '' }) => ask(`分享到朋友圈 ${title}`),
  shareToFavorite: ({ title = '' }) => ask(`收藏 ${title}`),
  async sendAuthRequest(_scope, state) {
    const { errCode } = await ask('允许登录');
    // Only consent fetches a code. A refusal still resolves, with `errCode` -4 and an empty
    // `code`, so callers have to look at `errCode` first.
    const { code = '' } = errCode === 0 ? await tell('authorise') : {};
    return { errCode, code, state };
  },
  async pay(payment) {
    const reply = await ask('确认支付');
    // The payment is posted before the reply is returned, so a failed post rejects even though the
    // answer was yes.
    if (reply.errCode === 0) await tell('pay', payment);
    return reply;
  },
};
