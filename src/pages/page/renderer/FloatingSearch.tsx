import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GoodsSearch } from '@/pages/search/shared/GoodsSearch';
import { useLook } from '@/theme/look';

/** Until the page is scrolled this far, more and more of the ground shows; pulled down, the search goes. */
const FULL_GROUND = 88;
const PULLED = -50;

/** The way to the goods search, over the top of a page. `scrolled` is how far the page is. */
export function FloatingSearch({ scrolled }: { scrolled: Animated.Value }) {
  const { top } = useSafeAreaInsets();
  const { sheet } = useLook();
  const follow = (inputRange: number[], outputRange: number[]) =>
    scrolled.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  return (
    <Animated.View style={[styles.over, { opacity: follow([PULLED * 2, PULLED], [0, 1]) }]}>
      <Animated.View
        style={[styles.ground, { backgroundColor: sheet, opacity: follow([0, FULL_GROUND], [0, 0.95]) }]}
      />
      <View style={{ paddingTop: top }}>
        <GoodsSearch style={styles.entry} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  ground: StyleSheet.absoluteFill,
  entry: { marginHorizontal: 15, marginVertical: 8 },
});
