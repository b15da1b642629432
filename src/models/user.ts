import { tx } from '@/i18n/tx';
import { systemAlert } from '@/platform/systemAlert';
import {
  type AssetsInfo,
  type FindPasswordRequest,
  type LoginRequest,
  type PhoneArea,
  type RegisterRequest,
  type UserSelf,
  type UserToken,
  userService,
  type WechatProfile,
} from '@/services/user';
import { ask } from '@/store/ask';
import { emptyReply, type Held } from '@/store/held';
import { createModel, createSlice, forEveryone, plainEffects } from '@/store/model';
import { playback } from '@/store/playback';
import type { EffectAction, EffectOps } from '@/store/types';
import {
  type ApiResponse,
  agreed,
  CANCELLED,
  failure,
  isUnsure,
  mapResult,
  NO_REPLY,
  reasonOf,
  SIGN_IN_ENDED,
  succeeded,
  success,
  UNSURE,
} from '@/utils/apiResponse';
import { readStored } from '@/utils/changeStored';
import { forgetMember } from '@/utils/memberStorage';
import { changeOnce } from '@/utils/once';
import { storage } from '@/utils/storage';

const WECHAT_WITHOUT_ACCOUNT = 10014;
const SIGN_IN_FAILED = '登录失败，请稍后重试';

const nobody: UserSelf = {
  profile: { avatar: null, sex: null, birthday: null },
  assets: { points: 0, protect_points: 0, frozen_points: 0 },
  type: 0,
};

const noAssets: AssetsInfo = {
  balance: 0,
  frozen_balance: 0,
  points: 0,
  coupon_num: 0,
  goods_collect_num: 0,
  member_card: { member_card_user_id: 0, title: null },
};

const initial = {
  login: false,
  userToken: null as UserToken | null,
  register: {},
  logout: emptyReply() as Held<unknown> | undefined,
  token: emptyReply(),
  editPassword: emptyReply(),
  verifyCode: emptyReply(),
  self: nobody,
  editPasswordByFind: emptyReply(),
  editProfile: emptyReply(),
  bindPhone: emptyReply(),
  bindWechat: emptyReply(),
  unbindWechat: emptyReply(),
  unbindPhone: emptyReply(),
  evaluatedList: emptyReply(),
  isStudent: false,
  assetsInfo: noAssets,
  /** Undefined until the member's assets have been read. */
  hasMemberCard: undefined as boolean | undefined,
  isBindPhone: false,
  phoneAreaList: [] as PhoneArea[],
};

const slice = forEveryone(
  createSlice('user', initial, {
    _assetsInfo(state: typeof initial, assets: AssetsInfo) {
      const card = (assets.member_card?.member_card_user_id ?? 0) > 0 ? assets.member_card : null;
      // A new member's figures can come as null.
      const known = Object.fromEntries(Object.entries(assets).filter(([, value]) => value !== null));
      return {
        ...state,
        assetsInfo: { ...noAssets, ...known, member_card: card },
        hasMemberCard: card !== null,
      };
    },
  }),
  'phoneAreaList',
);

type Ops = EffectOps<typeof slice>;
type Action<Payload = undefined, Result = unknown> = EffectAction<Payload, ApiResponse<Result>>;

interface WechatSignIn {
  userData: WechatProfile;
  tokenData?: unknown;
  /** An account has just been made for this WeChat user: it is not made again. */
  registered?: boolean;
}

/** Whether the profile says so. */
const profileTells = async (stands: (self: UserSelf) => boolean) =>
  mapResult(await userService.self(), stands);

/** The usual effect, after which the profile is read again. It also tells whether the write `stands`. */
function writeBinding<Data>(
  service: (data: Data) => Promise<ApiResponse>,
  key: 'bindPhone' | 'unbindPhone' | 'bindWechat' | 'unbindWechat',
  stands: (self: UserSelf, data: Data) => boolean,
) {
  const send = changeOnce();
  return async ({ payload, callback }: Action<Data>, { put }: Ops): Promise<void> => {
    const data = payload as Data;
    const reply = await send<unknown>(
      () => service(data),
      () => profileTells(self => stands(self, data)),
    );
    put({ type: `_${key}`, payload: reply });
    put({ type: 'user/self' });
    callback?.(reply);
  };
}

