/*
 * Draws one pressable card with an icon, a title and a line that joins the teacher's name to what
 * the workbench offers. It doesn't check whether the member teaches: the caller must render it for
 * teachers only, and decides what a press opens. A missing name counts as an empty text, which
 * leaves the rest of the line in place.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { cardBackgroundColor } from '@/config/config';
import { written } from '@/i18n/written';

/** The way to the workbench, for members who teach. */
export const TeacherEntry = ({ name = '', onPress }: { name?: string; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.card}>
    <View style={styles.icon}>
      <LucideIcon name="clipboard-check" size={22} color={colors.white} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.title}>老师工作台</Text>
      <Text numberOfLines={1} style={styles.desc}>
        {written(name)}
        {' · 课表、预约、请假和反馈'}
      </Text>
    </View>
    <LucideIcon name="chevron-right" size={20} color="rgba(255,255,255,0.5)" />
  </Press>
);

/**
 * `texts` takes all the width between icon and arrow, which keeps the arrow at the right edge and
 * makes a long name end within its one line.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 16,
    backgroundColor: cardBackgroundColor,
  },
  icon: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.brand,
  },
  texts: { flex: 1, gap: 4 },
  title: { color: colors.white, fontSize: 16, fontWeight: '600' },
  desc: { color: colors.nightSecond, fontSize: 12 },
});
