import { type ComponentProps, type ComponentRef, use } from 'react';
// biome-ignore lint/style/noRestrictedImports: only its type
import { StyleSheet, type TextInput } from 'react-native';
import { FieldInput, useFocusFrame } from '@/components/fieldInput';
import { colors } from '@/config/colors';
import { txOptional } from '@/i18n/tx';
import { MAX_TEXT_SCALE, withItsLines } from '@/theme/fonts';
import { DarkGround } from '@/theme/look';
import { useFault } from './FormRow';

export type TextBoxHandle = ComponentRef<typeof TextInput>;

/** The bare text field of a row. */
export function TextBox({ placeholder, style, ...rest }: ComponentProps<typeof TextInput>) {
  const dark = use(DarkGround);
  const Input = use(FieldInput);
  const [frame, setFocused] = useFocusFrame();
  return (
    <Input
      accessibilityLabel={txOptional(placeholder)}
      placeholderTextColor={dark ? colors.nightHint : colors.quiet}
      underlineColorAndroid="transparent"
      maxFontSizeMultiplier={MAX_TEXT_SCALE}
      {...useFault()}
      {...rest}
      onFocus={event => {
        setFocused(true);
        rest.onFocus?.(event);
      }}
      onBlur={event => {
        setFocused(false);
        rest.onBlur?.(event);
      }}
      placeholder={txOptional(placeholder)}
      style={withItsLines([styles.text, dark && styles.dark, frame, style])}
    />
  );
}

const styles = StyleSheet.create({
  text: {
    flex: 1,
    minWidth: 0,
    // As high as a finger needs, in a row of its text's height.
    marginVertical: -12,
    paddingVertical: 12,
    paddingHorizontal: 0,
    fontSize: 15,
    lineHeight: 20,
    color: colors.text,
    borderRadius: 6,
    // The first row of a form has no more room above it.
    outlineOffset: 2,
  },
  dark: { fontSize: 16, color: colors.white },
});
