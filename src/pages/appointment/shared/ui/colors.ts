import { looks } from '@/config/colors';

/** The booking screens are light, whatever the rest of the app wears. */
export const { ink: INK, body: BODY, muted: MUTED, faint: FAINT, soft: SOFT, line: LINE } = looks.light;

/** Green for what is open or the member's own, orange and yellow for what is not settled, grey for the rest. */
export const TONES = {
  green: { color: '#059669', backgroundColor: '#ECFDF5' },
  orange: { color: '#C2410C', backgroundColor: '#FFF7ED' },
  yellow: { color: '#B45309', backgroundColor: '#FEF3C7' },
  grey: { color: MUTED, backgroundColor: SOFT },
};

export type Tone = keyof typeof TONES;
