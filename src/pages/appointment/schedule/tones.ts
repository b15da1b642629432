/*
 * Holds three greys for text and, for each tone, a text colour with its pale background; MUTED
 * also colours the grey tone.
 */
import type { Tone } from './sessionFacts';

export const INK = '#111827';
export const MUTED = '#6B7280';
export const FAINT = '#9CA3AF';

export const TONES: Record<Tone, { color: string; backgroundColor: string }> = {
  green: { color: '#059669', backgroundColor: '#ECFDF5' },
  orange: { color: '#C2410C', backgroundColor: '#FFF7ED' },
  grey: { color: MUTED, backgroundColor: '#F3F4F6' },
};
