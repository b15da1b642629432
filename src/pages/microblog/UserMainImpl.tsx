/*
 * Shows the member's own side of the community: three counters above two tabs, one with their
 * notes and one with the groups they joined. Counters and tabs stand inside `MembersOnly` and load
 * separately, so neither waits for the other. Each counter is also the link to the screen that
 * lists what it counts.
 */
import { StyleSheet, View } from 'react-native';
import { MembersOnly } from '@/components/MembersOnly';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { checkinService } from '@/services/checkin';
import { lookStyles } from '@/theme/look';
import { JoinedGroups } from './own/JoinedGroups';
import { OwnNotes } from './own/OwnNotes';
import { WriteNote } from './shared/WriteNote';

export const screenProps = { options: standardOptions() };

/**
 * Built once, outside the component, so the tabs and their elements stay the same objects from
 * render to render.
 */
const tabs = [
  { key: 'notes', title: '笔记', component: <OwnNotes /> },
  { key: 'groups', title: '打卡', component: <JoinedGroups /> },
];

/** What the member has done in the community. */
export default function UserMainImpl() {
  return (
    <ScreenFrame title="我的社群" scroll={false} right={<WriteNote color={colors.text} />}>
      <MembersOnly>
        <Counters />
        <CustomTabView tabs={tabs} lazy={false} />
      </MembersOnly>
    </ScreenFrame>
  );
}

function Counters() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { value } = useLoad(signal => checkinService.statistics({}, { signal }), {
    quiet: true,
    onReturn: true,
  });
  // Likes and collections are counted separately for plain and check-in notes, and a missing count
  // is taken as 0: 3 plain and 2 check-in likes show as 5.
  const sum = (mark: 'favorit' | 'collect') =>
    (value?.microblog?.[mark] ?? 0) + (value?.checkin_microblog?.[mark] ?? 0);
  // The route serves as the React key as well, so no two counters may share one.
  const counters = [
    ['我赞过的', sum('favorit'), 'user/favorit'],
    ['我收藏的', sum('collect'), 'user/collect'],
    ['我的勋章', value?.medals_num ?? 0, 'checkin/medals'],
  ] as const;
  // Until there is a value the counts read '–', which keeps an unknown count apart from a true 0.
  return (
    <View style={styles.counters}>
      {counters.map(([title, count, route]) => (
        <Press
          key={route}
          accessibilityRole="link"
          onPress={() => navigation.navigate(route)}
          style={fixed.counter}
        >
          <Text style={styles.count}>{value ? String(count) : '–'}</Text>
          <Text style={styles.title}>{title}</Text>
        </Press>
      ))}
    </View>
  );
}

const fixed = StyleSheet.create({ counter: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 18 } });

const useStyles = lookStyles(look => ({
  counters: { flexDirection: 'row', backgroundColor: look.card },
  count: { color: look.ink, fontSize: 24, fontWeight: '700' },
  title: { color: look.muted, fontSize: 13 },
}));
