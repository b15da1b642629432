/*
 * Draws a row of tabs and, below it, the content of the chosen one. A press stores the tab's index
 * and reports it to the caller; the index is brought into range on every render. Tabs are told
 * apart by position alone, so reordering the list puts other content under the same choice.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { Tab } from './CustomTabView';

interface SimpleTabViewProps {
  tabs?: Omit<Tab, 'key'>[];
  /**
   * Read on mounting only; the choice is then held by the component.
   */
  initialIndex?: number;
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  tabBarStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  activeColor?: string;
  inactiveColor?: string;
}

/** Tabs of equal width over the content of the one chosen; only that one is drawn. */
export function SimpleTabView({
  tabs = [],
  initialIndex = 0,
  onChange,
  style,
  tabBarStyle,
  indicatorStyle,
  activeColor = colors.brand,
  inactiveColor = colors.second,
}: SimpleTabViewProps) {
  const [chosen, setChosen] = useState(initialIndex);
  if (tabs.length === 0) return null;
  // Index 2 with two tabs left gives 1, and a negative index gives 0. The stored index stays as it
  // was, and `onChange` isn't told of the shift.
  const current = Math.min(Math.max(0, chosen), tabs.length - 1);
  // The content is keyed by the current index, so a change of tab mounts it anew and state held
  // inside the page left behind is lost.
  return (
    <View style={[styles.fill, style]}>
      <View style={[styles.bar, tabBarStyle]} accessibilityRole="tablist">
        {tabs.map(({ title }, index) => (
          <Press
            key={index}
            accessibilityRole="tab"
            aria-selected={index === current}
            style={styles.tab}
            onPress={() => {
              // Runs for the tab already chosen too, so `onChange` may get the same index again.
              setChosen(index);
              onChange?.(index);
            }}
          >
            <Text style={[styles.title, { color: index === current ? activeColor : inactiveColor }]}>
              {title}
            </Text>
            {index === current && (
              <View style={[styles.indicator, indicatorStyle, { backgroundColor: activeColor }]} />
            )}
          </Press>
        ))}
      </View>
      <View key={current} style={styles.fill}>
        {tabs[current]?.component}
      </View>
    </View>
  );
}

/**
 * The indicator is placed absolutely, so it takes no room and the titles don't move when the
 * choice changes. Its colour follows `activeColor`, even over `indicatorStyle`.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    flexDirection: 'row',
    backgroundColor: colors.white,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eaeaea',
  },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 12 },
  title: { fontSize: 14, fontWeight: '500' },
  indicator: { position: 'absolute', bottom: 0, width: 40, height: 2, borderRadius: 1 },
});
