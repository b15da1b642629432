import { page } from '../page.ts';

const AGREE = '同意';

/** A dialog of the browser takes the place of another app. */
function askInPlaceOf(app: string, what: string): 'agreed' | 'refused' | 'cancelled' {
  const answer = page.prompt(`${app}：${what}`, AGREE);
  if (answer === null) return 'cancelled';
  return answer === AGREE ? 'agreed' : 'refused';
}

const STATUS = { agreed: '9000', refused: '4000', cancelled: '6001' };

export const alipay = {
  async pay(content: string) {
    const resultStatus = STATUS[askInPlaceOf('支付宝', '确认支付')];
    return { resultStatus, memo: '', result: resultStatus === STATUS.agreed ? content : '' };
  },
};

const CODES = { agreed: 0, refused: -4, cancelled: -2 };

const ask = async (what: string) => ({ errCode: CODES[askInPlaceOf('微信', what)] });

async function tell(operation: string, data: object = {}): Promise<{ code?: string }> {
  const headers = { 'Content-Type': 'application/json' };
  const reply = await page.fetch(`/v3/wechat/${operation}`, {
    method: 'POST',
    headers,
    body: JSON.stringify(data),
  });
  const { code, result } = await reply.json();
  if (code !== 0) throw new Error(`WeChat's ${operation} failed`);
  return result;
}

interface Shared {
  title?: string;
}

export const wechat = {
  isWXAppInstalled: async () => true,
  launchMini: ({ path }: { path: string }) => ask(`打开小程序 ${path}`),
  shareToSession: ({ title = '' }: Shared) => ask(`发送给朋友 ${title}`),
  shareToTimeline: ({ title = '' }: Shared) => ask(`分享到朋友圈 ${title}`),
  shareToFavorite: ({ title = '' }: Shared) => ask(`收藏 ${title}`),
  async sendAuthRequest(_scope: string, state: string) {
    const { errCode } = await ask('允许登录');
    const { code = '' } = errCode === 0 ? await tell('authorise') : {};
    return { errCode, code, state };
  },
  async pay(payment: object) {
    const reply = await ask('确认支付');
    if (reply.errCode === 0) await tell('pay', payment);
    return reply;
  },
};
