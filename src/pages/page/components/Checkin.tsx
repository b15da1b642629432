/*
 * Lists check-in groups in wide rows, each with a line of the members who take part. The groups
 * come through useOwnRows; the line is built from the user list that each group record carries,
 * without a request of its own.
 */
import { StyleSheet, View } from 'react-native';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { Text } from '@/components/Text';
import { CheckinListItem } from '@/pages/checkin/shared/CheckinListItem';
import { type CheckinGroup, checkinService } from '@/services/checkin';
import { useLook } from '@/theme/look';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../renderer/contract';
import { Rows } from '../rows/Rows';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

/** Groups of the community in which members sign in day by day. */
export default function Checkin(props: PageWidgetProps<RowOptions, CheckinGroup[]>) {
  const groups = useOwnRows(props, checkinService.list);
  return <Rows wide rows={groups} draw={drawGroup} />;
}

const drawGroup = (group: CheckinGroup) => (
  <CheckinListItem group={group}>
    <Participants group={group} />
  </CheckinListItem>
);

/**
 * Up to 8 faces are drawn, and the number follows only if the list is longer: 8 members give 8
 * faces alone, 9 give 8 faces and active_user_number, or 9 if that is missing.
 */
const FACES = 8;

function Participants({ group: { active_user_list, active_user_number } }: { group: CheckinGroup }) {
  const { muted } = useLook();
  const text = { color: muted, fontSize: 12 };
  const active = listOf(active_user_list);
  // Without members the whole line goes, its label included.
  if (active.length === 0) return null;
  return (
    <View style={styles.row}>
      <Text style={text}>正在参与</Text>
      {active.slice(0, FACES).map(({ avatar }, index) => (
        <PublicAvatar key={index} avatar={avatar} size={20} />
      ))}
      {active.length > FACES && <Text style={text}>{`${active_user_number ?? active.length}人`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
