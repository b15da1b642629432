import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  SectionList,
  type SectionListProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/config/colors';

interface AnimatedHeaderScrollViewProps<Item, Section> extends SectionListProps<Item, Section> {
  /** Lies over the top of the list. */
  headerElement?: ReactNode;
  /** Takes its place once the list has scrolled `scrollChangeAnimatedHeight`. */
  headerAnimatedElement?: ReactNode;
  scrollChangeAnimatedHeight?: number;
  headerStyle?: StyleProp<ViewStyle>;
  /** The ground that fades in behind the header; give it its height. */
  backgroundAnimatedStyle?: StyleProp<ViewStyle>;
  /** Stands below the list. */
  botView?: ReactNode;
}

const MOST_OPAQUE = 0.9;
const PULLED_DOWN = -50;
const useNativeDriver = Platform.OS !== 'web';

/** A sectioned list under a header that follows the scroll. */
export function AnimatedHeaderScrollView<Item, Section>({
  headerElement,
  headerAnimatedElement,
  scrollChangeAnimatedHeight = 180,
  headerStyle,
  backgroundAnimatedStyle,
  botView,
  onScroll,
  ...listProps
}: AnimatedHeaderScrollViewProps<Item, Section>) {
  const [offset] = useState(() => new Animated.Value(0));
  const [headerOpacity] = useState(() => new Animated.Value(1));
  const headerShown = useRef(true);
  const [scrolledFar, setScrolledFar] = useState(false);

  const showHeader = (shown: boolean) => {
    if (headerShown.current === shown) return;
    headerShown.current = shown;
    Animated.timing(headerOpacity, { toValue: shown ? 1 : 0, duration: 500, useNativeDriver }).start();
  };

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event);
    const { y } = event.nativeEvent.contentOffset;
    offset.setValue(y);
    showHeader(y >= PULLED_DOWN);
    if (y >= PULLED_DOWN) setScrolledFar(y >= scrollChangeAnimatedHeight);
  };

  const header = (scrolledFar && headerAnimatedElement) || headerElement;
  const backgroundOpacity = offset.interpolate({
    inputRange: [0, scrollChangeAnimatedHeight * MOST_OPAQUE],
    outputRange: [0, MOST_OPAQUE],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.fill}>
      <Animated.View
        pointerEvents="none"
        style={[styles.background, { opacity: backgroundOpacity }, backgroundAnimatedStyle]}
      />
      {header && (
        <Animated.View
          pointerEvents="box-none"
          style={[styles.header, { opacity: headerOpacity }, headerStyle]}
        >
          {header}
        </Animated.View>
      )}
      <SectionList
        removeClippedSubviews
        scrollEventThrottle={16}
        {...listProps}
        style={styles.fill}
        onScroll={follow}
      />
      {botView}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { position: 'absolute', zIndex: 2, left: 0, right: 0, backgroundColor: colors.white },
  header: { position: 'absolute', zIndex: 20, left: 0, right: 0 },
});
