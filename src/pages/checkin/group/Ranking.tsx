/*
 * Loads a group's ranking and lists its members with their places, under a line with the member's
 * own figures. The list keeps the order of the reply, and a place is simply the index plus one, so
 * nothing is sorted or numbered by the server's own places here. Its scroll events go to the
 * onScroll passed in, which lets the head above follow this page.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { Loaded } from '@/components/Loaded';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import emptyPicture from '@/images/fetchStatus/note_empty.png';
import { checkinService, type HonourRanking } from '@/services/checkin';
import { useStore } from '@/store/hooks';
import { lookStyles } from '@/theme/look';
import { listOf } from '@/utils/listOf';
import type { PageScroll } from './useCollapsing';

interface Props extends PageScroll {
  groupId: number;
}

/** The members of a group by their honours, the best first. */
export function Ranking({ groupId, coveredTop, onScroll }: Props) {
  const login = useStore(state => state.user.login);
  // The subject ties what is loaded to the group, so a change of groupId concerns the request as
  // well as the key.
  const load = useLoad(signal => checkinService.ranking({ id: groupId }, { signal }), {
    subject: groupId,
    onReturn: true,
  });
  // Without a value the outer view keeps what Loaded shows clear of the head. Once there is one,
  // the padding moves into the list's content, so that rows can scroll beneath the head; keeping
  // both would push the rows down twice.
  return (
    <View style={[fixed.fill, !load.value && { paddingTop: coveredTop }]}>
      <Loaded load={load}>
        {ranking => (
          <FlatList
            data={listOf(ranking.list)}
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item, index }) => <Row member={item} place={index + 1} />}
            ListHeaderComponent={login && ranking.total_number > 0 ? <Own ranking={ranking} /> : undefined}
            ListEmptyComponent={<ListEmptyView source={emptyPicture} desc="暂无荣誉值排名" />}
            onScroll={onScroll}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[fixed.list, { paddingTop: coveredTop }]}
          />
        )}
      </Loaded>
    </View>
  );
}

/**
 * Drawn for a logged-in member only, and only when total_number is above 0.
 */
function Own({ ranking: { total_honours, ranking_number } }: { ranking: HonourRanking }) {
  const styles = useStyles();
  // `as const` keeps each pair a tuple, so that title stays a string and can serve as the key. A
  // figure of 0 is shown as '-', like one that is missing.
  const figures = [
    ['我的荣耀值：', total_honours],
    ['排名：', ranking_number],
  ] as const;
  return (
    <View style={styles.own}>
      {figures.map(([title, figure]) => (
        <View key={title} style={fixed.figure}>
          <Text style={styles.ownTitle}>{title}</Text>
          <Text style={styles.ownFigure}>{String(figure || '-')}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Backgrounds for places 1, 2 and 3, in this order.
 */
const BADGES = ['#D9A93A', '#9AA3AE', '#B4744A'];

function Row({
  member: { user, total_honours },
  place,
}: {
  member: HonourRanking['list'][number];
  place: number;
}) {
  const styles = useStyles();
  // Place 1 reads index 0. Place 4 reads index 3, which is undefined, so its number gets no
  // background and takes the muted text of the theme.
  const badge = BADGES[place - 1];
  return (
    <View style={fixed.row}>
      <View style={[fixed.place, badge !== undefined && { backgroundColor: badge }]}>
        <Text style={badge ? fixed.badge : styles.place}>{String(place)}</Text>
      </View>
      <PublicAvatar avatar={user?.avatar} size={44} />
      <Text numberOfLines={1} style={styles.name}>
        {written(user?.nickname)}
      </Text>
      <Text style={styles.honours}>{String(total_honours)}</Text>
    </View>
  );
}

const fixed = StyleSheet.create({
  fill: { flex: 1 },
  list: { flexGrow: 1, paddingBottom: 100 },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingVertical: 10 },
  place: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  badge: { color: colors.white, fontSize: 13, fontWeight: '700' },
});

const useStyles = lookStyles(look => ({
  own: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 16,
    borderRadius: 18,
    backgroundColor: look.card,
  },
  ownTitle: { color: look.body, fontSize: 14 },
  ownFigure: { color: look.ink, fontSize: 20, fontWeight: '700' },
  place: { color: look.muted, fontSize: 14 },
  name: { flex: 1, color: look.ink, fontSize: 15 },
  honours: { color: look.ink, fontSize: 16, fontWeight: '600' },
}));
