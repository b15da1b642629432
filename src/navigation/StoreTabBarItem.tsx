/*
 * Draws the tab bar from the navigator's state: a row of equally wide items with a highlight
 * behind the focused one. Widths and offsets come from `tabBarMetrics`, and icons and labels from
 * `tabs` by position. The routes must therefore have the same order as `tabs`, which holds because
 * `TabScreen` creates them from that list. A press goes out as an event first and navigates only
 * if no listener objects.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { highlightLeft, itemWidth, marginBelow, ROW_HEIGHT, SIDE_MARGIN } from './tabBarMetrics';
import { tabs } from './tabs';

export function StoreTabBarItem({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  // Follows the window, so turning the device gives new widths, and a new `left` then moves the
  // highlight too.
  const width = itemWidth(useWindowDimensions().width, state.routes.length);

  return (
    <View style={[styles.bar, { paddingBottom: marginBelow(Platform.OS, insets.bottom) }]}>
      <View style={styles.row}>
        <Highlight left={highlightLeft(state.index, width)} width={width} />
        {state.routes.map((route, index) => {
          const focused = index === state.index;
          const color = focused ? colors.white : '#9CA3AF';
          const options = descriptors[route.key]?.options;

          const press = () => {
            // Sent even when the tab is already focused, so that its screen can react to a second
            // press. A listener may call `preventDefault` to keep the navigator where it is.
            const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
            if (!focused && !event.defaultPrevented) navigation.navigate(route.name);
          };

          return (
            <Press
              key={route.key}
              aria-selected={focused}
              accessibilityLabel={options?.tabBarAccessibilityLabel}
              testID={options?.tabBarButtonTestID}
              onPress={press}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              style={[styles.item, { width }]}
              pressedStyle={styles.pressed}
            >
              <LucideIcon
                name={tabs[index]?.icon}
                color={color}
                size={focused ? 24 : 22}
                strokeWidth={focused ? 2 : 1.5}
              />
              <Text style={[styles.label, { color, fontWeight: focused ? '600' : '400' }]}>
                {tabs[index]?.label}
              </Text>
            </Press>
          );
        })}
      </View>
    </View>
  );
}

/** Springs to the focused tab on its own, while the tab's content may still be on its way. */
function Highlight({ left, width }: { left: number; width: number }) {
  // The initializer runs once, with the first `left`, so the highlight appears in its place
  // instead of sliding in from the edge. Later values of `left` reach it only through the effect.
  const [position] = useState(() => new Animated.Value(left));

  useEffect(() => {
    // Damping 12 is below the critical value for this spring, 2 × √(180 × 0.5) ≈ 19, so the pill
    // overshoots a little before it settles.
    const move = Animated.spring(position, {
      toValue: left,
      damping: 12,
      stiffness: 180,
      mass: 0.5,
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start();
    // Runs before the next spring starts and on unmount. After a quick second press the new spring
    // takes over from wherever the highlight has got to.
    return () => move.stop();
  }, [position, left]);

  return (
    <Animated.View style={[styles.highlight, { width, transform: [{ translateX: position }] }]}>
      <View style={styles.pill} />
    </Animated.View>
  );
}

/**
 * `highlight` is positioned absolutely, so it takes no room from the items, and it is drawn before
 * them, so it lies beneath. Its `left` is 0, which leaves the whole horizontal offset to
 * `translateX`.
 */
const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.night,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.nightCard,
    ...Platform.select({
      android: { elevation: 8 },
      default: {
        shadowColor: '#000',
        shadowOffset: { width: 0, height: -2 },
        shadowOpacity: 0.3,
        shadowRadius: 8,
      },
    }),
  },
  row: { minHeight: ROW_HEIGHT, flexDirection: 'row', paddingHorizontal: SIDE_MARGIN },
  item: { alignItems: 'center', justifyContent: 'center', paddingVertical: 8 },
  pressed: { opacity: 0.7 },
  label: { marginTop: 3, fontSize: 11 },
  highlight: { position: 'absolute', left: 0, top: 6, bottom: 6, alignItems: 'center' },
  pill: {
    flex: 1,
    width: 48,
    borderRadius: 10,
    backgroundColor: colors.nightField,
    ...Platform.select({
      ios: {
        shadowColor: 'rgba(255,255,255,0.1)',
        shadowOffset: { width: 0, height: 0 },
        shadowOpacity: 1,
        shadowRadius: 4,
      },
    }),
  },
});
