import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { FlatListCom } from '@/components/list/FlatListCom';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import emptyPicture from '@/images/fetchStatus/topic_empty.png';
import { periodOf } from '@/pages/checkin/shared/period';
import { type CheckinGroup, checkinService } from '@/services/checkin';
import { lookStyles } from '@/theme/look';
import { windowWidth } from '@/theme/styles';
import { Time } from '@/utils/time';

/** The groups that the member has joined. */
export const JoinedGroups = () => (
  <FlatListCom
    service={checkinService.joinList}
    renderItem={drawGroup}
    emptyProps={{ source: emptyPicture, desc: '尚未参加打卡活动' }}
    contentContainerStyle={fixed.list}
  />
);

const drawGroup = ({ item }: { item: CheckinGroup }) => <JoinedGroup group={item} />;

const STATES = ['未开始', '进行中', '已结束'];
const WIDTH = windowWidth - 32;

function JoinedGroup({ group }: { group: CheckinGroup }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { id, title, img, start_time, end_time, consecutive_days = 0, cumulative_days = 0 } = group;
  return (
    <Press
      accessibilityRole="link"
      onPress={() => navigation.push('checkin/detail', { id, nav_title: title })}
      style={styles.card}
    >
      <ImageCache source={{ uri: img }} style={fixed.cover} />
      <View style={fixed.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.days}>{`连续打卡 ${consecutive_days} 天 · 累计打卡 ${cumulative_days} 天`}</Text>
        <View style={fixed.foot}>
          <Text numberOfLines={1} style={styles.period}>
            {periodOf(group)}
          </Text>
          <Text style={fixed.state}>{STATES[Time.status(start_time, end_time)]}</Text>
        </View>
      </View>
    </Press>
  );
}

const fixed = StyleSheet.create({
  list: { paddingTop: 12 },
  cover: { width: WIDTH, height: WIDTH / 2 },
  texts: { gap: 6, padding: 16 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  state: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: colors.brand,
    fontSize: 11,
  },
});

const useStyles = lookStyles(look => ({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: look.card,
  },
  title: { color: look.ink, fontSize: 16, fontWeight: '600' },
  days: { color: look.body, fontSize: 14 },
  period: { flexShrink: 1, color: look.faint, fontSize: 12 },
}));
