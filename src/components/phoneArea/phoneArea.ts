import type { PhoneArea } from '@/services/user';

export interface PhoneAreaOption {
  label: string;
  value: string;
  code?: string;
}

export const DEFAULT_PHONE_AREA = 'CN';
export const DEFAULT_PHONE_COUNTRY_CODE = '86';

/** Hold also while the list is not loaded. */
const knownCodes: Record<string, string> = { CN: '86', MY: '60' };

export const toPhoneAreaPickerData = (
  areas: readonly PhoneArea[] = [],
  translate: (text: string) => string = text => text,
): PhoneAreaOption[] => areas.map(({ name, area, code }) => ({ label: translate(name), value: area, code }));

/** The calling code of an area, digits only. */
export function getPhoneCountryCode(areas: readonly PhoneArea[] = [], area?: string | null): string {
  const letters = String(area ?? '')
    .trim()
    .toUpperCase();
  const code = String(areas.find(one => one.area.toUpperCase() === letters)?.code ?? '');
  return /^\+?(\d{1,3})$/.exec(code)?.[1] ?? knownCodes[letters] ?? DEFAULT_PHONE_COUNTRY_CODE;
}

/** Contacts put marks of the text's direction around a number. */
const UNSEEN = /[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;

/** The number alone: phones fill in their own as "+86 138 0000 0000". */
export function plainPhone(typed: string, countryCode: string): string {
  const phone = typed.replace(/[\s()\u2010-\u2015\u2212-]/g, '');
  return phone.startsWith(`+${countryCode}`) ? phone.slice(countryCode.length + 1) : phone;
}

/**
 * What is typed, as far as the number has no more than `length` digits. That of another country stays whole. One that is
 * full stays as it is: a digit typed into it would push out the last.
 */
export function phoneWithin(length: number, typed: string, countryCode?: string, held = ''): string {
  const seen = typed.replace(UNSEEN, '');
  if (seen.length <= length) return seen;
  const phone = plainPhone(seen, countryCode ?? DEFAULT_PHONE_COUNTRY_CODE);
  if (phone.startsWith('+') || phone.length <= length) return phone;
  return held.length === length ? held : phone.slice(0, length);
}

/** What a form sends: the calling code in place of the chosen area. */
export function withPhoneCountryCode<Values extends { phone_area?: string }>(
  { phone_area, ...values }: Values,
  areas: readonly PhoneArea[] = [],
): Omit<Values, 'phone_area'> & { phone_country_code: string } {
  return { ...values, phone_country_code: getPhoneCountryCode(areas, phone_area) };
}

export const toPhoneAreaPickerValue = (area?: string | null): string[] => (area ? [area] : []);

export const getPhoneAreaDisplayCode = (option?: PhoneAreaOption): string =>
  String(option?.code || option?.value || '').replace(/^\+/, '');
