/*
 * Draws a column of tabs in which the active entry seems to run into the area beside it, with
 * rounded corners cut from its neighbours. `useEntries` turns the `Item` children into entries
 * with their state, and each press goes back through `activate`. The look of an entry depends on
 * the one before and the one after it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Badge } from '../Badge';
import { Text } from '../Text';
import { TouchableOpacity } from '../TouchableOpacity';
import { Colors } from '../theme/colors';
import { type NativeProps, withNativeProps } from '../withNativeProps';
import { Corner } from './Corner';
import { type BarProps, useEntries } from './useEntries';

interface SideBarItemProps extends NativeProps {
  title?: ReactNode;
  badge?: ReactNode;
  disabled?: boolean;
}

interface SideBarProps extends NativeProps, BarProps {
  itemStyle?: ViewStyle;
  /** Of the line beside the active title. */
  lineStyle?: ViewStyle;
  textStyle?: TextStyle;
  textActiveStyle?: TextStyle;
}

function Bar(props: SideBarProps) {
  const { itemStyle, lineStyle, textStyle, textActiveStyle } = props;
  const entries = useEntries<SideBarItemProps>(props);
  // The corners belong to the neighbours, not to the active entry: with the second of three
  // active, the first draws a bottom corner and the third a top one. Below an active last entry
  // the filler draws that top corner instead.
  return withNativeProps(
    props,
    <View>
      <View style={styles.entries}>
        {entries.map(({ key, props: item, active, activate }, index) =>
          withNativeProps(
            item,
            <TouchableOpacity
              key={key}
              role="tab"
              aria-selected={active}
              disabled={item.disabled}
              onPress={activate}
              style={[styles.entry, active && styles.active, itemStyle]}
            >
              {entries[index - 1]?.active && <Corner style={styles.top} />}
              {entries[index + 1]?.active && <Corner style={styles.bottom} />}
              <Badge content={item.badge} style={styles.badge}>
                <View>
                  {active && <View style={[styles.line, lineStyle]} />}
                  <Text style={[textStyle, active && textActiveStyle]}>{item.title}</Text>
                </View>
              </Badge>
            </TouchableOpacity>,
          ),
        )}
      </View>
      <View style={styles.filler}>{entries.at(-1)?.active && <Corner style={styles.top} />}</View>
    </View>,
  );
}

/**
 * Draws nothing itself: an `Item` only carries properties, which `useEntries` reads from the
 * element.
 */
const Item = (_: SideBarItemProps) => null;

export const SideBar = Object.assign(Bar, { Item });

/**
 * `active` has the same grey as the fill of `Corner`; change both together or the corners show.
 * The line lies 12 points left of the title's box, within the 16 points of padding.
 */
const styles = StyleSheet.create({
  entries: { overflow: 'hidden' },
  entry: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: '#FFFFFF', overflow: 'visible' },
  active: { backgroundColor: '#F5F5F5' },
  top: { top: 0, transform: [{ rotate: '-90deg' }] },
  bottom: { bottom: 0 },
  badge: { top: -8, right: -4 },
  line: {
    position: 'absolute',
    left: -12,
    width: 2,
    height: '100%',
    borderRadius: 2,
    backgroundColor: Colors.primary,
  },
  filler: { flex: 1, overflow: 'hidden' },
});
