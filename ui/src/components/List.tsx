/*
 * Draws a block with an optional header over its rows, and the rows themselves. A row puts prefix,
 * texts, extra and arrow side by side in a PressBox, which takes presses only if it is handed an
 * `onPress`. Both parts pass their props and the drawn element through withNativeProps, and
 * `List.Item` makes the row reachable from the list.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from './icon/Icon';
import { PressBox } from './PressBox';
import { Colors } from './theme/colors';
import { ViewTextAuto } from './ViewTextAuto';
import { type NativeProps, withNativeProps } from './withNativeProps';

interface ListProps extends NativeProps {
  header?: ReactNode;
  children?: ReactNode;
}

const Rows = (props: ListProps) =>
  withNativeProps(
    props,
    <View style={styles.list}>
      {!!props.header && (
        <View style={styles.header}>
          <ViewTextAuto style={styles.headerText}>{props.header}</ViewTextAuto>
        </View>
      )}
      <View>{props.children}</View>
    </View>,
  );

interface ListItemProps extends NativeProps {
  role?: 'button' | 'checkbox';
  'aria-checked'?: boolean;
  title?: ReactNode;
  description?: ReactNode;
  children?: ReactNode;
  prefix?: ReactNode;
  extra?: ReactNode;
  /** By default a row that can be pressed has one. */
  arrow?: boolean | ReactElement | null;
  /** Stands below the row. */
  footer?: ReactNode;
  bordered?: boolean;
  /**
   * Defaults to whether `onPress` is given; false keeps the row from being pressed and, unless
   * `arrow` says otherwise, hides the arrow.
   */
  clickable?: boolean;
  /**
   * Goes to the PressBox only, so the arrow of a disabled row stays.
   */
  disabled?: boolean;
  onPress?: () => void;
}

export function ListItem(props: ListItemProps) {
  const { title, description, prefix, extra, footer, bordered = true, disabled, onPress } = props;
  // The order matters, as the default of `arrow` reads `clickable`. With just `onPress` given both
  // are true; a null `arrow` is not replaced by the default and so draws none.
  const { clickable = !!onPress, arrow = clickable } = props;
  return withNativeProps(
    props,
    <PressBox
      role={props.role}
      onPress={clickable ? onPress : undefined}
      disabled={disabled}
      activeOpacity={0.2}
    >
      <View style={[styles.row, !bordered && { borderBottomWidth: 0 }]}>
        <View style={styles.main}>
          {!!prefix && <View style={styles.prefix}>{prefix}</View>}
          <View style={styles.texts}>
            {!!title && <ViewTextAuto style={styles.small}>{title}</ViewTextAuto>}
            <ViewTextAuto style={styles.text}>{props.children}</ViewTextAuto>
            {!!description && <ViewTextAuto style={styles.small}>{description}</ViewTextAuto>}
          </View>
        </View>
        <View style={styles.side}>
          {!!extra && <ViewTextAuto style={styles.extra}>{extra}</ViewTextAuto>}
          {arrow === true ? <Icon name="right" size={15} color={Colors.light} /> : arrow}
        </View>
      </View>
      {footer || null}
    </PressBox>,
  );
}

export const List = Object.assign(Rows, { Item: ListItem });

/**
 * Shared by the header and the rows; an item with `bordered` false sets the width back to 0.
 */
const hairline = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.border };

const styles = StyleSheet.create({
  list: { backgroundColor: '#FAFBFC' },
  header: { padding: 12, ...hairline },
  headerText: { fontSize: 14, color: Colors.weak },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    backgroundColor: Colors.white,
    ...hairline,
  },
  main: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  prefix: { marginRight: 12 },
  texts: { flexShrink: 1 },
  small: { fontSize: 10, color: Colors.weak },
  text: { fontSize: 16, color: Colors.text },
  side: { flexDirection: 'row', alignItems: 'center' },
  extra: { fontSize: 15, color: Colors.weak },
});