/** Calls back once the profile tells that a points password is set, so that the screen beneath sees it. */
function writePayPassword<Data>(service: (data: Data) => Promise<ApiResponse>) {
  return async ({ payload, callback }: Action<Data>, { put, select }: EffectOps): Promise<void> => {
    const state = () => select(({ user }) => user.self.pay_password_state);
    const before = state();
    const reply = await service(payload as Data);
    await put.resolve({ type: 'user/self' }).catch(() => undefined);
    if (succeeded(reply) || (before === 0 && state() === 1)) return callback?.(success(null));
    if (reply.code === NO_REPLY) return callback?.(failure(UNSURE, '没有收到回复，新密码可能已经生效'));
    if (before === 0 || reply.code === SIGN_IN_ENDED) return callback?.(reply);
    // Nothing tells one password from another, and a request that the phone has repeated is refused once it counts.
    callback?.(failure(UNSURE, `${reasonOf(reply)}\n${tx('如果网络刚才中断过，新密码可能已经生效')}`));
  };
}

function putProfile(put: Ops['put'], profile: UserSelf): void {
  put({ type: '_self', payload: profile });
  put({ type: '_isBindPhone', payload: profile.phone?.length === 11 });
  put({ type: '_isStudent', payload: profile.type === 8 });
}

/** From here on the member is signed in. It is always known who they are. */
function enter(token: UserToken, profile: UserSelf, put: Ops['put']): void {
  put({ type: '_userToken', payload: token });
  putProfile(put, profile);
  put({ type: '_login', payload: true });
  put({ type: 'cart/putBack' });
}

/** The studio's answer to a sign-in, or why it could not be taken up. */
async function takeUp(reply: ApiResponse<UserToken> & { result: UserToken }, put: Ops['put']) {
  const taken = await ask(put.resolve, { type: 'user/userLoginSuccessAfter', payload: reply.result });
  return succeeded(taken) ? reply : failure(taken.code, taken.msg);
}

/** Every sign-out ends here. The phone's own failures stop none of the steps. */
async function leave({ changeMember }: Ops): Promise<boolean> {
  await playback.reset().catch(() => undefined);
  if (!changeMember()) return false;
  await storage.remove('token').catch(() => undefined);
  await storage.removeUserInfo().catch(() => undefined);
  return true;
}

const bindWechat = writeBinding(
  (wechat: WechatProfile) => userService.bindWechat({ wechat_openid: wechat.openid, wechat }),
  'bindWechat',
  (self, { openid }) => self.wechat_open?.openid === openid,
);

/** The sign-in with a phone number and the password that it has just been given. */
const signInOf = (account: Omit<LoginRequest, 'type'>): LoginRequest => {
  const { username, password, phone_country_code } = account;
  return { type: 'phone_password', username, password, phone_country_code };
};

const findingPassword = changeOnce();
const registering = changeOnce();

const PROFILE_TRIES = 3;
const PAUSE = 1000;

/** Whose a new sign-in is. An answer that gets lost is asked for again: without one the sign-in would be lost as well. */
async function askWhose({ access_token: token }: UserToken): Promise<ApiResponse<UserSelf>> {
  for (let tries = 1; ; tries++) {
    const reply = await userService.self({}, { token });
    if (succeeded(reply) && !reply.result) return failure(NO_REPLY, SIGN_IN_FAILED);
    if (reply.code !== NO_REPLY || tries === PROFILE_TRIES) return reply;
    await new Promise(done => setTimeout(done, PAUSE));
  }
}

/** Deletion always calls back with a code and a reason. */
export function normalizeAccountDestroyResponse(reply: unknown): ApiResponse {
  const { code, msg } = (reply ?? {}) as { code?: unknown; msg?: unknown };
  if (typeof code === 'number') return reply as ApiResponse;
  const told = typeof msg === 'string' && msg.trim() ? msg : '注销失败，请稍后重试';
  return { code: -1, result: [], msg: told };
}

const destroying = changeOnce();
/** The sign-in with which the account was to be deleted, until it is known what came of it. */
let leaving: string | undefined;
/** The sign-ins that members have ended themselves: that one of these is over proves no deletion. */
const signedOut = new Set<string | undefined>();
/** Holds the member who is deleting their account, as the app may end before the answer comes. */
const DELETING = 'deletingAccount';
async function endDeletion(): Promise<void> {
  leaving = undefined;
  await storage.remove(DELETING).catch(() => undefined);
}

/** The sign-in goes with the account, so it tells whether that is gone, if it was still good before. */
async function destroyOnce(member?: number, token?: string, payload?: object): Promise<ApiResponse> {
  if (!token || leaving !== token) {
    const known = await userService.self();
    if (!succeeded(known)) return known;
  }
  leaving = token;
  await storage.set(DELETING, member).catch(() => undefined);
  const reply = await destroying<unknown>(
    () => userService.destroy(payload, { token }),
    async () => {
      const known = await userService.self({}, { token });
      const gone = known.code === SIGN_IN_ENDED && !signedOut.has(token);
      return gone ? success(true) : mapResult(known, () => false);
    },
  );
  if (!succeeded(reply) && !isUnsure(reply)) await endDeletion();
  return reply;
}

