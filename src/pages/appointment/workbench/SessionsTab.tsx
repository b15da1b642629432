import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { AppointmentSession } from '../shared/api/records';
import { byStart } from '../shared/time/classTimes';
import { IconTile } from '../shared/ui/IconTile';
import { CardAction } from './CardAction';
import { Card, EmptyState } from './parts';
import { formatRange, sessionName } from './workbenchTexts';

interface Props {
  sessions: AppointmentSession[];
  timeZone: string;
  onOpenRoster: (session: AppointmentSession) => void;
}

/** The teacher's classes of the coming days. */
export function SessionsTab({ sessions, timeZone, onOpenRoster }: Props) {
  const sorted = useMemo(() => [...sessions].sort(byStart), [sessions]);
  if (sorted.length === 0) return <EmptyState title="暂无近期课表" />;
  return sorted.map(session => <SessionCard key={session.id} {...{ session, timeZone, onOpenRoster }} />);
}

const SessionCard = ({
  session,
  timeZone,
  onOpenRoster,
}: Omit<Props, 'sessions'> & { session: AppointmentSession }) => {
  const { startAtLocal, startAt, endAtLocal, endAt, roomName, bookedCount, capacity } = session;
  const zone = session.timeZone || timeZone;
  return (
    <Card>
      <View style={styles.row}>
        <IconTile name="calendar-days" size={20} />
        <View style={styles.fill}>
          <Text style={styles.title}>{sessionName(session, '预约课程')}</Text>
          <Text style={styles.time}>{formatRange(startAtLocal || startAt, endAtLocal || endAt, zone)}</Text>
          <Text style={styles.text}>
            {roomName || '场地待定'} · 已约 {bookedCount ?? 0}/{capacity ?? 0}
          </Text>
        </View>
      </View>
      <CardAction icon="users" text="查看预约名单" onPress={() => onOpenRoster(session)} />
    </Card>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginBottom: 6 },
  fill: { flex: 1, minWidth: 0, gap: 3 },
  title: { color: '#111827', fontSize: 16, lineHeight: 22, fontWeight: '600' },
  time: { color: '#374151', fontSize: 14, lineHeight: 20 },
  text: { color: '#6B7280', fontSize: 13, lineHeight: 18 },
});
