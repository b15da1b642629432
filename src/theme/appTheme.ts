/*
 * Lays this app's text and button styles over the UI package's theme and installs the result
 * together with the translator. Each spread merges one level only, so a size named here, such as
 * `small`, replaces the package's whole entry of that name, while sizes not named stay.
 */
import { sharedTheme, type Theme } from '@ui/components/theme/baseTheme';
import { Colors as packageColors } from '@ui/components/theme/colors';
import { ThemeManager } from '@ui/components/theme/ThemeManager';
import { setTranslate } from '@ui/components/translate';
import { txNode } from '@/i18n/tx';

export const Colors = { ...packageColors, primary: '#000000' };

/**
 * Takes the palette with the black `primary`, not the package's own, so it must follow the
 * override above.
 */
const shared = sharedTheme(Colors);

/** What the package's texts and buttons look like here; loading this module puts it and the member's language in force. */
const appTheme: Theme = {
  ...shared,
  Text: { ...shared.Text, bold: { fontWeight: 'bold' } },
  Button: {
    ...shared.Button,
    default: { paddingHorizontal: 33, paddingVertical: 14, borderRadius: 8 },
    mini: { paddingHorizontal: 12, paddingVertical: 5, borderRadius: 30 },
    small: { paddingHorizontal: 3, paddingVertical: 3, borderRadius: 30 },
    middle: { paddingHorizontal: 13, paddingVertical: 13, borderRadius: 10 },
    large: { paddingHorizontal: 16, paddingVertical: 10, borderRadius: 15 },
    Text: {
      ...shared.Button.Text,
      default: { fontSize: 20, color: '#121217', fontWeight: '600', lineHeight: 20 },
      small: { fontSize: 10 },
      large: { fontSize: 14, lineHeight: 20, fontWeight: '400' },
    },
  },
};

ThemeManager.loadTheme(appTheme);
setTranslate(txNode);
