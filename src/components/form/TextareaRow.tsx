/*
 * Draws a multi-line text box under a form row, using the slot that FormRow offers as `below`.
 * TextareaRow works out label, height and colours and leaves the value to its caller, so typed
 * text shows only once `onChange` has led to a new `value`. The inner Area adds the focus frame
 * and the fault of the row.
 */
import { type ComponentProps, use } from 'react';
import { StyleSheet } from 'react-native';
import { useFocusFrame } from '@/components/fieldInput';
import { colors } from '@/config/colors';
import { txOptional } from '@/i18n/tx';
import { MAX_TEXT_SCALE, useTextScale, withItsLines } from '@/theme/fonts';
import { DarkGround } from '@/theme/look';
import { TextareaItem } from '@/ui';
import { FormRow, type RowProps, useFault } from './FormRow';

export interface TextareaRowProps extends RowProps {
  value?: string;
  placeholder?: string;
  disabled?: boolean;
  autoFocus?: boolean;
  /**
   * Reaches the box as `count`; 140 when left out.
   */
  maxLength?: number;
  rows?: number;
  onChange?: (text: string) => void;
  onFocus?: (text?: string) => void;
  onBlur?: (text?: string) => void;
}

/** Several lines below the row, with how many characters they have. */
export function TextareaRow({
  value = '',
  placeholder,
  disabled = false,
  maxLength = 140,
  rows = 1,
  onChange,
  autoFocus,
  onFocus,
  onBlur,
  ...row
}: TextareaRowProps) {
  const dark = use(DarkGround);
  // The floor of 45 counts only for a single row: one row gives 45 rather than 24, two give 48 and
  // three 72, each then multiplied by the text scale so that enlarged letters still fit.
  const height = Math.max(45, 24 * rows) * useTextScale();
  return (
    <FormRow
      {...row}
      below={
        <Area
          accessibilityLabel={txOptional(row.title ?? placeholder)}
          last
          maxFontSizeMultiplier={MAX_TEXT_SCALE}
          rows={rows}
          count={maxLength}
          editable={!disabled}
          autoFocus={autoFocus}
          value={value}
          placeholder={txOptional(placeholder)}
          placeholderTextColor={dark ? colors.nightHint : colors.quiet}
          onChange={text => onChange?.(text ?? '')}
          onFocus={onFocus}
          onBlur={onBlur}
          style={withItsLines([
            styles.text,
            { height },
            dark && styles.dark,
            dark && !!row.title && styles.below,
          ])}
          styles={counter(dark ? colors.nightSecond : colors.quiet)}
        />
      }
    />
  );
}

/** Below the row, where it learns what is wrong with the text. */
function Area({ onFocus, onBlur, style, ...rest }: ComponentProps<typeof TextareaItem>) {
  // The frame comes before `style` in the list below, so a style from the row wins where both set
  // the same property.
  const [frame, setFocused] = useFocusFrame();
  return (
    <TextareaItem
      {...rest}
      {...useFault()}
      onFocus={(text?: string) => {
        // `onFocus` and `onBlur` are taken out of the props so that these wrappers can move the
        // frame first and then still call the row's own handlers.
        setFocused(true);
        onFocus?.(text);
      }}
      onBlur={(text?: string) => {
        setFocused(false);
        onBlur?.(text);
      }}
      style={[frame, style]}
    />
  );
}

// Below the text, not over its end.
const counter = (color: string) =>
  ({
    count: { position: 'relative', right: 0, bottom: 0, alignSelf: 'flex-end', marginTop: 6 },
    countText: { fontSize: 12, lineHeight: 16, color },
  }) as const;

const styles = StyleSheet.create({
  text: {
    marginTop: 10,
    paddingHorizontal: 0,
    fontSize: 15,
    lineHeight: 20,
    color: colors.text,
    textAlignVertical: 'top',
    borderRadius: 6,
    outlineOffset: 3,
  },
  dark: { marginTop: 14, color: colors.white, backgroundColor: 'transparent' },
  below: { marginTop: 0 },
});
