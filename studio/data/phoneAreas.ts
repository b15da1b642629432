/*
 * Lists the countries offered for a phone number and checks a number that was sent, by its length
 * and digits only.
 */
import { Refusal, text } from '../studio.ts';

/**
 * `code` is not unique, as the United States and Canada both have 1; `area` tells them apart.
 */
export const PHONE_AREAS = [
  { name: '中国大陆', area: 'CN', code: '86' },
  { name: '中国香港', area: 'HK', code: '852' },
  { name: '中国澳门', area: 'MO', code: '853' },
  { name: '中国台湾', area: 'TW', code: '886' },
  { name: '马来西亚', area: 'MY', code: '60' },
  { name: '新加坡', area: 'SG', code: '65' },
  { name: '日本', area: 'JP', code: '81' },
  { name: '韩国', area: 'KR', code: '82' },
  { name: '泰国', area: 'TH', code: '66' },
  { name: '澳大利亚', area: 'AU', code: '61' },
  { name: '英国', area: 'GB', code: '44' },
  { name: '法国', area: 'FR', code: '33' },
  { name: '美国', area: 'US', code: '1' },
  { name: '加拿大', area: 'CA', code: '1' },
];

/** The phone number as sent, if it can be one of that country. */
export function readPhone(value: unknown, countryCode: unknown): string {
  const phone = text(value);
  if (!phone) throw new Refusal(1, '请输入手机号');
  // Mainland numbers are 1 and ten more digits; any other code, even one not listed above, takes 6
  // to 12 digits. Spaces, dashes or a leading plus are refused.
  const form = text(countryCode) === '86' ? /^1\d{10}$/ : /^\d{6,12}$/;
  if (!form.test(phone)) throw new Refusal(1, '手机号格式不正确');
  return phone;
}
