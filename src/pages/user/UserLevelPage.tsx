/*
 * Shows the member's level, their points and the tasks that earn more. Level is drawn inside two
 * nested Loaded blocks, because it needs both the member's figures and the list of rules. The
 * point total comes from the store instead and is requested again when the member returns to this
 * screen. Level joins the fixed task list with the loaded rules by key and gives each task a
 * button to its place in the app.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Loaded } from '@/components/Loaded';
import { type AppNavigation, useAppNavigation } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { SmallButton } from '@/components/SmallButton';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useAssetsLoad } from '@/components/useAssets';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useReturn } from '@/components/useReturn';
import { colors } from '@/config/colors';
import { cardBackgroundColor } from '@/config/config';
import { COMMUNITY_GROUP } from '@/services/checkin';
import type { AssetsInfo } from '@/services/user';
import { type LevelRule, userLevelRuleService } from '@/services/userLevelRule';
import { useDispatch, useStore } from '@/store/hooks';
import { listOf } from '@/utils/listOf';

export const screenProps = { options: standardOptions() };

/**
 * Shared by the community tasks for likes, comments and pictures, which all start from the same
 * portal.
 */
const toCommunity = (navigation: AppNavigation) => navigation.navigate('checkin/portal');

/** What earns level points, by the key of its rule, and the way to where it is done. */
const tasks: { title: string; rule: string; open: (navigation: AppNavigation) => void }[] = [
  {
    title: '每日打卡',
    rule: 'checkin',
    // The calendar is opened for one group, so the community's id has to go along.
    open: navigation => navigation.navigate('checkin/calendar', { id: COMMUNITY_GROUP }),
  },
  { title: '社群点赞', rule: 'checkin_microblog_favorit', open: toCommunity },
  { title: '社群评论', rule: 'checkin_microblog_comment', open: toCommunity },
  { title: '社群发图', rule: 'checkin_microblog_add_img', open: toCommunity },
  { title: '分享文章', rule: 'share_article', open: navigation => navigation.navigate('Article') },
  { title: '课程评论', rule: 'lesson_comment', open: navigation => navigation.navigate('Home') },
  { title: '课程评论点赞', rule: 'lesson_comment_favorit', open: navigation => navigation.navigate('Home') },
];

/** The member's level, and what brings them to the next one. */
export default function UserLevelPage() {
  useMembersOnly();
  const dispatch = useDispatch();
  const assets = useAssetsLoad();
  // The signal is passed on to the service so that the request can be aborted from within useLoad.
  const rules = useLoad(signal => userLevelRuleService.list({}, { signal }));
  // The member may have earned some points.
  useReturn(() => dispatch({ type: 'user/self' }));
  // Both load hooks are called above whatever the other's state, so the nesting delays only the
  // drawing: the rules are not held back until the figures are there.
  return (
    <ScreenFrame dark title="Orvelle代言人" contentStyle={styles.content}>
      <Loaded load={assets}>
        {figures => (
          <Loaded load={rules}>{({ list }) => <Level figures={figures} rules={listOf(list)} />}</Loaded>
        )}
      </Loaded>
    </ScreenFrame>
  );
}

/**
 * Missing points give an empty text and not null, because this element's flex: 1 fills the row and
 * keeps the button at its end. Zero is not missing: 0 shows as '+0'.
 */
const Points = ({ given }: { given?: number }) => (
  <Text style={styles.points}>{given === undefined ? '' : `+${given}`}</Text>
);

function Level({ figures, rules }: { figures: AssetsInfo; rules: LevelRule[] }) {
  const navigation = useAppNavigation();
  // The fallback keeps the subtraction below a number while the store has no value yet.
  const growth = useStore(state => state.user.self.growth_value ?? 0);
  const { level, next_level, commission = 0, day_growth_value } = figures;
  // Keyed by model_name, which has to equal a task's rule text. A rule without a task is never
  // looked up, a task without a rule gets undefined and shows no points, and of two rules with the
  // same name the later one counts.
  const given = new Map(rules.map(rule => [rule.model_name, rule.growth_value]));
  // With 500 points for the next level and 320 held, 180 are missing and the label says so.
  // Without a next_level the result is 0 - 320 = -320, which is not above zero, so the addition is
  // left out.
  const missing = (next_level?.growth_value ?? 0) - growth;
  // Becomes false when nothing is missing. The label must keep its || '' then, since a template
  // string would print the word false.
  const next = missing > 0 && `，升级还需要 ${missing} 等级积分`;
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.label}>当前等级积分</Text>
        <Text style={styles.growth}>{String(growth)}</Text>
        <Text style={styles.label}>{`等级：${level?.title ?? ''}${next || ''}`}</Text>
      </View>
      <View style={styles.earned}>
        <LucideIcon name="coins" size={20} color={colors.gold} />
        <Text style={styles.title}>{`当前已获得 ${commission} 积分`}</Text>
      </View>
      <View style={styles.list}>
        <View style={styles.row}>
          <Text accessibilityRole="header" style={styles.title}>
            今日累计积分
          </Text>
          <Points given={day_growth_value} />
        </View>
        {tasks.map(({ title, rule, open }) => (
          <View key={rule} style={[styles.row, styles.divided]}>
            <Text style={styles.title}>{title}</Text>
            <Points given={given.get(rule)} />
            <SmallButton
              kind="brand"
              label="去看看"
              accessibilityLabel={`${title} 去看看`}
              onPress={() => open(navigation)}
            />
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, gap: 16 },
  head: { alignItems: 'center', gap: 8, padding: 24, borderRadius: 20, backgroundColor: colors.brand },
  label: { color: 'rgba(255,255,255,0.85)', fontSize: 14, lineHeight: 20, textAlign: 'center' },
  growth: { color: colors.white, fontSize: 44, lineHeight: 52, fontWeight: '700' },
  earned: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 16,
    borderRadius: 16,
    backgroundColor: cardBackgroundColor,
  },
  list: { paddingHorizontal: 16, borderRadius: 16, backgroundColor: cardBackgroundColor },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 8 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(255,255,255,0.1)' },
  title: { color: colors.white, fontSize: 15 },
  points: { flex: 1, color: colors.price, fontSize: 15, fontWeight: '600' },
});
