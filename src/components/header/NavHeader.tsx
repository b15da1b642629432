import { type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useGoBack } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { primaryBackgroundColor } from '@/config/config';
import { tx } from '@/i18n/tx';
import { useFocusedStatusBar } from './SystemBarsProvider';

export interface NavHeaderProps {
  /** A text is translated and kept to one line; an element is drawn as it is. */
  title?: ReactNode;
  /** What a browser calls the page, where the title is no text. */
  pageTitle?: string;
  /** `true` draws the arrow that goes back. */
  left?: true | ReactElement | false;
  right?: ReactNode;
  /** At least. */
  rightWidth?: number;
  /** Between each slot and the edge of the screen. */
  horizontalInset?: number;
  /** In its place at one side. */
  leftInset?: number;
  rightInset?: number;
  contentHeight?: number;
  dark?: boolean;
  /** No background of its own, or `backgroundColor` in both looks. */
  transparent?: boolean;
  backgroundColor?: string;
  /** Keeps clear of the phone's own bar. */
  safeArea?: boolean;
  statusBarTranslucent?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Of the bar itself. */
  style?: StyleProp<ViewStyle>;
}

export function NavHeader({
  title,
  pageTitle,
  left,
  right,
  rightWidth = 100,
  horizontalInset = 16,
  leftInset = horizontalInset,
  rightInset = horizontalInset,
  contentHeight = 50,
  dark = false,
  transparent = false,
  backgroundColor,
  safeArea = true,
  statusBarTranslucent = false,
  wrapperStyle,
  style,
}: NavHeaderProps) {
  const { top } = useSafeAreaInsets();
  const barColor = backgroundColor ?? (dark ? primaryBackgroundColor : colors.white);
  useFocusedStatusBar({
    barStyle: dark ? 'light-content' : 'dark-content',
    backgroundColor: barColor,
    translucent: statusBarTranslucent,
    title: pageTitle ?? (typeof title === 'string' ? title : undefined),
  });

  const ground = dark && !transparent && { backgroundColor: barColor };
  const cover = transparent && backgroundColor && { backgroundColor };
  const height = Math.min(40, contentHeight);
  const [leftContent, setLeftContent] = useState(ARROW);
  const [rightContent, setRightContent] = useState(0);
  const before = leftInset + (left ? leftContent : 0);
  const after = rightInset + (right ? rightContent : 0);
  return (
    <View style={[ground, wrapperStyle, cover, safeArea && { paddingTop: top }]}>
      <View style={[styles.bar, { height: contentHeight }, ground, style, cover]}>
        <View style={[styles.slot, { left: leftInset, height }]}>
          <View onLayout={event => setLeftContent(event.nativeEvent.layout.width)} style={styles.content}>
            {left === true ? <BackArrow dark={dark} /> : left}
          </View>
        </View>
        {typeof title === 'string' ? (
          <View style={[styles.middle, { paddingLeft: before, paddingRight: after }]}>
            <View style={[styles.balance, { width: Math.max(0, after - before) }]} />
            <Text
              accessibilityRole="header"
              numberOfLines={1}
              ellipsizeMode="tail"
              style={[styles.title, dark && { color: colors.white }]}
            >
              {title}
            </Text>
            <View style={[styles.balance, { width: Math.max(0, before - after) }]} />
          </View>
        ) : (
          title
        )}
        <View style={[styles.slot, styles.right, { right: rightInset, minWidth: rightWidth, height }]}>
          <View onLayout={event => setRightContent(event.nativeEvent.layout.width)} style={styles.content}>
            {right}
          </View>
        </View>
      </View>
    </View>
  );
}

/** A dark bar over a light page. */
export const nightHeader = (title: string) => (
  <NavHeader left dark title={title} backgroundColor={colors.night} />
);

/** The way back, as every header shows it. */
export function BackArrow({ dark = false, onPress }: { dark?: boolean; onPress?: () => void }) {
  const goBack = useGoBack();
  return (
    <Press
      accessibilityLabel={tx('返回')}
      hitSlop={{ left: 16, top: 5, bottom: 5 }}
      onPress={onPress ?? goBack}
      style={styles.back}
    >
      <LucideIcon name="left" size={22} color={dark ? colors.white : colors.text} />
    </Press>
  );
}

const ARROW = 40;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // Keeps the title in the middle of the screen for as long as it has the room.
  balance: { flexShrink: 1e6 },
  title: {
    flexGrow: 1,
    flexShrink: 1,
    color: '#231F20',
    fontSize: 16,
    fontWeight: '500',
    textAlign: 'center',
  },
  // Where it is empty, it leaves the touch to what the middle holds.
  slot: { position: 'absolute', justifyContent: 'center', zIndex: 1, pointerEvents: 'box-none' },
  right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  content: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  // The arrow itself, not the room around it, lines up with the page below.
  back: { height: 40, minWidth: ARROW, marginLeft: -4, justifyContent: 'center' },
});
