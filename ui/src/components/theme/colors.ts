import { colors } from '@/config/colors';

export const Colors = {
  primary: colors.link,
  success: '#00b578',
  warning: '#ff8f1f',
  danger: '#ff3141',
  white: colors.white,
  weak: colors.faint,
  light: colors.off,
  border: colors.line,
  text: colors.text,
};

export type Palette = typeof Colors;

class Color {
  [name: string]: unknown;

  loadColors(colors: Record<string, string>): void {
    Object.assign(this, colors);
  }

  getColor(name: string): unknown {
    return this[name];
  }
}

export const ColorManager = new Color();
