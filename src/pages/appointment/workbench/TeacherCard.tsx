/*
 * Draws the card with the teacher's avatar and name above the store and the kind of teaching.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { AppointmentTeacherContext } from '../shared/api/records';
import { AppointmentAvatar } from '../shared/ui/AppointmentAvatar';
import { INK, MUTED } from '../shared/ui/colors';

interface Props {
  /**
   * Undefined means not known yet, and null means known with nothing found. With null the name
   * line reads 未绑定老师, with undefined only 老师.
   */
  context?: AppointmentTeacherContext | null;
  storeName?: string;
}

/** Who teaches, and where. Says nothing of either before it is known. */
export function TeacherCard({ context, storeName }: Props) {
  const teacher = context?.currentTeacher;
  // Anything but true counts as regular teaching, a missing teacher included.
  const kind = teacher?.canSubstitute === true ? '可代课' : '常规授课';
  // Tests for undefined alone, as a check for truthiness would treat null as still loading. Once
  // known, an empty store name gives 门店待确认 followed by the kind, and before that the kind is left
  // out.
  const known = context !== undefined;
  return (
    <View style={styles.card}>
      <AppointmentAvatar name={teacher?.name || '老师'} uri={teacher?.avatarUrl} size={58} />
      <View style={styles.fill}>
        <Text numberOfLines={1} style={styles.name}>
          {written(teacher?.name) || (known ? '未绑定老师' : '老师')}
        </Text>
        <Text numberOfLines={1} style={styles.place}>
          {known ? `${written(storeName) || '门店待确认'} · ${kind}` : '门店待确认'}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 16,
    marginTop: 4,
    padding: 16,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  fill: { flex: 1, minWidth: 0, gap: 4 },
  name: { color: INK, fontSize: 19, lineHeight: 26, fontWeight: '700' },
  place: { color: MUTED, fontSize: 14, lineHeight: 20 },
});
