/*
 * Draws a pressable mark with a label and decides where its state lives. A member of a group reads
 * its state from the group's values and writes through `check` and `uncheck`; otherwise
 * `usePropsValue` holds it. Presses and the `ref` handle both go through `set`, so they behave
 * alike.
 */
import { isValidElement, type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../icon/Icon';
import { Text } from '../Text';
import { TouchableOpacity } from '../TouchableOpacity';
import { Colors } from '../theme/colors';
import { usePropsValue } from '../usePropsValue';
import { type NativeProps, withNativeProps } from '../withNativeProps';
import type { ChoiceValue, Selection } from './useSelection';

export interface ChoiceHandle {
  check(): void;
  uncheck(): void;
  toggle(): void;
}

interface IconStyle extends ViewStyle {
  color?: string;
  width?: number;
  height?: number;
}

export interface ChoiceProps extends NativeProps {
  ref?: Ref<ChoiceHandle>;
  /** In a group, whether it is checked is told by the group's value. */
  value?: ChoiceValue;
  checked?: boolean;
  defaultChecked?: boolean;
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  indeterminate?: boolean;
  icon?: (checked: boolean, indeterminate: boolean) => ReactNode;
  iconStyle?: IconStyle;
  disabledIconStyle?: ViewStyle;
  children?: ReactNode;
}

/** What a radio and a checkbox have in common: a mark and a label, on their own or in a group. */
export function Choice(props: ChoiceProps & { role: 'radio' | 'checkbox'; group?: Selection }) {
  const { role, group, value, indeterminate = false, icon, children } = props;
  const [own, setOwn] = usePropsValue({
    value: props.checked,
    defaultValue: props.defaultChecked ?? false,
    onChange: props.onChange,
  });
  // Being inside a group is not enough: without a `value` the choice keeps its own state and
  // ignores the group's `disabled`. A value of 0 or an empty text still makes a member.
  const member = group && value !== undefined;
  const checked = member ? group.value.includes(value) : own;
  const disabled = Boolean(props.disabled || (member && group.disabled));

  // For a choice on its own, `setOwn` takes care of `onChange`. A member bypasses that state, so
  // `onChange` is called here, even when the group ignores the request, as a radio group does on
  // `uncheck`.
  function set(next: boolean) {
    if (!member) return setOwn(next);
    if (next) group.check(value);
    else group.uncheck(value);
    props.onChange?.(next);
  }

  // Without a dependency list the handle is rebuilt on every render, so `toggle` works from the
  // current `checked`.
  useImperativeHandle(props.ref, () => ({
    check: () => set(true),
    uncheck: () => set(false),
    toggle: () => set(!checked),
  }));

  // `indeterminate` counts only while checked: unchecked, the role state is plain false. A label
  // that is not an element, such as a number or several parts, is wrapped in `Text`.
  return withNativeProps(
    props,
    <TouchableOpacity
      role={role}
      aria-checked={checked && indeterminate ? 'mixed' : checked}
      disabled={disabled}
      onPress={() => set(!checked)}
      style={styles.row}
    >
      {icon ? (
        icon(checked, indeterminate)
      ) : (
        <Mark {...props} checked={checked} disabled={disabled} indeterminate={indeterminate} />
      )}
      {children !== undefined && (
        <View style={role === 'checkbox' && styles.rest}>
          {isValidElement(children) ? children : <Text>{children}</Text>}
        </View>
      )}
    </TouchableOpacity>,
  );
}

/**
 * `iconStyle` replaces the default style as a whole, so colours and margin left out of it are not
 * filled in from `styles.icon`.
 */
function Mark({ checked, disabled, indeterminate, iconStyle = styles.icon, disabledIconStyle }: ChoiceProps) {
  const { color, ...box } = iconStyle;
  // The sizes follow from the width: 30 alone gives a height of 30, a radius of 15 and a check
  // mark of 22.
  const { width = 20, height = width, backgroundColor } = box;
  const off = disabledIconStyle?.backgroundColor ?? '#f5f5f5';
  // The first match wins: indeterminate is white even when disabled, and disabled hides the
  // checked colour. It is laid over `box` below, whose own background would otherwise fill an
  // unchecked mark too.
  const ground = indeterminate ? '#FFF' : disabled ? off : checked ? backgroundColor : '#fff';
  return (
    <View style={[styles.circle, { borderRadius: width / 2 }, box, { backgroundColor: ground }]}>
      {checked && indeterminate && (
        <View style={{ width: width - 8, height: height - 8, borderRadius: width, backgroundColor }} />
      )}
      {checked && !indeterminate && <Icon name="check" size={width - 8} color={color} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#cccccc',
  },
  icon: { width: 20, height: 20, marginRight: 5, backgroundColor: Colors.primary, color: Colors.white },
});
