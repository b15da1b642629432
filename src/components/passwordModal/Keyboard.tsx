/*
 * Draws a keypad and holds the digits typed on it. Each key goes through press, which decides
 * whether the list may change, and then change, which stores the new list and tells the caller.
 * The caller can empty the list through the ref, which takes the same way, so onChange hears of
 * that too.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

/**
 * What a parent can do through the ref; the digits themselves are not readable there.
 */
export interface ClearHandle {
  clear(): void;
}

interface KeyboardProps {
  ref?: Ref<ClearHandle>;
  num?: number;
  onChange?: (digits: string[]) => void;
  /** Called with the digits as one text each time the list becomes full. */
  onFullFill?: (digits: string) => void;
}

/**
 * Three keys make a row, so the empty one on the left of the last row puts 0 in the middle and
 * delete on the right.
 */
const keys = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '', '0', 'delete'];

/** A keypad for secret digits, in place of the phone's keyboard. */
export function Keyboard({ ref, num = 6, onChange, onFullFill }: KeyboardProps) {
  // A ref and not state: the keypad looks the same whatever is typed, so no redraw is needed, and
  // quick presses each see the newest list.
  const digits = useRef<string[]>([]);
  const { bottom } = useSafeAreaInsets();

  // The list is stored before the callbacks run, so a clear() made from within onFullFill stays in
  // force. onChange is called first, then onFullFill if the list is full.
  function change(next: string[]) {
    digits.current = next;
    onChange?.(next);
    if (next.length === num) onFullFill?.(next.join(''));
  }
  useImperativeHandle(ref, () => ({ clear: () => change([]) }));

  // Makes a new list each time, so one already handed to onChange is never altered. Deleting from
  // an empty list and typing into a full one change nothing and call nobody; with 123056 held,
  // another digit does not hand it over a second time.
  function press(key: string) {
    const held = digits.current;
    if (key === 'delete' && held.length > 0) change(held.slice(0, -1));
    if (key !== 'delete' && held.length < num) change([...held, key]);
  }

  return (
    <View style={[styles.keys, { paddingBottom: bottom }]}>
      {keys.map((key, index) => {
        // Indexes 2, 5, 8 and 11 are the right column, which has no border at its outer edge.
        const place = [styles.key, index % 3 === 2 && styles.last];
        // Keeps its place in the grid and its borders but can't be pressed; without it 0 would
        // move to the left.
        if (!key) return <View key="blank" style={place} />;
        const isDelete = key === 'delete';
        return (
          <Press
            key={key}
            repeats
            accessibilityLabel={isDelete ? tx('删除') : undefined}
            onPress={() => press(key)}
            style={[place, isDelete && styles.delete]}
            pressedStyle={styles.pressed}
          >
            {isDelete ? (
              <LucideIcon name="delete" size={20} color={colors.text} />
            ) : (
              <Text style={styles.label}>{key}</Text>
            )}
          </Press>
        );
      })}
    </View>
  );
}

/**
 * A third of the width per key, with wrapping, is what makes the rows of three that the order of
 * the keys relies on.
 */
const styles = StyleSheet.create({
  keys: { flexDirection: 'row', flexWrap: 'wrap' },
  key: {
    width: '33.33%',
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: '#e8e8e8',
    borderRightWidth: 1,
    borderBottomWidth: 1,
  },
  last: { borderRightWidth: 0 },
  delete: { backgroundColor: '#EEECEF' },
  pressed: { backgroundColor: '#DAD7DC' },
  label: { fontSize: 20, color: colors.text },
});
