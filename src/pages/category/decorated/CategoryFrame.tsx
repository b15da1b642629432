import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useGoBack } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { SearchEntry } from '@/pages/search/shared/SearchEntry';

/** A category page below the way to the search. */
export const CategoryFrame = ({ children }: { children: ReactNode }) => (
  <ScreenFrame header={null} backgroundColor="#fff" scroll={false}>
    <Head />
    {children}
  </ScreenFrame>
);

function Head() {
  const goBack = useGoBack();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.head, { paddingTop: top }]}>
      <Press accessibilityLabel={tx('返回')} onPress={goBack} style={styles.back}>
        <LucideIcon name="ios-arrow-back" size={22} color={colors.second} />
      </Press>
      <SearchEntry style={styles.search} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingRight: 15 },
  back: { width: 46, height: 52, alignItems: 'center', justifyContent: 'center' },
  search: { flex: 1 },
});
