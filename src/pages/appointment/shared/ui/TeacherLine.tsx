/*
 * Draws a small avatar with the teacher's name and the room beside it, and says that either is
 * still to be settled where it is missing. The name and the room wrap as two pieces.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import { AppointmentAvatar } from './AppointmentAvatar';
import { INK } from './colors';

interface Props {
  of: { teacherName?: string; teacherAvatarUrl?: string; roomName?: string };
}

/** With whom and where a class takes place. */
export const TeacherLine = ({ of: { teacherName, teacherAvatarUrl, roomName } }: Props) => (
  <View style={styles.line}>
    <AppointmentAvatar name={teacherName} uri={teacherAvatarUrl} size={16} />
    <View style={styles.words}>
      <View style={styles.wrapping}>
        <Text numberOfLines={1} style={[styles.text, styles.teacher]}>
          {written(teacherName) || '老师待定'}
        </Text>
        <View style={styles.room}>
          <Text style={[styles.text, styles.dot]}>·</Text>
          <Text numberOfLines={2} style={[styles.text, styles.place]}>
            {roomName || '场地待定'}
          </Text>
        </View>
      </View>
    </View>
  </View>
);

/**
 * Serves as the dot's width, the row's shift to the left and the name's margin, which must stay
 * equal. The name starts at -13 + 13 = 0, while a room on a line of its own has its dot from -13
 * to 0, where `words` cuts it off.
 */
const DOT = 13;

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  // A room that doesn't fit beside the teacher stands whole on the next line, its dot beyond the edge.
  words: { flexShrink: 1, overflow: 'hidden' },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -DOT },
  teacher: { marginLeft: DOT },
  room: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline' },
  dot: { width: DOT, textAlign: 'center' },
  place: { flexShrink: 1 },
  text: { color: INK, fontSize: 13 },
});
