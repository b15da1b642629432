/*
 * Draws a tick box in three forms: bare with an optional text, before a text that wraps, and as a
 * list row. All of them get their state and press handler from `useChecked`, which serves both an
 * owner that decides and a box left to itself. `Mark` draws the icon for each.
 */
import List from '@ant-design/react-native/es/list';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { antdTheme } from '@/config/antdTheme';
import { txOptional } from '@/i18n/tx';

interface CheckboxProps {
  /** Given, the owner decides; otherwise the box keeps its own state. */
  checked?: boolean;
  /**
   * Read on the first render only, and only when `checked` is not given.
   */
  defaultChecked?: boolean;
  disabled?: boolean;
  /**
   * Told the state that the press asks for, which is not yet the one shown if the owner decides.
   */
  onChange?: (event: { target: { checked: boolean } }) => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/**
 * Returns the state to draw and the press handler. With `checked` true, a press reports false but
 * leaves `own` true; the box changes only when the owner passes false.
 */
function useChecked({ checked, defaultChecked = false, disabled, onChange }: CheckboxProps) {
  const [own, setOwn] = useState(checked ?? defaultChecked);
  const [seen, setSeen] = useState(checked);
  // Setting state while rendering makes React start over before anything is drawn, so an old mark
  // is not shown first. If `checked` becomes undefined, the box keeps its last state and goes on
  // by itself.
  if (seen !== checked) {
    setSeen(checked);
    if (checked !== undefined) setOwn(checked);
  }
  const press = () => {
    // Refused here, so it holds for every form whatever the pressed component does about being
    // disabled.
    if (disabled) return;
    if (checked === undefined) setOwn(!own);
    onChange?.({ target: { checked: !own } });
  };
  return [own, press] as const;
}

function Mark({ checked, disabled }: { checked: boolean; disabled?: boolean }) {
  const { color_text_disabled, brand_primary, color_text_caption } = antdTheme;
  const color = checked ? brand_primary : color_text_caption;
  return (
    <LucideIcon
      name={checked && !disabled ? 'checkcircle' : 'radio-button-unchecked'}
      size={20}
      color={disabled ? color_text_disabled : color}
    />
  );
}

function Box(props: CheckboxProps) {
  const [checked, press] = useChecked(props);
  const { children, disabled, style, accessibilityLabel } = props;
  return (
    <Press
      role="checkbox"
      aria-checked={checked}
      aria-disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      hitSlop={8}
      onPress={press}
      style={[styles.row, style]}
    >
      <Mark checked={checked} disabled={disabled} />
      {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
    </Press>
  );
}

/** The box in front of a text that may wrap: pressing anywhere on the row presses the box. */
function AgreeItem({ children, ...rest }: CheckboxProps) {
  // The wrapping View means `Box` gets no bare string and adds no text style of its own. Its
  // `flex: 1` keeps a long text within the row.
  return (
    <Box {...rest}>
      <View style={styles.agreed}>{typeof children === 'string' ? <Text>{children}</Text> : children}</View>
    </Box>
  );
}

/** A row of a list with the box at its start. */
function CheckboxItem(props: CheckboxProps) {
  // Calls the hook itself instead of using `Box`, since here the list row takes the press.
  const [checked, press] = useChecked(props);
  const { children, disabled, style } = props;
  return (
    <List.Item
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      onPress={press}
      style={style}
      thumb={
        <View style={styles.thumb}>
          <Mark checked={checked} disabled={disabled} />
        </View>
      }
    >
      {txOptional(children)}
    </List.Item>
  );
}

export const Checkbox = Object.assign(Box, { AgreeItem, CheckboxItem });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { marginLeft: antdTheme.h_spacing_md },
  agreed: { flex: 1, marginLeft: antdTheme.h_spacing_md },
  thumb: { marginRight: antdTheme.h_spacing_lg },
});