/** The phone's key store can fail for a moment: the member is asked to sign in again only if it goes on. */
async function patiently<Result>(run: () => Promise<Result>): Promise<Result> {
  for (const pause of [100, 400]) {
    try {
      return await run();
    } catch {
      await new Promise(done => setTimeout(done, pause));
    }
  }
  return run();
}

/** What the phone keeps of a member goes with their account. */
async function forgetAccount(id?: number): Promise<void> {
  if (id) await forgetMember(id);
  await endDeletion();
}

/** A sign-in has ended by itself: with the account, if the member had asked to delete that and no answer came. */
async function forgetIfDeleted(): Promise<void> {
  const id = await readStored(DELETING).catch(() => null);
  if (typeof id === 'number') await forgetAccount(id);
}

export const user = createModel(slice, {
  ...plainEffects(userService, 'token', 'editPassword', 'verifyCode', 'editProfile', 'evaluatedList'),
  bindPhone: writeBinding(userService.bindPhone, 'bindPhone', (self, { phone }) => self.phone === phone),
  unbindWechat: writeBinding(userService.unbindWechat, 'unbindWechat', self => !self.wechat_open?.openid),
  unbindPhone: writeBinding(userService.unbindPhone, 'unbindPhone', self => !self.phone),
  setPayPassword: writePayPassword(userService.setPayPassword),
  editPayPassword: writePayPassword(userService.editPayPassword),
  editPayPasswordByForget: writePayPassword(userService.editPayPasswordByForget),

  async initUserinfoStorage({ callback }: EffectAction<undefined, string | null>, ops: Ops): Promise<void> {
    const text = await patiently(() => storage.get('token')).catch(() => null);
    const record = readRecord<UserToken>(text, 'access_token');
    if (record) {
      // Until the studio has answered, and without a network, the member is who they were.
      const profile = readRecord<UserSelf>(await storage.getUserInfo().catch(() => null), 'id');
      const whose = profile ? success(profile) : await askWhose(record);
      if (succeeded(whose)) {
        if (ops.changeMember()) enter(record, whose.result, ops.put);
        ops.put({ type: 'user/self' });
        ops.put({ type: 'virtualOrder/purchased' });
      } else if (whose.code === SIGN_IN_ENDED) {
        await storage.remove('token').catch(() => undefined);
        await forgetIfDeleted();
      }
    }
    callback?.(text);
  },

  async login({ payload, callback }: Action<LoginRequest, UserToken>, { put }: Ops): Promise<void> {
    const reply = await userService.login(payload);
    const taken = succeeded(reply) ? await takeUp(reply, put) : reply;
    callback?.(taken);
  },

  /** Signs the new member in as well, and calls back with what came of that. */
  async register({ payload, callback }: Action<RegisterRequest>, { put }: Ops): Promise<void> {
    let signedIn: ApiResponse<UserToken> | undefined;
    const signIn = async () => {
      signedIn = await ask(put.resolve, { type: 'user/login', payload: signInOf(payload) });
      return signedIn;
    };
    const reply = await registering<unknown>(
      () => userService.register({ ...payload, register_type: 'password' }),
      async () => agreed(await signIn()),
    );
    if (!succeeded(reply)) return callback?.(reply);
    const answer = signedIn && succeeded(signedIn) ? signedIn : await signIn();
    callback?.(answer);
  },

  /** The account lets in whoever has its password. */
  async editPasswordByFind({ payload, callback }: Action<FindPasswordRequest>, { put }: Ops): Promise<void> {
    const reply = await findingPassword<unknown>(
      () => userService.editPasswordByFind(payload),
      async () => agreed(await userService.login(signInOf(payload))),
    );
    put({ type: '_editPasswordByFind', payload: reply });
    callback?.(reply);
  },

  async wechatLogin({ payload, callback }: Action<WechatSignIn, UserToken>, { put }: Ops): Promise<void> {
    const reply = await userService.login({
      login_type: 'wechat_app',
      wechat_openid: payload.userData.openid,
    });
    if (reply.code === WECHAT_WITHOUT_ACCOUNT && !payload.registered) {
      put({ type: 'user/wechatRegister', payload });
    }
    const taken = succeeded(reply) ? await takeUp(reply, put) : reply;
    callback?.(taken);
  },

  async wechatRegister({ payload, callback }: Action<WechatSignIn>, { put }: Ops): Promise<void> {
    const { userData } = payload;
    const reply = await userService.register({
      register_type: 'wechat_app',
      wechat_openid: userData.openid,
      wechat: userData,
    });
    // A refusal can mean that the account was made all the same: the sign-in tells.
    put({ type: 'user/wechatLogin', payload: { ...payload, registered: true } });
    callback?.(reply);
  },

  /** Takes up a sign-in that the studio has accepted, and calls back with whether that was possible. */
  async userLoginSuccessAfter({ payload, callback }: Action<UserToken, UserSelf>, ops: Ops): Promise<void> {
    const reply = await askWhose(payload);
    if (!succeeded(reply)) return callback?.(reply);
    // Of two sign-ins on their way the first one counts: the phone must not keep the other.
    if (!ops.changeMember()) return callback?.(failure(CANCELLED, '请求已取消'));
    try {
      // An unreadable sign-in can be there still: it must not find another member's profile at the next start.
      await storage.removeUserInfo();
      await patiently(() => storage.set('token', payload));
    } catch (error) {
      systemAlert(error instanceof Error ? error.message : String(error));
      return callback?.(failure(NO_REPLY, SIGN_IN_FAILED));
    }
    await storage.setUserInfo(reply.result).catch(() => undefined);
    void endDeletion();
    enter(payload, reply.result, ops.put);
    await ops.put.resolve({ type: 'virtualOrder/purchased' }).catch(() => undefined);
    callback?.(reply);
  },

  async logout({ payload, callback }: Action<object | undefined>, ops: Ops): Promise<void> {
    const token = ops.select(({ user }) => user.userToken)?.access_token;
    signedOut.add(token);
    // The phone forgets first: the app may be closed before the studio has answered.
    await leave(ops);
    const response = await userService.logout(payload, { token });
    ops.put({ type: '_logout', payload: response });
    callback?.(response);
  },

  async invalidateSession(_action: EffectAction, { put }: Ops): Promise<void> {
    await put.resolve({ type: 'user/userLogoutSuccessAfter' });
    await forgetIfDeleted();
  },

  async userLogoutSuccessAfter({ response }: { response?: ApiResponse }, ops: Ops): Promise<void> {
    if (await leave(ops)) ops.put({ type: '_logout', payload: response });
  },

  async destroy({ payload, callback }: Action<object | undefined>, { put, select }: Ops): Promise<void> {
    const { userToken, self } = select(state => state.user);
    const reply = normalizeAccountDestroyResponse(
      await destroyOnce(self.id, userToken?.access_token, payload),
    );
    if (reply.code === 0) {
      await put.resolve({ type: 'user/invalidateSession' });
      await forgetAccount(self.id);
    }
    callback?.(reply);
  },

  async self({ callback }: EffectAction<undefined, UserSelf>, { put, select }: Ops): Promise<void> {
    const reply = await userService.self();
    if (!succeeded(reply) || !reply.result) return;
    const profile = reply.result;
    // The account still stands: should the sign-in end, it is for another reason than its deletion.
    void endDeletion();
    putProfile(put, profile);
    // The store does not take up an answer that comes after the sign-out.
    if (select(state => state.user.self) !== profile) return;
    await storage.setUserInfo(profile).catch(() => undefined);
    callback?.(profile);
  },

  bindWechat: (
    { userData, callback }: { userData: WechatProfile; callback?: (reply: ApiResponse) => void },
    ops: Ops,
  ) => bindWechat({ payload: userData, callback }, ops),

  async phoneAreaList({ callback }: Action<undefined, PhoneArea[]>, { put }: Ops): Promise<void> {
    const reply = await userService.area();
    if (succeeded(reply)) put({ type: '_phoneAreaList', payload: reply.result });
    callback?.(reply);
  },

  async assetsInfo({ callback }: Action<undefined, AssetsInfo>, { put }: Ops): Promise<void> {
    const reply = await userService.assetsInfo();
    if (succeeded(reply) && reply.result) put({ type: '_assetsInfo', payload: reply.result });
    callback?.(reply);
  },
});

function readRecord<Stored extends object>(text: string | null, field: keyof Stored): Stored | undefined {
  if (!text) return undefined;
  try {
    const record: unknown = JSON.parse(text);
    const held = typeof record === 'object' && record !== null && field in record;
    return held ? (record as Stored) : undefined;
  } catch {
    return undefined;
  }
}
