/** The booking screens are light, whatever the rest of the app wears. */
export const INK = '#111827';
export const BODY = '#4B5563';
export const MUTED = '#6B7280';
export const FAINT = '#9CA3AF';
/** Grounds and rules on the white cards. */
export const SOFT = '#F3F4F6';
export const LINE = '#E5E7EB';

/** Green for what is open or the member's own, orange and yellow for what is not settled, grey for the rest. */
export const TONES = {
  green: { color: '#059669', backgroundColor: '#ECFDF5' },
  orange: { color: '#C2410C', backgroundColor: '#FFF7ED' },
  yellow: { color: '#B45309', backgroundColor: '#FEF3C7' },
  grey: { color: MUTED, backgroundColor: SOFT },
};

export type Tone = keyof typeof TONES;
