import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AppointmentSession } from '../shared/api/records';
import { formatHour } from '../shared/rules/texts';
import { AppointmentAvatar } from '../shared/ui/AppointmentAvatar';
import { TimeBox } from '../shared/ui/TimeBox';
import { sessionActionText, sessionSeatText } from './courseView';

interface Props {
  session: AppointmentSession;
  onOpen: (session: AppointmentSession) => void;
}

/** One time at which the course takes place. */
export const CourseSessionCard = memo(({ session, onOpen }: Props) => {
  const { teacherName, teacherAvatarUrl, roomName, hourCost } = session;
  const meta = [`${formatHour(hourCost)} 课时`, sessionSeatText(session)].filter(Boolean).join(' · ');
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onOpen(session)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <TimeBox session={session} />
      <View style={styles.fill}>
        <View style={styles.teacher}>
          <AppointmentAvatar name={teacherName} uri={teacherAvatarUrl} size={16} />
          <Text numberOfLines={1} style={styles.who}>
            {teacherName || '老师待定'} · {roomName || '场地待定'}
          </Text>
        </View>
        <Text numberOfLines={1} style={styles.meta}>
          {meta}
        </Text>
      </View>
      <Text style={styles.action}>{sessionActionText(session)}</Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.7 },
  fill: { flex: 1, minWidth: 0, gap: 5 },
  teacher: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  who: { flexShrink: 1, color: '#111827', fontSize: 14 },
  meta: { color: '#6B7280', fontSize: 13 },
  action: {
    overflow: 'hidden',
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 15,
    color: '#FFFFFF',
    fontSize: 13,
    fontWeight: '600',
    backgroundColor: '#111827',
  },
});
