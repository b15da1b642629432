/*
 * Draws a bar of tabs with an indicator under the marked one. Each tab reports its place into
 * `places` after layout; `marked` names the tab the indicator belongs to, and from the two come
 * the indicator's place and the scroll position of the bar. A press only calls `onChange`; once
 * the owner passes the new `activeKey`, an effect marks it. `scrollTo` of the ref marks a tab
 * directly, which moves the indicator but not the active look, as that follows `activeKey`.
 */
import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  ScrollView,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableOpacity } from './TouchableOpacity';
import { translated } from './translate';
import { useLatest } from './useLatest';
import { useMoving } from './useMoving';

interface TabsHandle {
  /** Puts the indicator under that tab and the tab in view. */
  scrollTo(key: string): void;
  scrollToEnd(): void;
}

interface Look {
  activeTextColor: string;
  inactiveTextColor: string;
}

interface TabsProps extends Partial<Look> {
  ref?: Ref<TabsHandle>;
  items?: readonly { key: string; title: string }[];
  /** Empty asks for the first tab. */
  activeKey?: string;
  onChange?: (key: string) => void;
  barHeight?: number;
  scrollable?: boolean;
  /** The tabs share the width of the bar. */
  stretch?: boolean;
  barColor?: string;
  indicatorColor?: string;
  indicatorHeight?: number;
  indicatorBorderRadius?: number;
  /** How much of its tab the indicator takes. */
  indicatorWhiteSpaceRatio?: number;
  allowFontScaling?: boolean;
  renderTab?: (tab: { title: string; key: string; active: boolean } & Look) => ReactNode;
  textStyle?: TextStyle;
  activeTextStyle?: TextStyle;
  style?: StyleProp<ViewStyle>;
}

interface Place {
  x: number;
  width: number;
}

/**
 * Centres the indicator under its tab: a tab at 100 with width 80 and ratio 0.35 gives a width of
 * 28 at 100 + 26 = 126.
 */
const indicatorUnder = ({ x, width }: Place, ratio: number): Place => ({
  x: x + (width - width * ratio) / 2,
  width: width * ratio,
});

export function Tabs({
  ref,
  items,
  activeKey,
  onChange,
  barHeight = 36,
  scrollable = false,
  stretch = false,
  barColor = 'transparent',
  indicatorColor = '#000',
  indicatorHeight = 4,
  indicatorBorderRadius = 0,
  indicatorWhiteSpaceRatio = 0.35,
  activeTextColor = '#000',
  inactiveTextColor = '#000',
  allowFontScaling = false,
  renderTab,
  textStyle,
  activeTextStyle,
  style,
}: TabsProps) {
  const bar = useRef<ComponentRef<typeof ScrollView>>(null);
  const [places, setPlaces] = useState<Record<string, Place>>({});
  // An object rather than the bare key, so that marking the same key again is a new value and
  // scrolls the bar back to it.
  const [marked, mark] = useState({ key: activeKey });
  // Undefined until the tab's first layout; till then the indicator has width 0 and the bar is not
  // scrolled.
  const place = places[marked.key ?? ''];
  const indicator = place && indicatorUnder(place, indicatorWhiteSpaceRatio);
  const { value: translateX } = useMoving(indicator?.x ?? 0);

  const change = useLatest(onChange);
  const first = items?.[0]?.key;
  // With an empty `activeKey` the first tab is requested from the owner instead of being marked
  // here; an undefined one leaves the mark as it is.
  useEffect(() => {
    // Returning the same object for the same key avoids a needless scroll.
    if (activeKey) mark(now => (now.key === activeKey ? now : { key: activeKey }));
    else if (activeKey === '' && first) change.current?.(first);
  }, [activeKey, first, change]);

  const x = place?.x;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the bar may have been moved since the same tab was asked for
  useEffect(() => {
    // Brings the tab's left edge to that of the bar, as far as the content can scroll.
    if (x !== undefined) bar.current?.scrollTo({ x });
  }, [x, marked]);

  useImperativeHandle(ref, () => ({
    scrollTo: key => mark({ key }),
    scrollToEnd: () => bar.current?.scrollToEnd(),
  }));

  // Stands after the hooks, which have to run in the same order at each draw.
  if (!items) return null;
  const look = { activeTextColor, inactiveTextColor };
  // Leaves a strip at the bottom for the indicator: 36 - 4 = 32 by default.
  const height = barHeight - indicatorHeight;
  return (
    <View style={[{ height: barHeight, backgroundColor: barColor }, style]}>
      <ScrollView
        ref={bar}
        horizontal
        scrollEnabled={scrollable}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={stretch && !scrollable && { width: '100%' }}
      >
        {items.map(({ key, title }) => {
          const active = key === activeKey;
          return (
            <TouchableOpacity
              key={key}
              role="tab"
              aria-selected={active}
              onPress={() => onChange?.(key)}
              onLayout={({ nativeEvent: { layout } }) => setPlaces(known => ({ ...known, [key]: layout }))}
              style={[
                { height, justifyContent: 'center', alignItems: 'center' },
                stretch && !scrollable ? { flex: 1 } : { paddingHorizontal: 12 },
              ]}
            >
              {renderTab?.({ title, key, active, ...look }) ?? (
                <Text
                  allowFontScaling={allowFontScaling}
                  style={[
                    { color: active ? activeTextColor : inactiveTextColor },
                    textStyle,
                    active && activeTextStyle,
                  ]}
                >
                  {translated(title)}
                </Text>
              )}
            </TouchableOpacity>
          );
        })}
        <Animated.View
          style={{
            position: 'absolute',
            bottom: 0,
            left: 0,
            width: indicator?.width ?? 0,
            height: indicatorHeight,
            borderRadius: indicatorBorderRadius,
            backgroundColor: indicatorColor,
            transform: [{ translateX }],
          }}
        />
      </ScrollView>
    </View>
  );
}
