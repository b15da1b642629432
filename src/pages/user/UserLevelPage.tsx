import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { SmallButton } from '@/components/SmallButton';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { cardBackgroundColor } from '@/config/config';
import { userLevelRuleService } from '@/services/userLevelRule';
import { useDispatch, useStore } from '@/store/hooks';

export const screenProps = { options: standardOptions() };

/** What earns level points, by the key of its rule, and the tab where it is done. */
const tasks = [
  { title: '每日打卡', rule: 'checkin', tab: 'Checkin' },
  { title: '社群点赞', rule: 'checkin_microblog_favorit', tab: 'Checkin' },
  { title: '社群评论', rule: 'checkin_microblog_comment', tab: 'Checkin' },
  { title: '社群发图', rule: 'checkin_microblog_add_img', tab: 'Checkin' },
  { title: '分享文章', rule: 'share_article', tab: 'Article' },
  { title: '课程评论', rule: 'lesson_comment', tab: 'Home' },
  { title: '课程评论点赞', rule: 'lesson_comment_favorit', tab: 'Home' },
] as const;

/** The member's level, and what brings them to the next one. */
export default function UserLevelPage() {
  useMembersOnly();
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const growth = useStore(state => state.user.self.growth_value ?? 0);
  const { level, next_level, commission = 0, day_growth_value } = useStore(state => state.user.assetsInfo);
  const rules = useLoad(signal => userLevelRuleService.list({}, { signal }), { quiet: true });
  useEffect(() => void dispatch({ type: 'user/assetsInfo' }), [dispatch]);

  const given = new Map(rules.value?.list?.map(rule => [rule.model_name, rule.growth_value]));
  const next =
    next_level?.growth_value !== undefined && `，升级还需要 ${next_level.growth_value - growth} 等级积分`;

  return (
    <ScreenFrame dark title="Orvelle代言人" contentStyle={styles.content}>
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
          <Text style={styles.points}>{`+${day_growth_value ?? ''}`}</Text>
        </View>
        {tasks.map(({ title, rule, tab }) => (
          <View key={rule} style={[styles.row, styles.divided]}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.points}>{`+${given.get(rule) ?? ''}`}</Text>
            <SmallButton
              kind="brand"
              label="去看看"
              accessibilityLabel={`${title} 去看看`}
              onPress={() => navigation.navigate(tab)}
            />
          </View>
        ))}
      </View>
    </ScreenFrame>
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
