/*
 * Turns two fixed groups of destinations into one `CellList` each. The login flag from the store
 * decides at each press whether the row's own route or the login screen opens.
 */
import { useAppNavigation } from '@/components/navigation';
import { useStore } from '@/store/hooks';
import { CellList } from '../menu/CellList';

/**
 * `as const` keeps each route a literal type, not a plain string. A group may not be empty, since
 * its first route becomes the list's key.
 */
const groups = [
  [
    { icon: 'inbox', title: '我的订单', route: 'order/list' },
    { icon: 'rotate-ccw', title: '退款/售后', route: 'refund/list' },
    { icon: 'area', title: '收货地址', route: 'user/address/list' },
    { icon: 'cart', title: '购物车', route: 'cart' },
    { icon: 'heart-outline', title: '商品收藏', route: 'collect/goods' },
  ],
  [
    { icon: 'coins', title: '我的积分', route: 'points/index' },
    { icon: 'wallet-outline', title: '我的学分', route: 'balance/index' },
    { icon: 'gift-outline', title: '我的赠品', route: 'user/gift/list' },
    { icon: 'trending-up', title: '我的等级', route: 'user/points' },
    { icon: 'users', title: '我的社群', route: 'user/center' },
  ],
] as const;

/** The ways from the member's tab to what is theirs. A guest is asked to sign in first. */
export function Entries() {
  const navigation = useAppNavigation();
  const login = useStore(state => state.user.login);
  return groups.map(group => (
    <CellList
      key={group[0].route}
      data={group.map(({ icon, title, route }) => ({
        icon,
        title,
        // A guest's chosen route is not passed along to the login screen.
        onPress: () => navigation.navigate(login ? route : 'login'),
      }))}
    />
  ));
}
