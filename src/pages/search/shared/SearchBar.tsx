/*
 * Lays out a white header row with the back arrow followed by the children, and sets the status
 * bar to match.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow } from '@/components/header/NavHeader';
import { useFocusedStatusBar } from '@/components/header/SystemBarsProvider';
import { colors } from '@/config/colors';

/** A header with the goods search in the place of a title. */
export function SearchBar({ children }: { children: ReactNode }) {
  // The top inset becomes padding of the bar itself, so its white reaches up behind the status bar
  // while the content stays below it. Dark status bar content is needed on that white.
  const { top } = useSafeAreaInsets();
  useFocusedStatusBar({ barStyle: 'dark-content', backgroundColor: colors.white, title: '搜索商品' });
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <BackArrow />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
});
