/*
 * Fills the scroll view with the animated header so that its movement can be tried. Plain numbered
 * rows give it something to scroll, and simple texts stand for the header, its animated part and
 * the bar at the bottom.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { AnimatedHeaderScrollView } from '@/spare/components/AnimatedHeaderScrollView';

/**
 * One section with the numbers 1 to 40. Each is its own key through String, so they must stay
 * distinct. At 60 high, the rows come to 2400, enough to scroll.
 */
const sections = [{ data: Array.from({ length: 40 }, (_, index) => index + 1) }];

export default function AnimatedHeader() {
  return (
    <View style={styles.page}>
      <AnimatedHeaderScrollView
        sections={sections}
        keyExtractor={String}
        renderItem={({ item }) => <Text style={styles.row}>第 {item} 行</Text>}
        headerElement={<Text style={styles.header}>返回</Text>}
        headerAnimatedElement={<Text style={styles.header}>商品 详情 推荐</Text>}
        backgroundAnimatedStyle={styles.ground}
        botView={<Text style={styles.bottom}>立即购买</Text>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#eee' },
  ground: { height: 60 },
  header: { height: 60, padding: 20 },
  row: { height: 60, padding: 20, backgroundColor: '#d8c7d0', borderBottomWidth: 1 },
  bottom: { padding: 20, backgroundColor: '#BB0724', color: colors.white, textAlign: 'center' },
});
