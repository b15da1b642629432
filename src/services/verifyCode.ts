import { post } from '@/utils/service';

export interface VerifyCodeRequest {
  channel_type: 'sms';
  /** What the code is for. */
  behavior:
    | 'register'
    | 'find_password'
    | 'bind_phone'
    | 'set_pay_password'
    | 'edit_pay_password'
    | 'find_pay_password';
  /** The phone number that gets the message. */
  receiver: string;
  /** Dialling code, digits only. */
  phone_country_code: string;
}

export const verifyCodeService = {
  /** Has a code sent. */
  add: post<VerifyCodeRequest>('/server/verifyCode/add'),
  verify: post('/server/verifyCode/verify'),
};
