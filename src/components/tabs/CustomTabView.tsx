/*
 * Shows pages that can be swiped or chosen from a bar, on top of `react-native-tab-view`. The
 * chosen index is held in state; the library reports a change, which is stored and then passed on
 * to the caller. On each render the routes are built anew from `tabs`, and a page's content is
 * looked up by its route's key, so keys must be unique. The bar takes its colours from the ground
 * it stands on unless the caller gives some, and it can be hidden or framed.
 */
import { type ReactElement, type ReactNode, use, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';
import { outOfReach } from '@/components/outOfReach';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { DarkGround } from '@/theme/look';

export interface Tab {
  key: string;
  title: string;
  component: ReactNode;
}

interface CustomTabViewProps {
  tabs?: Tab[];
  /**
   * Read when the view is first mounted; a later change doesn't move the member to another tab.
   */
  initialIndex?: number;
  onIndexChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  tabBarStyle?: StyleProp<ViewStyle>;
  tabBarIndicatorStyle?: StyleProp<ViewStyle>;
  tabBarLabelStyle?: StyleProp<TextStyle>;
  tabBarActiveColor?: string;
  tabBarInactiveColor?: string;
  showTabBar?: boolean;
  /** Draws the bar within something of the screen's own, as below a picture. */
  frameTabBar?: (bar: ReactElement) => ReactNode;
  /** A page is drawn only once it has been visited. */
  lazy?: boolean;
  swipeEnabled?: boolean;
}

/**
 * Up to this many tabs divide the width of the window among them; with more, each has a fixed
 * least width instead.
 */
const MOST_SIDE_BY_SIDE = 4;

/** Pages under a tab bar, which the member swipes between. */
export function CustomTabView({
  tabs = [],
  initialIndex = 0,
  onIndexChange,
  style,
  tabBarStyle,
  tabBarIndicatorStyle,
  tabBarLabelStyle,
  tabBarActiveColor,
  tabBarInactiveColor,
  showTabBar = true,
  frameTabBar,
  lazy = true,
  swipeEnabled = true,
}: CustomTabViewProps) {
  const dark = use(DarkGround);
  const { width } = useWindowDimensions();
  // Kept as chosen when the tabs become fewer and only limited while drawing: index 2 shows tab 1
  // while two tabs are left, and tab 2 again when the third returns.
  const [index, setIndex] = useState(initialIndex);
  // Must stay below the hooks, which React needs to run in the same order on every render, also
  // when the list goes from empty to filled.
  if (tabs.length === 0) return null;

  // The tabs may have become fewer since the member chose one.
  const current = Math.min(Math.max(0, index), tabs.length - 1);
  // The components are left out of the routes, which is why `renderScene` has to find them by key.
  const routes = tabs.map(({ key, title }) => ({ key, title: tx(title) }));
  return (
    <TabView
      style={[styles.view, style]}
      initialLayout={{ width }}
      lazy={lazy}
      swipeEnabled={swipeEnabled}
      navigationState={{ index: current, routes }}
      onIndexChange={next => {
        setIndex(next);
        onIndexChange?.(next);
      }}
      renderScene={({ route }) => (
        <View {...outOfReach(route.key !== tabs[current]?.key)} style={styles.view}>
          {tabs.find(tab => tab.key === route.key)?.component}
        </View>
      )}
      commonOptions={{
        // The colour comes last, so one set in `tabBarLabelStyle` has no effect; use the active
        // and inactive colours for that.
        label: ({ labelText, color }) => (
          <Text style={[styles.label, tabBarLabelStyle, { color }]}>{labelText}</Text>
        ),
      }}
      renderTabBar={props => {
        if (!showTabBar) return null;
        // In a window 360 wide, three tabs are at least 360 / 3 = 120 each and fill the bar, while
        // five are at least 80 each, 400 together, and the bar scrolls.
        const bar = (
          <TabBar
            {...props}
            scrollEnabled
            bounces={false}
            style={[styles.bar, dark && styles.darkBar, tabBarStyle]}
            // A title that needs more room has it, and the bar scrolls.
            tabStyle={{
              width: 'auto',
              minWidth: tabs.length > MOST_SIDE_BY_SIDE ? 80 : width / tabs.length,
              paddingHorizontal: 4,
            }}
            indicatorStyle={[styles.indicator, tabBarIndicatorStyle]}
            activeColor={tabBarActiveColor ?? (dark ? colors.white : colors.brand)}
            inactiveColor={tabBarInactiveColor ?? (dark ? colors.nightSecond : colors.second)}
            pressColor="transparent"
          />
        );
        // The frame gets the finished bar and has to place it in what it returns, or no bar is
        // seen.
        return frameTabBar ? frameTabBar(bar) : bar;
      }}
    />
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  bar: {
    backgroundColor: colors.white,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eaeaea',
    elevation: 0,
    shadowOpacity: 0,
  },
  darkBar: { backgroundColor: colors.nightPage, borderBottomColor: 'rgba(255,255,255,0.08)' },
  indicator: { backgroundColor: colors.brand, height: 2, borderRadius: 1 },
  label: { margin: 4, fontSize: 14, fontWeight: '500', textTransform: 'none' },
});
