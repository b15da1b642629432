/*
 * Lists the groups that the member has joined, each with its check-in days beneath. `FlatListCom`
 * does the reading, and `drawGroup` puts a `Days` line into the group's usual list item.
 */
import { StyleSheet } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import { Text } from '@/components/Text';
import emptyPicture from '@/images/fetchStatus/topic_empty.png';
import { CheckinListItem } from '@/pages/checkin/shared/CheckinListItem';
import { type CheckinGroup, checkinService } from '@/services/checkin';
import { useLook } from '@/theme/look';

/** The groups that the member has joined. */
export const JoinedGroups = () => (
  <FlatListCom
    onReturn
    service={checkinService.joinList}
    renderItem={drawGroup}
    emptyProps={{ source: emptyPicture, desc: '尚未参加打卡活动' }}
    contentContainerStyle={styles.list}
  />
);

const drawGroup = ({ item }: { item: CheckinGroup }) => (
  <CheckinListItem group={item}>
    <Days group={item} />
  </CheckinListItem>
);

/**
 * Missing day counts are shown as 0, so a group with 3 consecutive days and no total reads 连续打卡 3
 * 天 · 累计打卡 0 天.
 */
function Days({ group: { consecutive_days, cumulative_days } }: { group: CheckinGroup }) {
  const { body } = useLook();
  return (
    <Text
      style={{ color: body, fontSize: 14 }}
    >{`连续打卡 ${consecutive_days ?? 0} 天 · 累计打卡 ${cumulative_days ?? 0} 天`}</Text>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 12 } });
