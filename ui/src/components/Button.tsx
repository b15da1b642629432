/*
 * Joins a pressable box, an optional spinner and a label, and takes the look of box and label from
 * the theme. A plain string is translated and styled as the label; other children are rendered as
 * they come, without `textStyle`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ActivityIndicator, Text, type TextStyle, View } from 'react-native';
import { extractStyleCompose } from './extractStyle';
import { given } from './given';
import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';
import type { ButtonVariant } from './theme/baseTheme';
import { translated } from './translate';

type ButtonProps = Omit<TouchableOpacityProps, 'disabled' | 'children'> &
  Partial<Record<ButtonVariant, boolean>> & {
    disabled?: boolean;
    children?: ReactNode;
    loading?: boolean;
    loadingProps?: ComponentProps<typeof ActivityIndicator>;
    textStyle?: TextStyle;
    width?: number;
    height?: number;
  };

/** A button whose look is that of its variants in the theme; of two, the later one wins. */
export function Button({ style, textStyle, children, loadingProps, width, height, ...props }: ButtonProps) {
  const { disabled = false, loading = false } = props;
  // The caller's props are spread last, so variants they add come after the two defaults, and
  // `middle={false}` overrides a default.
  const variants = { middle: true, default: true, disabled, ...props };
  // A loading button cannot be pressed but keeps its full opacity; just `disabled` fades it. The
  // combined `disabled` has to follow the spread, or the caller's own value would replace it.
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      {...props}
      disabled={disabled || loading}
      style={[
        { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
        extractStyleCompose('Button', variants, style),
        disabled && { opacity: 0.5 },
        given({ width, height }),
      ]}
    >
      {loading && (
        <View style={{ paddingRight: 8 }}>
          <ActivityIndicator size="small" color="#FFFFFF" {...loadingProps} />
        </View>
      )}
      {typeof children === 'string' ? (
        <Text allowFontScaling={false} style={extractStyleCompose(['Button', 'Text'], variants, textStyle)}>
          {translated(children)}
        </Text>
      ) : (
        children
      )}
    </TouchableOpacity>
  );
}
