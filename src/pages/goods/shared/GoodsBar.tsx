/*
 * Lays out a fixed set of small icon buttons and, to their right, whatever buying buttons the
 * caller passes as children. `GoodsBar` takes the collected state and its toggle from
 * `useCollected`, and asks for a login before it opens the cart. It also works out how much room
 * the buying buttons need, so that the row can wrap when the screen is narrow or the text is
 * large.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { contactCustomerService } from '@/components/customerService';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useBottomSpace } from '@/components/useBottomSpace';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { useTextScale } from '@/theme/fonts';
import { useCollected } from './useCollected';

interface Props {
  goodsId: number;
  /**
   * The route that the cart button opens, handed to `navigate` as it is.
   */
  cart: 'cart' | 'cart/list';
  /** Units in the cart. */
  cartNum?: number;
  /** The buttons that buy. */
  children: ReactNode;
}

/** The bar below a goods: keep it, ask about it, see the cart, and buy. */
export function GoodsBar({ goodsId, cart, cartNum, children }: Props) {
  const navigation = useAppNavigation();
  const ensureLogin = useEnsureLogin();
  const [collected, toggle] = useCollected(goodsId);
  // `Children.toArray` drops null and booleans, so a button left out by a condition is not
  // counted. On a bar 375 wide, 20 of padding, three buttons of 46 and a margin of 8 leave 209:
  // two buttons at text scale 1 need 200 and fit, while at 1.2 they need 240 and wrap to the next
  // row.
  const least = Children.toArray(children).length * BUY_WIDTH * useTextScale();
  return (
    <View style={[styles.bar, { paddingBottom: useBottomSpace(8) }]}>
      <BarButton
        repeats
        icon="heart"
        label="收藏"
        filled={collected}
        accessibilityLabel={tx(collected ? '取消收藏' : '收藏')}
        onPress={toggle}
      />
      <BarButton icon="message1" label="客服" onPress={contactCustomerService} />
      <BarButton
        icon="cart"
        label="购物车"
        count={cartNum}
        onPress={() => ensureLogin() && navigation.navigate(cart)}
      />
      <View style={[styles.buttons, { minWidth: least }]}>{children}</View>
    </View>
  );
}

interface ButtonProps {
  icon: IconName;
  label: string;
  filled?: boolean;
  count?: number;
  /**
   * This, the accessibility label and `onPress` are not read by `BarButton`; they go on to `Press`
   * through the rest props.
   */
  repeats?: boolean;
  accessibilityLabel?: string;
  onPress: () => void;
}

/**
 * `count` falls back to 0, which hides the badge, so the buttons without a number simply leave it
 * out. A count of 99 is shown as it is, and 100 becomes 99+.
 */
function BarButton({ icon, label, filled = false, count = 0, ...press }: ButtonProps) {
  const color = filled ? colors.brand : colors.text;
  return (
    <Press {...press} style={styles.button}>
      <LucideIcon name={icon} size={20} color={color} fill={filled ? color : 'none'} />
      <Text style={styles.label}>{label}</Text>
      {count > 0 && <Text style={styles.count}>{count > 99 ? '99+' : count}</Text>}
    </Press>
  );
}

/** Where two that are this wide find no room, they take a row of their own. */
const BUY_WIDTH = 100;

/**
 * The badge's line height equals its height to centre the digits, and `overflow` clips its
 * background to the round corners.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: 4,
    paddingTop: 8,
    paddingHorizontal: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  button: { width: 46, height: 44, alignItems: 'center', justifyContent: 'center', gap: 3 },
  label: { color: colors.second, fontSize: 10 },
  count: {
    position: 'absolute',
    top: -2,
    right: 0,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: colors.brand,
    fontSize: 11,
    lineHeight: 18,
    textAlign: 'center',
  },
  buttons: { flex: 1, flexDirection: 'row', gap: 8, marginLeft: 8 },
});
