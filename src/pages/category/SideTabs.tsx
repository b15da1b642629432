/*
 * Splits a page into a column of tabs and a content area, each scrolling on its own. The component
 * keeps only the chosen index; `children` is called with it on every render and draws the matching
 * content. Refreshing belongs to the content side, through `onRefresh`.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useRefreshControl } from '@/components/useRefreshControl';
import { colors } from '@/config/colors';

/**
 * Width of the tab column. Content that has to measure itself can subtract it: a window 375 wide
 * leaves 275.
 */
export const TABS = 100;

interface Props {
  titles: readonly string[];
  onRefresh?: () => Promise<unknown>;
  /** Draws what belongs to a title. */
  children: (index: number) => ReactNode;
}

/** Titles at the left, and beside them what belongs to the chosen one. */
export function SideTabs({ titles, onRefresh, children }: Props) {
  const [chosen, setChosen] = useState(0);
  // The titles may shrink after a reload: with 5 chosen and 3 titles left this gives 2, and with
  // none it gives 0. So `children` can be asked for index 0 of an empty list and must cope.
  // `chosen` itself stays, and applies again if the list grows back.
  const current = Math.min(chosen, Math.max(0, titles.length - 1));
  const refreshControl = useRefreshControl(onRefresh);
  // The content is keyed by `current`, so another tab mounts a new scroll view that starts at the
  // top, and state inside the old content is lost.
  return (
    <View style={styles.page}>
      <ScrollView accessibilityRole="tablist" showsVerticalScrollIndicator={false} style={styles.tabs}>
        {titles.map((title, index) => {
          // Compared with the limited index, so that the marked tab is the one whose content is
          // shown.
          const selected = index === current;
          return (
            <Press
              key={index}
              accessibilityRole="tab"
              aria-selected={selected}
              onPress={() => setChosen(index)}
              style={[styles.tab, selected && styles.selected]}
            >
              <Text numberOfLines={2} style={[styles.title, selected && styles.selectedTitle]}>
                {title}
              </Text>
            </Press>
          );
        })}
      </ScrollView>
      <ScrollView
        key={current}
        refreshControl={refreshControl}
        showsVerticalScrollIndicator={false}
        style={styles.content}
        contentContainerStyle={styles.inside}
      >
        {children(current)}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row' },
  tabs: { width: TABS, flexGrow: 0, flexShrink: 0, backgroundColor: '#f5f5f5' },
  tab: {
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderLeftWidth: 3,
    borderLeftColor: 'transparent',
  },
  selected: { borderLeftColor: colors.brand, backgroundColor: colors.white },
  title: { color: colors.text, fontSize: 14 },
  selectedTitle: { color: colors.brand, fontWeight: '600' },
  content: { flex: 1, backgroundColor: colors.white },
  inside: { flexGrow: 1, paddingBottom: 24 },
});
