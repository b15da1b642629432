/*
 * Draws a section list with a header and a fading ground laid over its top. Each scroll event goes
 * to the caller's `onScroll` and then to `useScrolledHeader`, which supplies the styles of both
 * layers and tells when the threshold is passed. The layers are positioned absolutely and take no
 * room, so the caller has to pad the list's content if its first rows are to start below them.
 */
import type { ReactNode } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  SectionList,
  type SectionListProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { useScrolledHeader } from '@/components/header/useScrolledHeader';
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
  const scrolled = useScrolledHeader(scrollChangeAnimatedHeight);
  // `onScroll` is taken out of `listProps` so that a caller's handler is called in addition to the
  // header's and doesn't displace it.
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event);
    scrolled.onScroll(event);
  };
  // Without a `headerAnimatedElement` the first header stays past the threshold too; with neither,
  // no header layer is drawn.
  const header = (scrolled.past && headerAnimatedElement) || headerElement;
  return (
    <View style={styles.fill}>
      <Animated.View
        pointerEvents="none"
        style={[styles.background, scrolled.styles.ground, backgroundAnimatedStyle]}
      />
      {header && (
        <Animated.View pointerEvents="box-none" style={[styles.header, scrolled.styles.header, headerStyle]}>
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

/**
 * The ground (2) lies above the list and below the header (20).
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { position: 'absolute', zIndex: 2, left: 0, right: 0, backgroundColor: colors.white },
  header: { position: 'absolute', zIndex: 20, left: 0, right: 0 },
});
