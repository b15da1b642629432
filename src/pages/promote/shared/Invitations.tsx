/*
 * Shows a member's invitations as cards in two columns. The frame and its title are drawn at once,
 * while the list, which gets its entries through promoteService.logList, is mounted when
 * useMembersOnly gives a truthy login. Each entry then passes through drawInvitation, which makes
 * one half-width cell of it.
 */
import { StyleSheet, View } from 'react-native';
import { nightHeader } from '@/components/header/NavHeader';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { FlatListCom } from '@/components/list/FlatListCom';
import { ScreenFrame } from '@/components/ScreenFrame';
import { Text } from '@/components/Text';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import emptyPicture from '@/images/fetchStatus/goods_empty.png';
import { type PromoteLogEntry, promoteService } from '@/services/distribution';
import { dateTime } from '@/utils/time';

/** Whom the member has invited. */
export function Invitations({ title }: { title: string }) {
  const login = useMembersOnly();
  return (
    <ScreenFrame header={nightHeader(title)} scroll={false}>
      {login && (
        <FlatListCom
          service={promoteService.logList}
          numColumns={2}
          renderItem={drawInvitation}
          emptyProps={{ source: emptyPicture, desc: '暂无邀请哦~' }}
          contentContainerStyle={styles.grid}
        />
      )}
    </ScreenFrame>
  );
}

/**
 * The profile and the user may both be missing, so they are read with ?. throughout. Boolean()
 * matters too: a bare 0 or '' as create_time would land directly in the View, and React Native
 * takes strings and numbers inside Text alone.
 */
const drawInvitation = ({ item: { to_user_profile, to_user } }: { item: PromoteLogEntry }) => (
  <View style={styles.cell}>
    <View style={styles.card}>
      <PublicAvatar avatar={to_user_profile?.avatar} size={24} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {written(to_user_profile?.nickname)}
        </Text>
        {Boolean(to_user?.create_time) && (
          <Text style={styles.time}>{`${dateTime(to_user?.create_time)} 加入`}</Text>
        )}
      </View>
    </View>
  </View>
);

/**
 * The grid's 11 and the cell's 5 put cards 16 from the sides; two neighbouring cells leave 5 + 5 =
 * 10 between cards.
 */
const styles = StyleSheet.create({
  grid: { paddingHorizontal: 11, paddingTop: 12 },
  cell: { width: '50%', padding: 5 },
  card: {
    flex: 1,
    flexDirection: 'row',
    gap: 10,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 6 },
  name: { color: colors.text, fontSize: 16, fontWeight: '500' },
  time: { color: colors.faint, fontSize: 12, lineHeight: 17 },
});
