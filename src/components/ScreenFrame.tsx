import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/config/colors';
import { primaryBackgroundColor } from '@/config/config';
import { DarkGround } from '@/theme/look';
import { NavHeader } from './header/NavHeader';
import { useFocusedStatusBar } from './header/SystemBarsProvider';
import { useBottomSpace } from './useBottomSpace';
import { useRefreshControl } from './useRefreshControl';

export type FrameScroll = KeyboardAwareScrollViewRef;

interface Props {
  /** Draws the header with this title and the arrow that goes back. */
  title?: string;
  /** Stands at the right of the title. */
  right?: ReactNode;
  /** A header of the screen's own, in place of `title` and `right`; `null` for none, where the content starts at the very top. */
  header?: ReactNode;
  /** Of the ground; what is drawn on it follows. */
  dark?: boolean;
  backgroundColor?: string;
  /** `false` where the content scrolls by itself, as lists do. */
  scroll?: boolean;
  scrollRef?: Ref<FrameScroll>;
  /** Which of the children stay in view at the top while the rest scrolls on. */
  stickyHeaderIndices?: number[];
  /** Pull to refresh, busy until the promise ends. */
  onRefresh?: () => Promise<unknown>;
  /** Stays at the bottom, above the home indicator and the keyboard: the screen's main button. */
  footer?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The frame of every screen: header, status bar, safe areas, scrolling and keyboard. A screen fills it:
 *
 *     <ScreenFrame title="收货地址" footer={<Button>保存</Button>}>...</ScreenFrame>
 *     <ScreenFrame title="订单" scroll={false}><FlatListCom ... /></ScreenFrame>
 */
export function ScreenFrame({ title, right, header, dark = false, backgroundColor, ...content }: Props) {
  const color = backgroundColor ?? (dark ? primaryBackgroundColor : colors.page);
  const Content = content.scroll === false ? StillContent : ScrollContent;
  const top =
    header === undefined ? (
      <NavHeader left title={title} right={right} dark={dark} backgroundColor={color} />
    ) : (
      header
    );
  return (
    <DarkGround value={dark}>
      <View style={[styles.fill, { backgroundColor: color }]}>
        {top ?? <BarsOnly title={title} dark={dark} color={color} />}
        <Content {...content} backgroundColor={color} />
      </View>
    </DarkGround>
  );
}

function BarsOnly({ title, dark, color }: { title?: string; dark: boolean; color: string }) {
  useFocusedStatusBar({ barStyle: dark ? 'light-content' : 'dark-content', backgroundColor: color, title });
  return null;
}

/** What a footer leaves free of the keyboard, and at least of the screen's end. */
const BELOW_FOOTER = 12;

/** How far a footer sinks into the keyboard: there it needs no room for the home indicator. */
const useSinking = () => Math.max(0, useSafeAreaInsets().bottom - BELOW_FOOTER);

function StillContent(props: Props) {
  const { footer, contentStyle, backgroundColor, children } = props;
  const sinking = useSinking();
  const content = <View style={[styles.fill, contentStyle]}>{children}</View>;
  if (!('footer' in props)) return content;
  // The content stays as it is when a footer comes or goes. Without one the keyboard lifts nothing.
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={footer ? -sinking : -Infinity}
      style={styles.fill}
    >
      {content}
      {footer && <Footer backgroundColor={backgroundColor}>{footer}</Footer>}
    </KeyboardAvoidingView>
  );
}

function ScrollContent({
  scrollRef,
  stickyHeaderIndices,
  onRefresh,
  footer,
  contentStyle,
  backgroundColor,
  children,
}: Props) {
  const sinking = useSinking();
  const [footerHeight, setFooterHeight] = useState(0);
  const end = useBottomSpace();
  const refreshControl = useRefreshControl(onRefresh);
  return (
    <>
      <KeyboardAwareScrollView
        ref={scrollRef}
        stickyHeaderIndices={stickyHeaderIndices}
        style={styles.fill}
        contentContainerStyle={[styles.grow, { paddingBottom: footer ? 16 : end }, contentStyle]}
        bottomOffset={16 + footerHeight}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentInsetAdjustmentBehavior="never"
        showsVerticalScrollIndicator={false}
        refreshControl={refreshControl}
      >
        {children}
      </KeyboardAwareScrollView>
      {footer && (
        <KeyboardStickyView
          offset={{ opened: sinking }}
          onLayout={event => setFooterHeight(event.nativeEvent.layout.height)}
        >
          <Footer backgroundColor={backgroundColor}>{footer}</Footer>
        </KeyboardStickyView>
      )}
    </>
  );
}

/** The keyboard lifts it over the content. */
function Footer({ backgroundColor, children }: Pick<Props, 'backgroundColor' | 'children'>) {
  const paddingBottom = useBottomSpace(BELOW_FOOTER);
  return <View style={[styles.footer, { paddingBottom, backgroundColor }]}>{children}</View>;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  footer: { paddingHorizontal: 16, paddingTop: 12 },
});
