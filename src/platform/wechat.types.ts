export interface WechatReply {
  /** 0 once it is done; anything else when the member or WeChat declined. */
  errCode: number;
}

export interface WechatAuthReply extends WechatReply {
  code: string;
  /** The state that the request was sent with. */
  state: string;
}

export interface MiniProgramPage {
  /** The mini-program's own id. */
  userName: string;
  /** 0 its release, 1 its test build. */
  miniProgramType: number;
  path: string;
}

export type WechatMessage = { type: string } & Record<string, unknown>;

export interface WechatPayment {
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  package: string;
  sign: string;
}

/** What the app uses of WeChat. Every operation but the first rejects where WeChat can't be reached. */
export interface Wechat {
  isWXAppInstalled(): Promise<boolean>;
  launchMini(page: MiniProgramPage): Promise<WechatReply>;
  shareToSession(message: WechatMessage): Promise<WechatReply>;
  shareToTimeline(message: WechatMessage): Promise<WechatReply>;
  shareToFavorite(message: WechatMessage): Promise<WechatReply>;
  sendAuthRequest(scope: string, state: string): Promise<WechatAuthReply>;
  pay(payment: WechatPayment): Promise<WechatReply>;
}
