import { AppMiniGhId, wechatFallbackPage } from '@/config/wechat';
import { systemAlert } from '@/platform/systemAlert';
import { wechat } from '@/platform/wechat';
import type { WechatMessage, WechatReply } from '@/platform/wechat.types';
import { toasts } from './toasts';

/** The mini-program card that is sent into a chat. */
export interface MiniProgramShare {
  path: string;
  title: string;
  description: string;
  /** Addresses of the large picture and the thumbnail. */
  hdImageData: string;
  thumbImage: string;
}

/** This member's cards open the mini-program's test build. */
const TESTER = 23;

const memberId = () => global.appStore?.getState().user.self.id ?? 0;

function withInviter(path: string): string {
  const id = memberId();
  if (!path || !(id > 0)) return path;
  return `${path}${path.includes('?') ? '&' : '?'}inviter_user_id=${id}`;
}

/** Whether WeChat is there; the member is told when it is not. */
export async function requireWechat(): Promise<boolean> {
  const installed = await wechat.isWXAppInstalled().catch(() => false);
  if (!installed) systemAlert('请先安装微信');
  return installed;
}

/** Starts something in WeChat, which then tells the member itself how it went. */
async function start(run: () => Promise<WechatReply>): Promise<void> {
  if (await requireWechat()) await run().catch(() => undefined);
}

export const WechatClass = {
  launchMini({ path }: { path: string }): void {
    void start(() =>
      wechat.launchMini({ userName: AppMiniGhId, miniProgramType: 0, path: withInviter(path) }),
    );
  },

  shareToSession: (message: WechatMessage): void => void start(() => wechat.shareToSession(message)),

  shareToTimeline: (message: WechatMessage): void => void start(() => wechat.shareToTimeline(message)),

  shareMiniToSession({ path, title, description, hdImageData, thumbImage }: MiniProgramShare): void {
    void start(() =>
      wechat.shareToSession({
        type: 'mini',
        userName: AppMiniGhId,
        miniProgramType: Number(memberId()) === TESTER ? 1 : 0,
        path: withInviter(path),
        title,
        description,
        hdImageData,
        thumbImage,
        withShareTicket: false,
        webpageUrl: wechatFallbackPage,
      }),
    );
  },
};

export interface WechatShareRequest {
  type: string;
  params: WechatMessage;
}

const SHARES = {
  timeline: 'shareToTimeline',
  session: 'shareToSession',
  favorite: 'shareToFavorite',
} as const;

const isShare = (type: string): type is keyof typeof SHARES => Object.hasOwn(SHARES, type);

/** Shares a message and says how it went. */
export async function wechatShare({ type, params }: WechatShareRequest): Promise<void> {
  if (!(await requireWechat())) return;
  if (!isShare(type)) return toasts.fail('分享类型异常');
  const done = await wechat[SHARES[type]](params).then(
    reply => Number(reply.errCode) === 0,
    () => false,
  );
  if (done) toasts.success('分享成功');
  else toasts.fail('分享失败');
}
