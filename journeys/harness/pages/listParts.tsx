/*
 * Shows the parts a list draws around its rows, loading placeholders, footers and the empty view,
 * once on a dark panel and once on a light one.
 */
import { StyleSheet, View } from 'react-native';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import { LoadMoreListFooter } from '@/components/list/LoadMoreListFooter';
import { Placeholder, PlaceholderLine, PlaceholderMedia } from '@/components/list/Placeholder';
import { colors } from '@/config/colors';
import cart from '@/images/fetchStatus/cart_empty.png';

/**
 * Size and isRound come after the spread, so they win over anything Placeholder passes in. Defined
 * outside the component, it stays the same type between renders and React does not remount it.
 */
const Avatar = (props: object) => <PlaceholderMedia {...props} size={48} isRound />;

export default function ListParts() {
  // The theme name also picks the panel style, so the styles must keep keys named dark and light.
  // The first footer sets loading and noMore together to show which one prevails.
  return (
    <View style={styles.page}>
      {(['dark', 'light'] as const).map(theme => (
        <View key={theme} style={styles[theme]}>
          <Placeholder theme={theme} Left={Avatar}>
            <PlaceholderLine width={30} />
            <PlaceholderLine width={20} noMargin />
          </Placeholder>
          <Placeholder theme={theme} style={styles.lines}>
            <PlaceholderLine width={60} height={20} />
            <PlaceholderLine />
            <PlaceholderLine />
          </Placeholder>
          <LoadMoreListFooter loading noMore />
          <LoadMoreListFooter noMore />
          <ListEmptyView desc="购物车空空如也" source={cart} style={styles.empty} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  dark: { height: 420, padding: 15, backgroundColor: '#0D0A0E' },
  light: { height: 420, padding: 15, backgroundColor: colors.white },
  lines: { marginTop: 20 },
  empty: { flex: 1 },
});
