/** The WeChat user of the phone, whom the app comes to know through a code that is good for one use. */
export const wechatAccounts = () => {
  const codes = new Set<string>();
  const tokens = new Set<string>();
  const waiting = new Map<string, () => void>();
  const profile = {
    openid: 'sample-wechat',
    nickname: '微信里的小舞',
    headimgurl: '/media/picture/avatar-wechat-200x200.png',
  };

  function issue(kept: Set<string>) {
    const text = crypto.randomUUID();
    kept.add(text);
    return text;
  }

  return {
    authorise: () => ({ code: issue(codes) }),
    token: (code: string) =>
      codes.delete(code)
        ? { access_token: issue(tokens), expires_in: 7200, openid: profile.openid }
        : { errcode: 40029, errmsg: 'invalid code' },
    profile: (token: string) =>
      tokens.has(token) ? profile : { errcode: 40001, errmsg: 'invalid credential' },

    /** Keeps what follows once the WeChat user has confirmed this payment. */
    awaitPayment: (prepayId: string, onPaid: () => void) => void waiting.set(prepayId, onPaid),
    pay(prepayId: string): boolean {
      const onPaid = waiting.get(prepayId);
      waiting.delete(prepayId);
      onPaid?.();
      return onPaid !== undefined;
    },
  };
};
