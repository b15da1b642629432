/*
 * Adapts the general form row to the account forms: it clears the row's own padding, border and
 * background, then draws a grey frame that callers can restyle. Each addon gets a wrapper that
 * holds its gap.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FormRow } from '@/components/form/FormRow';

interface InputFrameProps {
  style?: StyleProp<ViewStyle>;
  /**
   * An empty addon gets no wrapper, so its gap goes too and the field starts at the frame's edge.
   */
  addonBefore?: ReactNode;
  addonAfter?: ReactNode;
  /** The gaps after the leading and before the trailing addon. */
  gutter?: [before: number, after: number];
  message?: string;
  /**
   * Applied after the base area style, so it can bring back padding or a background.
   */
  wrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The form row with a frame that its screen styles. */
export const InputFrame = ({
  style,
  addonBefore,
  addonAfter,
  gutter: [before, after] = [15, 15],
  message,
  wrapperStyle,
  children,
}: InputFrameProps) => (
  <FormRow
    message={message}
    areaStyle={[styles.area, wrapperStyle]}
    style={[styles.frame, style]}
    before={!!addonBefore && <View style={{ marginRight: before }}>{addonBefore}</View>}
    after={!!addonAfter && <View style={{ marginLeft: after }}>{addonAfter}</View>}
  >
    {children}
  </FormRow>
);

const styles = StyleSheet.create({
  area: { padding: 0, borderBottomWidth: 0, backgroundColor: 'transparent' },
  frame: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 0,
    borderRadius: 0,
    backgroundColor: '#F2F2F2',
  },
});
