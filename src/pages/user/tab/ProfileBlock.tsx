/*
 * Shows avatar, name and level of the member in one pressable row, all read from the store.
 * Without a login the same row invites to sign in, with no avatar passed and no level shown. What
 * a press opens is left to the caller in both cases.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { useStore } from '@/store/hooks';
import { levelTag } from './memberView';

/** Who is signed in, or the way to do so. */
export function ProfileBlock({ onPress }: { onPress: () => void }) {
  // Decides alone between member and guest. A profile still in the store after logout is therefore
  // not shown.
  const login = useStore(state => state.user.login);
  // May be missing while signed in; the name then falls back to a general word for a member, as it
  // does for an empty nickname.
  const profile = useStore(state => state.user.self.profile);
  // An empty text where there is no usable title, which leaves the pill out.
  const level = levelTag(useStore(state => state.user.assetsInfo));
  return (
    <Press onPress={onPress} style={styles.row} pressedStyle={styles.pressed}>
      <PublicAvatar size={60} avatar={login ? profile?.avatar : null} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {login ? written(profile?.nickname) || '会员' : '点击登录'}
        </Text>
        {login && level !== '' && (
          <View style={styles.pill}>
            <Text numberOfLines={1} style={styles.level}>
              {level}
            </Text>
          </View>
        )}
      </View>
      <LucideIcon name="chevron-right" size={20} color="rgba(255,255,255,0.5)" />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 8 },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, color: colors.white, fontSize: 20, fontWeight: '600' },
  pill: {
    flexShrink: 0,
    maxWidth: '50%',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: 'rgba(232,213,165,0.16)',
  },
  level: { color: colors.gold, fontSize: 11 },
});
