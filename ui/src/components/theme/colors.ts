/**
 * Holds the palette that the base theme is built from and, separately, a store of named colours
 * that is filled through `loadColors`.
 */
export const Colors = {
  primary: '#1677ff',
  success: '#00b578',
  warning: '#ff8f1f',
  danger: '#ff3141',
  white: '#FFFFFF',
  weak: '#999999',
  light: '#CCCCCC',
  border: '#EEEEEE',
  text: '#333333',
};

export type Palette = typeof Colors;

class Color {
  [name: string]: unknown;

  /**
   * Names loaded before stay unless the new colours contain them too.
   */
  loadColors(colors: Record<string, string>): void {
    Object.assign(this, colors);
  }

  getColor(name: string): unknown {
    return this[name];
  }
}

export const ColorManager = new Color();
