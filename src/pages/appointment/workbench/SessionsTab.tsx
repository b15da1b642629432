/*
 * Lists the teacher's sessions as cards, earliest first, each with its time, its places and a
 * button to its roster. The parent calls this only with sessions that were read, so an empty list
 * here means that there are none. Opening a roster is left to the parent, which gets the whole
 * session.
 */
import { StyleSheet, View } from 'react-native';
import { SmallButton } from '@/components/SmallButton';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { AppointmentSession } from '../shared/api/records';
import { sessionPlaces, sessionTitle } from '../shared/rules/scheduleRules';
import { sortByStartAt } from '../shared/time/classTimes';
import { BODY, INK, MUTED } from '../shared/ui/colors';
import { IconTile } from '../shared/ui/IconTile';
import { Tag } from '../shared/ui/Tag';
import { Card, NoRecords } from './cards';
import { canceledText, sessionTime } from './workbenchTexts';

interface Props {
  sessions: AppointmentSession[];
  timeZone: string;
  onOpenRoster: (session: AppointmentSession) => void;
}

/** The teacher's classes of the coming days. */
export function SessionsTab({ sessions, timeZone, onOpenRoster }: Props) {
  // Sorts a copy, because sort works in place and the array belongs to the parent, which goes on
  // using it.
  const sorted = [...sessions].sort(sortByStartAt);
  if (sorted.length === 0) return <NoRecords title="暂无近期课表" />;
  // Returns a bare array without a view around it, so the space between cards has to come from the
  // cards or the parent.
  return sorted.map(session => <SessionCard key={session.id} {...{ session, timeZone, onOpenRoster }} />);
}

const SessionCard = ({
  session,
  timeZone,
  onOpenRoster,
}: Omit<Props, 'sessions'> & { session: AppointmentSession }) => {
  // An empty text means that there is nothing to tell, and then no tag is drawn. Canceled sessions
  // stay in the list with their tag and keep the button to the roster.
  const canceled = canceledText(session);
  return (
    <Card>
      <View style={styles.row}>
        <IconTile name="calendar-days" size={20} />
        <View style={styles.fill}>
          <View style={styles.head}>
            <Text style={styles.title}>{written(sessionTitle(session))}</Text>
            {canceled !== '' && <Tag text={canceled} />}
          </View>
          <Text style={styles.time}>{sessionTime(session, timeZone)}</Text>
          <Text style={styles.text}>{sessionPlaces(session)}</Text>
        </View>
      </View>
      <SmallButton kind="soft" icon="users" label="查看预约名单" onPress={() => onOpenRoster(session)} />
    </Card>
  );
};

/**
 * The title may shrink and the head may wrap, so a long title doesn't push the tag out of the
 * card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginBottom: 6 },
  fill: { flex: 1, minWidth: 0, gap: 3 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
  title: { flexShrink: 1, color: INK, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  time: { color: BODY, fontSize: 14, lineHeight: 20 },
  text: { color: MUTED, fontSize: 13, lineHeight: 18 },
});
