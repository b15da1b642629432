/*
 * Wraps the keyboard-aware scroll view with the layout and keyboard settings of a form. A caller
 * may replace the bottom offset, which stands before the spread, while the settings after it
 * always win.
 */
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller';
import { useBottomSpace } from '@/components/useBottomSpace';

/** The scroll container of a form: the field in use stays above the keyboard. */
export function KeyboardFormScroll({ style, contentContainerStyle, ...rest }: KeyboardAwareScrollViewProps) {
  const paddingBottom = useBottomSpace();
  // The padding from the hook comes last among the content styles, so it overrides a paddingBottom
  // in contentContainerStyle.
  return (
    <KeyboardAwareScrollView
      bottomOffset={24}
      {...rest}
      style={[styles.scroll, style]}
      contentContainerStyle={[styles.content, contentContainerStyle, { paddingBottom }]}
      contentInsetAdjustmentBehavior="never"
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({ scroll: { flex: 1 }, content: { flexGrow: 1 } });
