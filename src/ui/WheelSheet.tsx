/*
 * A sheet with a wheel for each column between a cancel and a confirm action. It keeps no choice
 * of its own: wheels, presses and arrow keys all end in onSelect, and the owner answers with new
 * columns and a new value. Each option is also a radio button, and after an arrow key the focus
 * goes along to the newly chosen one.
 */
import type {
  PickerColumn,
  PickerColumnItem,
  PickerValue,
} from '@ant-design/react-native/es/picker-view/PropsType';
import Wheels from '@ant-design/react-native/es/picker-view/picker-view';
import { type ReactNode, useEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { Press, type PressProps } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { Modal } from './Modal';
import { stopWheels } from './wheels';

interface Props {
  open: boolean;
  title?: string;
  columns: PickerColumn[];
  /** In the place of the wheels. */
  none?: ReactNode;
  /** What stands in the middle of each column. */
  value: PickerValue[];
  /** Of wheels that stop together each calls it before anything is drawn anew. */
  onSelect: (value: PickerValue, column: number) => void;
  onClose: () => void;
  onConfirm: () => void;
}

/** Wheels to turn, one for each column. Whoever can't turn them presses an option, or moves with the arrow keys. */
export function WheelSheet({ open, title, columns, none, value, onSelect, onClose, onConfirm }: Props) {
  // The column in which the focus follows what is chosen.
  const moved = useRef<number>(undefined);

  // Past either end of the column there is no item, so the arrow does nothing and the choice
  // doesn't wrap round.
  const move = (column: number, to: number) => {
    const item = columns[column]?.[to];
    if (!item) return;
    // Must be set before onSelect, because the redraw that follows reads it to decide which option
    // takes the focus. A plain press leaves it as it is.
    moved.current = column;
    onSelect(item.value, column);
  };
  const renderLabel = (item: PickerColumnItem, index: number, column: number) => {
    // When the value is not in the column, the first option counts as chosen: with options 1, 2, 3
    // and value 5 that is option 1. Otherwise no option could be reached by the tab key.
    const first = columns[column]?.some(one => one.value === value[column]) ? undefined : 0;
    const chosen = item.value === value[column] || index === first;
    return (
      <Option
        label={item.label}
        chosen={chosen}
        focused={chosen && moved.current === column}
        onPress={() => onSelect(item.value, column)}
        onMove={by => move(column, index + by)}
      />
    );
  };
  // Confirming has two steps: stopWheels runs as the finger goes down, onConfirm when the press
  // completes. Cancel and the modal's own closing both go to onClose and confirm nothing. A none
  // that is false or empty lets the wheels show.
  return (
    <Modal popup visible={open} label={title} maskClosable onClose={onClose}>
      <View style={styles.head}>
        <Action label="取消" onPress={onClose} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Action label="确定" onPressIn={stopWheels} onPress={onConfirm} />
      </View>
      {none || <Wheels columns={columns} value={value} handleSelect={onSelect} renderLabel={renderLabel} />}
    </Modal>
  );
}

const Action = ({ label, ...press }: { label: string } & Pick<PressProps, 'onPress' | 'onPressIn'>) => (
  <Press {...press} style={styles.action}>
    <Text style={styles.actionText}>{label}</Text>
  </Press>
);

interface OptionProps {
  label: PickerColumnItem['label'];
  chosen: boolean;
  focused: boolean;
  onPress: () => void;
  onMove: (by: number) => void;
}

/**
 * Other keys are missing here, and as no entry is 0, a falsy result means a key to leave alone.
 */
const arrows: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 };

/**
 * Only the chosen option of a column is a tab stop; the arrow keys lead to the others.
 */
function Option({ label, chosen, focused, onPress, onMove }: OptionProps) {
  const view = useRef<HostInstance>(null);
  // Acts only when focused turns true. After an arrow from the second option to the third, the
  // third takes the focus and the second does nothing.
  useEffect(() => {
    if (focused) view.current?.focus();
  }, [focused]);
  return (
    <Press
      ref={view}
      role="radio"
      // A larger one would lie over its neighbours.
      hitSlop={0}
      aria-checked={chosen}
      tabIndex={chosen ? 0 : -1}
      onPress={onPress}
      onKeyDown={event => {
        const by = arrows[event.nativeEvent.key];
        if (!by) return;
        // Keeps the browser from scrolling on the same key.
        event.preventDefault();
        onMove(by);
      }}
      style={styles.option}
    >
      <Text numberOfLines={1} style={styles.text}>
        {label}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  head: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  title: { flex: 1, color: colors.second, fontSize: 17, textAlign: 'center' },
  action: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  actionText: { color: colors.brand, fontSize: 17 },
  option: { height: 34, justifyContent: 'center' },
  text: { fontSize: 16, textAlign: 'center' },
});
