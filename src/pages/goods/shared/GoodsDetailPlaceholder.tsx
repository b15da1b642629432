import { StyleSheet, View } from 'react-native';
import { Placeholder, PlaceholderLine } from '@/components/list/Placeholder';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

/** The outline of a goods detail, until it has come. */
export const GoodsDetailPlaceholder = () => (
  <View accessibilityLabel={tx('正在加载')} style={styles.page}>
    <View style={styles.picture} />
    <Placeholder theme="light" style={styles.block}>
      <PlaceholderLine width={35} height={22} />
      <PlaceholderLine width={90} />
      <PlaceholderLine width={60} />
    </Placeholder>
    <Placeholder theme="light" style={styles.block}>
      <PlaceholderLine width={80} />
      <PlaceholderLine width={100} noMargin />
    </Placeholder>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 10, overflow: 'hidden' },
  picture: { aspectRatio: 1, backgroundColor: colors.line },
  block: { padding: 15, backgroundColor: colors.white },
});
