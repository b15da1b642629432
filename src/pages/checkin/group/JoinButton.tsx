/*
 * A pill with the member's avatar that opens the group's sign-in calendar, in a large and a small
 * size. A press passes through ensureLogin first, and navigation happens only if that returns a
 * truthy value.
 */
import { StyleSheet } from 'react-native';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { colors } from '@/config/colors';
import { useStore } from '@/store/hooks';

/** Leads to the calendar on which the member signs in to the group. */
export function JoinButton({ groupId, small = false }: { groupId: number; small?: boolean }) {
  // The avatar is taken from self only while logged in; a guest's button hands PublicAvatar
  // undefined.
  const { login, self } = useStore(state => state.user);
  const navigation = useAppNavigation();
  const ensureLogin = useEnsureLogin();
  return (
    <Press
      onPress={() => ensureLogin() && navigation.navigate('checkin/calendar', { id: groupId })}
      style={[styles.button, small && styles.small]}
    >
      <PublicAvatar avatar={login ? self.profile?.avatar : undefined} size={small ? 20 : 28} />
      <Text style={[styles.text, small && styles.smallText]}>参与打卡</Text>
    </Press>
  );
}

/**
 * The small style is laid over the large one and keeps its radius of 25, which is more than half
 * of 30, so the ends stay round.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 50,
    paddingLeft: 12,
    paddingRight: 22,
    borderRadius: 25,
    backgroundColor: colors.brand,
  },
  small: { gap: 5, height: 30, paddingLeft: 5, paddingRight: 10, alignSelf: 'center' },
  text: { color: colors.white, fontSize: 16, fontWeight: '600' },
  smallText: { fontSize: 12 },
});
