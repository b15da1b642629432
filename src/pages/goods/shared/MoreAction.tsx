/*
 * Wraps the given element in a popover menu that leads to other screens. `ways` sets the order and
 * look of the entries, and `go` holds what each one does. The popover hands back the value of the
 * chosen entry, which is looked up in `ways` and then run from `go`.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { useStore } from '@/store/hooks';
import { Popover } from '@/ui';

type Way = 'home' | 'search' | 'footprint';

const ways: { way: Way; icon: IconName; label: string }[] = [
  { way: 'home', icon: 'home', label: '首页' },
  { way: 'search', icon: 'search', label: '搜索' },
  { way: 'footprint', icon: 'eye', label: '足迹' },
];

/** A menu with the ways on from a goods. */
export function MoreAction({ children }: { children: ReactElement }) {
  const navigation = useAppNavigation();
  const login = useStore(state => state.user.login);
  // The `Record` makes the compiler demand an action for each `Way`. Nothing demands an entry in
  // `ways`, so one left out there would just not show.
  const go: Record<Way, () => void> = {
    home: () => navigation.navigate('Home'),
    search: () => navigation.navigate('search/result'),
    // Without a login this leads to the login screen instead.
    footprint: () => navigation.navigate(login ? 'user/footprint' : 'login'),
  };
  return (
    <Popover
      accessibilityLabel={tx('更多')}
      onSelect={value => ways.find(({ way }) => way === value && go[way]())}
      overlay={ways.map(({ way, icon, label }) => (
        <Popover.Item key={way} value={way}>
          <LucideIcon name={icon} size={18} color={colors.text} />
          <Text style={styles.label}>{label}</Text>
        </Popover.Item>
      ))}
    >
      {children}
    </Popover>
  );
}

const styles = StyleSheet.create({ label: { color: colors.text, fontSize: 15 } });
