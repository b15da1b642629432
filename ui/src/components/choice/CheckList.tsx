/*
 * A list whose rows can be chosen, one or several at a time. `Rows` keeps the selection and hands
 * it down by context together with the looks; each `Item` finds its own state there and reports
 * presses back through `check` and `uncheck`.
 */
import { createContext, type ReactElement, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import { List, ListItem } from '../List';
import { Colors } from '../theme/colors';
import { type NativeProps, withNativeProps } from '../withNativeProps';
import { type ChoiceValue, type Selection, useSelection } from './useSelection';

interface Looks {
  /** Marks a chosen row; `extra` draws the mark of every row instead. */
  activeIcon?: ReactElement;
  extra?: (chosen: boolean) => ReactNode;
  readOnly?: boolean;
}

/**
 * Undefined outside a list, which is how an `Item` notices that it has none.
 */
const CheckListContext = createContext<(Selection & Looks) | undefined>(undefined);

interface CheckListProps extends NativeProps, Looks {
  value?: ChoiceValue[];
  defaultValue?: ChoiceValue[];
  onChange?: (value: ChoiceValue[]) => void;
  multiple?: boolean;
  disabled?: boolean;
  children?: ReactNode;
}

function Rows(props: CheckListProps) {
  const { activeIcon = <Icon name="check" color={Colors.primary} size={15} />, extra, readOnly } = props;
  // Without `multiple`, checking a row replaces the one chosen before.
  const selection = useSelection(props, props.multiple ?? false);
  return (
    <CheckListContext value={{ ...selection, activeIcon, extra, readOnly }}>
      {withNativeProps(props, <List>{props.children}</List>)}
    </CheckListContext>
  );
}

interface CheckListItemProps extends NativeProps {
  value: ChoiceValue;
  title?: ReactNode;
  description?: ReactNode;
  prefix?: ReactNode;
  children?: ReactNode;
  /** Called after the choice has changed. */
  onPress?: () => void;
  disabled?: boolean;
  readOnly?: boolean;
}

/** A row of a `CheckList`; elsewhere it draws nothing. */
function Item({ value, readOnly, disabled, onPress, ...row }: CheckListItemProps) {
  const list = use(CheckListContext);
  if (!list) return null;
  // `includes` compares strictly: the number 1 does not match the text "1".
  const chosen = list.value.includes(value);

  // A press on a chosen row takes it out, even in a list of one, which then holds an empty array.
  function press() {
    if (chosen) list?.uncheck(value);
    else list?.check(value);
    onPress?.();
  }
  // The row's own `readOnly` and `disabled` add to those of the list and cannot lift them:
  // `readOnly={false}` in a read-only list stays unclickable.
  return (
    <ListItem
      {...row}
      role="checkbox"
      aria-checked={chosen}
      extra={<View>{list.extra ? list.extra(chosen) : chosen && list.activeIcon}</View>}
      arrow={false}
      clickable={!(readOnly || list.readOnly)}
      disabled={disabled || list.disabled}
      onPress={press}
    />
  );
}

export const CheckList = Object.assign(Rows, { Item });
