import { setting } from '@/config/settings';

const namesHost = (address: string, host?: string) =>
  Boolean(host) && address.toLowerCase().includes(host?.toLowerCase() ?? '');

/** Leaves out placeholder photos, and asks the avatar generator for a format that every phone draws. */
export function normalizeAppointmentImageUrl(address?: string | null, size = 160): string {
  const text = (address ?? '').trim();
  if (!text || namesHost(text, setting('PLACEHOLDER_PHOTO_HOST'))) return '';
  if (!namesHost(text, setting('AVATAR_GENERATOR_HOST'))) return text;
  return text.includes('/svg?')
    ? text.replace('/svg?', `/png?size=${size}&`)
    : text.replace(/\/svg$/i, `/png?size=${size}`);
}
