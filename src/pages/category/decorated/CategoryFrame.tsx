/*
 * Frames a category page with a back arrow and a search entry in place of the usual header. The
 * children follow below and bring their own scrolling, as the frame doesn't scroll.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow } from '@/components/header/NavHeader';
import { ScreenFrame } from '@/components/ScreenFrame';
import { SearchEntry } from '@/pages/search/shared/SearchEntry';

/** A category page below the way to the search. */
export const CategoryFrame = ({ children }: { children: ReactNode }) => (
  <ScreenFrame header={null} backgroundColor="#fff" scroll={false}>
    <Head />
    {children}
  </ScreenFrame>
);

function Head() {
  // With `header` null, this row pads itself by the top inset to stay clear of the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.head, { paddingTop: top }]}>
      <BackArrow />
      <SearchEntry style={styles.search} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 16 },
  search: { flex: 1 },
});
