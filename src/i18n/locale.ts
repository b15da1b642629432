/*
 * Holds the app's one current locale and tells the device and the listeners when it is set.
 * `changeLocale` applies and stores a choice, while `loadStoredLocale` only reads it back and
 * leaves applying it to the caller. While the language switch is off, both settle on Chinese.
 */
import { device } from '@/platform/device';
import { keyValue } from '@/platform/keyValue';
import { LANGUAGE_SWITCH_ENABLED } from './languageSwitch';
import { loadEnglish } from './loadEnglish';

export type Locale = 'zh-CN' | 'en-US';

export const DEFAULT_LOCALE: Locale = 'zh-CN';

export const availableLocales: readonly { locale: Locale; labelKey: string }[] = [
  { locale: 'zh-CN', labelKey: '中文' },
  { locale: 'en-US', labelKey: '英文' },
];

const STORED = 'appLocale';

let current: Locale = DEFAULT_LOCALE;
const listeners = new Set<(locale: Locale) => void>();

export const getCurrentLocale = (): Locale => current;

export function setCurrentLocale(locale: Locale): void {
  current = locale;
  device.tellLanguage(locale);
  for (const listener of listeners) listener(locale);
}

/** Returns the function that removes the listener. */
export function onLocale(listener: (locale: Locale) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export async function changeLocale(wanted: Locale): Promise<void> {
  const locale = LANGUAGE_SWITCH_ENABLED ? wanted : DEFAULT_LOCALE;
  // The English texts must be there before the listeners redraw, or `tx` would hand back the
  // Chinese unchanged.
  if (locale === 'en-US') await loadEnglish();
  setCurrentLocale(locale);
  // Stored last: when this rejects, the new locale is already in use.
  await keyValue.set(STORED, locale);
}

export async function loadStoredLocale(): Promise<Locale> {
  if (LANGUAGE_SWITCH_ENABLED) {
    const locale = normalizeLocale(await keyValue.get(STORED));
    if (locale === 'en-US') await loadEnglish();
    return locale;
  }
  // Drops an earlier choice, so that turning the switch on later starts from Chinese.
  await keyValue.remove(STORED);
  return DEFAULT_LOCALE;
}

export const normalizeLocale = (tag?: string | null): Locale =>
  tag?.toLowerCase().startsWith('en') ? 'en-US' : DEFAULT_LOCALE;

export const getDeviceLocale = () => normalizeLocale(device.locale);
