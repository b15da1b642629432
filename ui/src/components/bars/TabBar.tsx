/*
 * Draws a row of tabs, each with an icon, a title or both. `useEntries` reads the `Item` children
 * and tells which is active; `Entry` then draws the inside of one tab, and a press on it calls
 * `activate`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../Badge';
import { SafeArea } from '../SafeArea';
import { Text } from '../Text';
import { TouchableOpacity } from '../TouchableOpacity';
import { type NativeProps, withNativeProps } from '../withNativeProps';
import { type BarProps, useEntries } from './useEntries';

/**
 * A function is called with the active state on each drawing, so an icon can differ between the
 * two states.
 */
type Drawn = ReactNode | ((active: boolean) => ReactNode);

interface TabBarItemProps extends NativeProps {
  icon?: Drawn;
  title?: Drawn;
  badge?: ReactNode;
}

interface TabBarProps extends NativeProps, BarProps {
  /** Keeps clear of the device's lower edge. */
  safeArea?: boolean;
}

function Bar(props: TabBarProps) {
  const entries = useEntries<TabBarItemProps>(props);
  return withNativeProps(
    props,
    <View>
      <View style={styles.entries}>
        {entries.map(({ key, props: item, active, activate }) =>
          withNativeProps(
            item,
            <TouchableOpacity
              key={key}
              activeOpacity={1}
              role="tab"
              aria-selected={active}
              onPress={activate}
              style={styles.entry}
            >
              <Entry {...item} active={active} />
            </TouchableOpacity>,
          ),
        )}
      </View>
      {props.safeArea && <SafeArea position="bottom" />}
    </View>,
  );
}

function Entry({ icon, title, badge, active }: TabBarItemProps & { active: boolean }) {
  const drawn = (part: Drawn) => (typeof part === 'function' ? part(active) : part);
  // `!!` turns an empty title or 0 into false, which draws nothing, where the bare value would
  // land outside a text.
  const label = !!title && <Text style={styles.title}>{drawn(title)}</Text>;
  // The badge sits on the icon if there is one, otherwise on the title. With neither, the result
  // is false and the badge is not drawn either.
  if (!icon) return label && <Badge content={badge}>{label}</Badge>;
  return (
    <>
      <Badge content={badge}>
        <View>{drawn(icon)}</View>
      </Badge>
      {label}
    </>
  );
}

/**
 * Never drawn by the bar: it exists so that its properties can be read from the children.
 */
const Item = (_: TabBarItemProps) => null;

export const TabBar = Object.assign(Bar, { Item });

const styles = StyleSheet.create({
  entries: { flexDirection: 'row', justifyContent: 'space-around' },
  entry: { alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 2, fontSize: 10 },
});
