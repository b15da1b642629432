import { accounts } from '../data/accounts.ts';
import { readPhone } from '../data/phoneAreas.ts';
import { smsCodes } from '../data/smsCodes.ts';
import { type Area, type Call, Refusal, text } from '../studio.ts';

const verifyCode: Area = studio => {
  const account = studio.use(accounts);

  /** Who may ask for a code, by what it is for. */
  const rules: Record<string, (call: Call, phone: string, taken: boolean) => string | false> = {
    register: (_call, _phone, taken) => taken && '该手机号已注册，请直接登录',
    find_password: (_call, _phone, taken) => !taken && '该手机号未注册',
    bind_phone: (call, phone, taken) => call.member().phone !== phone && taken && '该手机号已绑定其他账号',
    set_pay_password: (call, phone) => call.member().phone !== phone && '请使用账号绑定的手机号',
    edit_pay_password: (call, phone) =>
      (call.member().phone !== phone && '请使用账号绑定的手机号') ||
      (!account(call.member()).payPassword && '您还没有设置积分密码'),
    find_pay_password: (call, phone) => call.member().phone !== phone && '请使用账号绑定的手机号',
  };

  return {
    'POST /server/verifyCode/add': call => {
      const { channel_type, behavior, receiver, phone_country_code } = call.data;
      const rule = rules[text(behavior)];
      if (channel_type !== 'sms' || !rule) throw new Refusal(400, '请求格式不正确');
      // The points password screens name "86" whatever the country of the member's own phone.
      const own = text(receiver) && call.visitor()?.phone === receiver;
      const phone = own ? text(receiver) : readPhone(receiver, phone_country_code);
      const refused = rule(call, phone, !!studio.findMember(phone, text(phone_country_code)));
      if (refused) throw new Refusal(1, refused);
      studio.use(smsCodes).send(phone, text(behavior));
    },
  };
};

export default verifyCode;
