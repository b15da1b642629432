/*
 * Floats a navigation bar over the top of the page instead of taking room above it. `solid`
 * switches the icons between white on dark discs and dark on a plain ground, and `follow` adds
 * animated styles for the bar and its white ground. A caller that scrolls passes both from
 * `useScrolledHeader`; one without scrolling can pass `solid` alone.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { NavHeader } from '@/components/header/NavHeader';
import type { useScrolledHeader } from '@/components/header/useScrolledHeader';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useGoBack } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { MoreAction } from './MoreAction';

interface Props {
  /**
   * Without `follow` the white ground is drawn only when this is true. With `follow` it stays
   * mounted whatever the value, so that its animated style can act before the switch.
   */
  solid: boolean;
  /** The white bar comes with the scroll of the page below. */
  follow?: ReturnType<typeof useScrolledHeader>['styles'];
  /**
   * Goes to `NavHeader` as `pageTitle` in any case; it becomes visible text only when `titled` and
   * `solid` are both true.
   */
  title?: string;
  /** The bar shows the title. */
  titled?: boolean;
}

/** The way back and the menu: on discs of their own over a picture, or on a white bar. */
export function GoodsHeader({ solid, follow, title = '商品详情', titled = false }: Props) {
  const goBack = useGoBack();
  // Both looks have the same 36 by 36 box, so the buttons do not move when the header switches.
  const look = solid ? styles.plain : styles.disc;
  const color = solid ? colors.text : colors.white;
  return (
    <Animated.View style={[styles.over, follow?.header]}>
      {(follow || solid) && <Animated.View style={[styles.ground, follow?.ground]} />}
      <NavHeader
        transparent
        pageTitle={title}
        horizontalInset={INSET}
        left={
          <Press accessibilityLabel={tx('返回')} onPress={goBack} style={look}>
            <LucideIcon name="chevron-left" size={solid ? 26 : 22} color={color} />
          </Press>
        }
        title={
          titled &&
          solid && (
            <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
              {written(title)}
            </Text>
          )
        }
        right={
          <MoreAction>
            <View style={look}>
              <LucideIcon name="more-horizontal" size={solid ? 26 : 20} color={color} />
            </View>
          </MoreAction>
        }
      />
    </Animated.View>
  );
}

/**
 * Also part of the title's side margin: 12 + 36 + 8 = 56 on either side keeps a long title clear
 * of the buttons.
 */
const INSET = 12;
const DISC = 36;
/**
 * `as const` keeps 'center' a literal type, which the style types ask for once this is spread into
 * a sheet.
 */
const disc = { width: DISC, height: DISC, alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  title: {
    flexShrink: 1,
    marginHorizontal: INSET + DISC + 8,
    color: colors.text,
    fontSize: 14,
    lineHeight: 18,
    fontWeight: '500',
    textAlign: 'center',
  },
  plain: disc,
  disc: { ...disc, borderRadius: 18, backgroundColor: 'rgba(0,0,0,0.35)' },
});
