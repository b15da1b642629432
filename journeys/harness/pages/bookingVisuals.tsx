/*
 * Lines up avatars and covers in their variants, so that they can be compared at a glance. All
 * values are fixed, and nothing reacts to taps. The samples differ in whether a picture is given,
 * in size and in which texts are present, which brings out what each part draws without a picture.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppointmentAvatar } from '@/pages/appointment/shared/ui/AppointmentAvatar';
import { AppointmentCover } from '@/pages/appointment/shared/ui/AppointmentCover';
import { Section } from '../Section';

/**
 * Used by the large and the compact cover alike, so the same picture can be seen in both shapes.
 */
const picture = '/media/picture/course-barre-800x500.png';

/**
 * The five names differ only in their first character, so any difference between those avatars
 * comes from it.
 */
export default function BookingVisuals() {
  return (
    <ScrollView style={styles.page}>
      <Section title="Avatars">
        <View style={styles.row}>
          {['周雨桐', '吴雨桐', '郑雨桐', '王雨桐', '冯雨桐'].map(name => (
            <AppointmentAvatar key={name} name={name} />
          ))}
          <AppointmentAvatar size={56} uri="/media/picture/teacher-t1-200x200.png" />
          <AppointmentAvatar size={18} name="周雨桐" />
        </View>
      </Section>
      <Section title="Covers">
        <AppointmentCover uri={picture} title="把杆塑形" meta="60分钟" style={styles.large} />
        <AppointmentCover title="剧目变奏《吉赛尔》" subtitle="90分钟 · 2 课时" style={styles.large} />
        <AppointmentCover subtitle="周三 18:30" seed="x" showTitle={false} style={styles.large} />
        <View style={styles.row}>
          <AppointmentCover compact uri={picture} style={styles.small} />
          <AppointmentCover compact style={styles.small} />
        </View>
      </Section>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, backgroundColor: '#F4F5F7' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  large: { height: 190, borderRadius: 16 },
  small: { width: 92, height: 92, borderRadius: 12 },
});
