type Palette<Entry> = [Entry, ...Entry[]];

const AVATARS: Palette<{ start: string; end: string; icon: string }> = [
  { start: '#111827', end: '#374151', icon: '#F9FAFB' },
  { start: '#6D0F2D', end: '#D80A43', icon: '#FFF1F5' },
  { start: '#0F3D3E', end: '#16847A', icon: '#ECFEFF' },
  { start: '#4A2D0A', end: '#B45309', icon: '#FFF7ED' },
  { start: '#2E1065', end: '#7C3AED', icon: '#F5F3FF' },
];

const ACCENTS: Palette<string> = ['#E8D5A5', '#D9C46C', '#D5E0FF', '#F2D3A0', '#EFE7DA'];

/** The sum of the text's UTF-16 code units. */
export function hashText(text: string): number {
  let sum = 0;
  for (let i = 0; i < text.length; i++) sum += text.charCodeAt(i);
  return sum;
}

const pick = <Entry>(palette: Palette<Entry>, key: string): Entry =>
  palette[hashText(key) % palette.length] ?? palette[0];

/** The same key has the same colours on every screen. */
export const avatarColors = (key: string) => pick(AVATARS, key);
export const coverAccent = (key: string) => pick(ACCENTS, key);

/** A colour of the form #RRGGBB made translucent; any other is returned as it is. */
export function alphaColor(color: string, alpha: number): string {
  const digits = color.replace('#', '');
  if (digits.length !== 6) return color;
  const part = (start: number) => Number.parseInt(digits.slice(start, start + 2), 16);
  return `rgba(${part(0)},${part(2)},${part(4)},${alpha})`;
}
