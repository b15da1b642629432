import axios from 'axios';
import { AppID, AppSecret, wechatApi } from '@/config/wechat';
import { randomId } from '@/platform/random';
import { wechat } from '@/platform/wechat';
import type { WechatProfile } from '@/services/user';
import { answerOf } from './answerOf';
import { toasts } from './toasts';
import { requireWechat } from './wechat';

interface TokenData {
  access_token: string;
  openid: string;
  errcode?: number;
  [field: string]: unknown;
}

export interface WechatAuthResult {
  /** Its `openid` pays by WeChat. */
  tokenData: TokenData;
  userData: WechatProfile;
}

const FAILED = '授权失败';
const CODE_REJECTED = 40029;

/** Asks WeChat's server. The address holds the app's secret, so no error that names it leaves this function. */
async function ask<Reply>(path: string, params: Record<string, string>): Promise<Reply> {
  const pairs = Object.entries(params).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  try {
    const reply = await axios.get<Reply>(`${wechatApi}${path}?${pairs.join('&')}`, { timeout: 10000 });
    return reply.data;
  } catch {
    throw new Error(FAILED);
  }
}

async function readProfile(code: string): Promise<WechatAuthResult> {
  const tokenData = await ask<TokenData>('/sns/oauth2/access_token', {
    appid: AppID,
    code,
    grant_type: 'authorization_code',
    secret: AppSecret,
  });
  if (tokenData.errcode === CODE_REJECTED) throw new Error('获取用户access_token异常');
  const { access_token = '', openid = '' } = tokenData;
  const userData = await ask<WechatProfile & { errcode?: number }>('/sns/userinfo', {
    access_token,
    appid: AppID,
    lang: 'zh_CN',
    openid,
  });
  if (userData.errcode || !userData.openid) throw new Error(FAILED);
  return { tokenData, userData };
}

function refuse(message: string): never {
  toasts.fail(message);
  throw new Error(message);
}

/** Asks the member to let the app know their WeChat account. Fails when they decline, and says why when it can't. */
export async function sendWechatAuthRequest(): Promise<WechatAuthResult> {
  if (!(await requireWechat())) throw new Error(FAILED);
  const state = randomId();
  const reply = await answerOf(wechat.sendAuthRequest('snsapi_userinfo', state)).catch(() => refuse(FAILED));
  if (reply?.errCode !== 0) throw new Error(FAILED);
  if (reply.state !== state) refuse(FAILED);
  return readProfile(reply.code).catch((error: Error) => refuse(error.message));
}
