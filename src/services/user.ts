import { API_SERVER } from '@/config/config';
import { Request } from '@/utils/request';
import { get, post } from '@/utils/service';

/** The stored sign-in record; the rest of it is the server's own. */
export interface UserToken {
  access_token: string;
  [field: string]: unknown;
}

export interface UserProfile {
  avatar: string | null;
  nickname?: string;
  phone?: string;
  /** 1 male, 0 female. */
  sex: number | null;
  /** Unix seconds. */
  birthday: number | null;
}

export interface UserSelf {
  /** Absent while nobody is signed in. */
  id?: number;
  user_id?: number;
  phone?: string;
  /** Its dialling code, digits only. */
  phone_country_code?: string;
  mobile_phone?: string;
  mobile?: string;
  nickname?: string;
  /** 8 marks a student. */
  type: number;
  /** Null while the studio has none of the member. */
  profile: UserProfile | null;
  assets: { points: number; protect_points: number; frozen_points: number; balance?: number | string };
  wechat_open?: { openid?: string } | null;
  /** 1 when a points password is set. */
  pay_password_state?: number;
  growth_value?: number;
}

/** The membership card that the member holds at present. */
export interface CurrentMemberCard {
  member_card_user_id: number;
  member_card_id?: number;
  id?: number;
  title: string | null;
  status?: string;
  /** 2 for a card with dates, else it holds for good. */
  valid_time_choice?: number;
  expire_start_time?: number;
  expire_end_time?: number;
  /** 1 all courses, 2 by category, else by course. */
  lesson_select_mode?: number;
  discount_rate?: string;
  free_freight_choice?: number;
}

export interface AssetsInfo {
  balance: number | string;
  frozen_balance: number | string;
  unsettlement_amount?: number | string;
  points: number;
  /** Points still being settled. */
  present_points?: number;
  coupon_num: number;
  goods_collect_num: number;
  member_card: CurrentMemberCard | null;
  level?: { title?: string };
  next_level?: { growth_value: number } | null;
  commission?: number;
  day_growth_value?: number;
  /** Minutes of study. */
  all_duration?: number;
  week_duration?: number;
}

export interface PhoneArea {
  name: string;
  /** Letters, as "CN". */
  area: string;
  /** Dialling code. */
  code: string;
}

export interface LoginRequest {
  type: 'phone_password';
  username: string;
  password: string;
  phone_country_code: string;
}

export interface RegisterRequest {
  type: string;
  username: string;
  password: string;
  code: string;
  invitation_code?: string;
  phone_country_code: string;
}

export interface FindPasswordRequest {
  type: string;
  username: string;
  code: string;
  phone: string;
  password: string;
  re_password: string;
  verify_code: string;
  phone_country_code: string;
}

export interface BindPhoneRequest {
  /** The letters of the phone area, not its dialling code. */
  area: string;
  phone: string;
  verify_code: string;
  password: string;
}

export interface PayPasswordRequest {
  verify_code: string;
  pay_password: string;
  phone?: string;
}

export interface ProfileEditRequest {
  avatar?: string | null;
  nickname?: string;
  sex?: number;
  birthday?: number | string | null;
}

/** The profile that WeChat gives of its user. */
export interface WechatProfile {
  openid: string;
  [field: string]: unknown;
}

interface WechatLoginRequest {
  login_type: 'wechat_app';
  wechat_openid: string;
}

interface WechatRegisterRequest {
  register_type: 'wechat_app';
  wechat_openid: string;
  wechat: WechatProfile;
}

export const userService = {
  login: post<LoginRequest | WechatLoginRequest, UserToken>('/server/user/login'),
  register: post<(RegisterRequest & { register_type: 'password' }) | WechatRegisterRequest>(
    '/server/user/register',
  ),
  logout: post<object>('/server/user/logout'),
  destroy: post<object>('/server/user/destroy'),
  self: get<object, UserSelf>('/server/user/self'),
  token: get('/server/user/token'),
  editPassword: post<{ oldpassword: string; password: string }>('/server/user/editPassword'),
  editPasswordByFind: post<FindPasswordRequest>('/server/user/editPasswordByFind'),
  verifyCode: get('/server/user/verifyCode'),
  editProfile: post<ProfileEditRequest>('/server/user/editProfile'),
  bindPhone: post<BindPhoneRequest>('/server/user/bindPhone'),
  bindWechat: post<{ wechat_openid: string; wechat: WechatProfile }>('/server/user/bindWechat'),
  unbindWechat: post('/server/user/unbindWechat'),
  unbindPhone: post('/server/user/unbindPhone'),
  evaluatedList: get('/server/user/evaluatedList'),
  area: get<object, PhoneArea[]>('/server/user/area'),
  assetsInfo: get<object, AssetsInfo>('/server/user/assetsInfo'),
  setPayPassword: post<PayPasswordRequest>('/server/user/setPayPassword'),
  editPayPassword: post<PayPasswordRequest & { old_pay_password: string }>('/server/user/editPayPassword'),
  editPayPasswordByForget: post<PayPasswordRequest>('/server/user/editPayPasswordByForget'),
  info: get('/server/user/info'),
  update: post('/server/user/update'),
  changePassword: post('/server/user/changePassword'),
  uploadAvatar: (data: object = {}) =>
    Request.fetch({
      url: `${API_SERVER}/server/user/uploadAvatar`,
      method: 'POST',
      data,
      headers: { 'Content-Type': 'multipart/form-data' },
    }),
};
