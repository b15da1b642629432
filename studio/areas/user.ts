import { accounts } from '../data/accounts.ts';
import { heldCards } from '../data/cards.ts';
import { now } from '../data/clock.ts';
import { lessons } from '../data/lessons.ts';
import { LEVEL_RULES, levelsOf } from '../data/levels.ts';
import { PHONE_AREAS, readPhone } from '../data/phoneAreas.ts';
import { favourites } from '../data/shop/collections.ts';
import { coupons } from '../data/shop/coupons.ts';
import { smsCodes } from '../data/smsCodes.ts';
import { wallets } from '../data/wallets.ts';
import { type Area, type Call, type Member, Refusal, SAMPLE_MEMBER, text } from '../studio.ts';

const WECHAT_WITHOUT_ACCOUNT = 10014;

function readPassword(value: unknown): string {
  const password = text(value);
  if (password.length < 6) throw new Refusal(1, '密码至少6位');
  return password;
}

function readPayPassword(value: unknown): string {
  const password = text(value);
  if (!/^\d{6}$/.test(password)) throw new Refusal(1, '积分密码为6位数字');
  return password;
}

const user: Area = studio => {
  const account = studio.use(accounts);
  const wallet = studio.use(wallets);
  const codes = studio.use(smsCodes);

  const byWechat = (openid: string) =>
    studio.members.find(one => openid && account(one).wechat?.openid === openid);

  const signIn = (member: Member) => ({
    access_token: studio.signIn(member),
    user_id: member.id,
    create_time: now(),
  });

  function login({ data }: Call) {
    if (data.login_type === 'wechat_app') {
      const member = byWechat(text(data.wechat_openid));
      if (!member) throw new Refusal(WECHAT_WITHOUT_ACCOUNT, '该微信尚未注册');
      return signIn(member);
    }
    const member = studio.findMember(
      readPhone(data.username, data.phone_country_code),
      text(data.phone_country_code),
    );
    if (!member) throw new Refusal(1, '该手机号未注册');
    if (member.password !== text(data.password)) throw new Refusal(1, '密码错误，请重新输入');
    return signIn(member);
  }

  function register({ data }: Call) {
    if (data.register_type === 'wechat_app') {
      const wechat = { ...(data.wechat as object), openid: text(data.wechat_openid) };
      if (!wechat.openid || byWechat(wechat.openid)) throw new Refusal(1, '该微信已注册');
      const nickname = 'nickname' in wechat ? text(wechat.nickname) : '微信用户';
      const member = studio.addMember({ phone: '', password: '', countryCode: '', nickname, avatar: null });
      account(member).wechat = wechat;
      return { user_id: member.id };
    }
    const countryCode = text(data.phone_country_code);
    const phone = readPhone(data.username, countryCode);
    const password = readPassword(data.password);
    if (studio.findMember(phone, countryCode)) throw new Refusal(1, '该手机号已注册，请直接登录');
    codes.use(phone, 'register', data.code);
    const nickname = `舞者${phone.slice(-4)}`;
    return { user_id: studio.addMember({ phone, password, countryCode, nickname, avatar: null }).id };
  }

  function self({ member }: Call) {
    const one = member();
    const { sex, birthday, wechat, payPassword, growth, joined } = account(one);
    const { points, presentPoints, balance } = wallet(one);
    return {
      id: one.id,
      phone: one.phone,
      phone_country_code: one.countryCode,
      type: 0,
      create_time: joined,
      profile: { avatar: one.avatar, nickname: one.nickname, phone: one.phone, sex, birthday },
      assets: { points, protect_points: presentPoints, frozen_points: 0, balance: balance.toFixed(2) },
      wechat_open: wechat,
      pay_password_state: payPassword ? 1 : 0,
      growth_value: growth,
    };
  }

  function assetsInfo({ member }: Call) {
    const one = member();
    const { balance, points, presentPoints } = wallet(one);
    const cards = studio.use(heldCards);
    const held = cards.current(one);
    const vouchers = studio.use(coupons);
    const week_duration = Math.floor((studio.use(lessons).watched.get(one.id) ?? 0) / 60);
    return {
      balance: balance.toFixed(2),
      frozen_balance: '0.00',
      unsettlement_amount: '0.00',
      points,
      present_points: presentPoints,
      coupon_num: vouchers.of(one).filter(vouchers.isValid).length,
      goods_collect_num: studio.use(favourites).of(one).length,
      ...levelsOf(account(one).growth),
      commission: 320,
      day_growth_value: 15,
      all_duration: week_duration + (one.id === SAMPLE_MEMBER.id ? 1715 : 0),
      week_duration,
      member_card: held ? cards.record(held) : null,
    };
  }

  function editProfile({ data, member }: Call) {
    const one = member();
    const own = account(one);
    if (data.nickname !== undefined) one.nickname = text(data.nickname).slice(0, 20);
    if (data.avatar !== undefined) one.avatar = text(data.avatar);
    if (data.sex !== undefined) own.sex = Number(data.sex);
    if (data.birthday !== undefined) own.birthday = Number(data.birthday);
  }

  function editPasswordByFind({ data }: Call) {
    const countryCode = text(data.phone_country_code);
    const phone = readPhone(data.phone, countryCode);
    const member = studio.findMember(phone, countryCode);
    if (!member) throw new Refusal(1, '该手机号未注册');
    const password = readPassword(data.password);
    if (password !== text(data.re_password)) throw new Refusal(1, '两次输入的密码不一致');
    codes.use(phone, 'find_password', data.verify_code);
    member.password = password;
  }

  function bindPhone({ data, member }: Call) {
    const one = member();
    const countryCode = PHONE_AREAS.find(({ area }) => area === data.area)?.code ?? '';
    const phone = readPhone(data.phone, countryCode);
    const owner = studio.findMember(phone, countryCode);
    if (owner && owner !== one) throw new Refusal(1, '该手机号已绑定其他账号');
    const password = readPassword(data.password);
    codes.use(phone, 'bind_phone', data.verify_code);
    Object.assign(one, { phone, countryCode, password });
  }

  const payPassword =
    (behavior: string) =>
    ({ data, member }: Call) => {
      const one = member();
      const own = account(one);
      const password = readPayPassword(data.pay_password);
      if (behavior === 'edit_pay_password' && own.payPassword !== text(data.old_pay_password)) {
        throw new Refusal(1, '原积分密码错误');
      }
      codes.use(one.phone, behavior, data.verify_code);
      own.payPassword = password;
    };

  return {
    'GET /server/user/area': () => PHONE_AREAS,
    'POST /server/user/login': login,
    'POST /server/user/register': register,
    'POST /server/user/logout': ({ headers }) => void studio.signIns.delete(text(headers['access-token'])),
    'POST /server/user/destroy': ({ member }) => studio.removeMember(member()),
    'GET /server/user/self': self,
    'GET /server/user/assetsInfo': assetsInfo,
    'POST /server/user/editProfile': editProfile,
    'POST /server/user/editPassword': ({ data, member }) => {
      const one = member();
      if (one.password !== text(data.oldpassword)) throw new Refusal(1, '旧密码不正确');
      one.password = readPassword(data.password);
    },
    'POST /server/user/editPasswordByFind': editPasswordByFind,
    'POST /server/user/bindPhone': bindPhone,
    'POST /server/user/unbindPhone': ({ member }) => {
      const one = member();
      if (!account(one).wechat) throw new Refusal(1, '无法解绑，未绑定微信');
      Object.assign(one, { phone: '', countryCode: '', password: '' });
    },
    'POST /server/user/bindWechat': ({ data, member }) => {
      const openid = text(data.wechat_openid);
      const owner = byWechat(openid);
      if (!openid || (owner && owner !== member())) throw new Refusal(1, '该微信已绑定其他账号');
      account(member()).wechat = { ...(data.wechat as object), openid };
    },
    'POST /server/user/unbindWechat': ({ member }) => {
      if (!member().phone) throw new Refusal(1, '请先绑定手机');
      account(member()).wechat = null;
    },
    'POST /server/user/setPayPassword': payPassword('set_pay_password'),
    'POST /server/user/editPayPassword': payPassword('edit_pay_password'),
    'POST /server/user/editPayPasswordByForget': payPassword('find_pay_password'),
    'GET /server/userLevelRule/list': () => ({ list: LEVEL_RULES }),
  };
};

export default user;
