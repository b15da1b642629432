import { getPhoneCountryCode } from '@/components/phoneArea/phoneArea';
import type { PhoneArea } from '@/services/user';
import type { VerifyCodeRequest } from '@/services/verifyCode';

/** Asks for a code by text message to a phone of the chosen area. */
export const codeRequest = (
  behavior: VerifyCodeRequest['behavior'],
  receiver: string,
  areas: PhoneArea[],
  area: string,
): VerifyCodeRequest => ({
  channel_type: 'sms',
  behavior,
  receiver,
  phone_country_code: getPhoneCountryCode(areas, area),
});
