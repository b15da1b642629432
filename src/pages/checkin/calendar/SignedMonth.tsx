/*
 * Draws a month as rows of weeks and reports when the member turns to another. It keeps no state:
 * arrows and swipes both go through `turn` to onMonth, and the grid changes when the caller passes
 * the new month back. weeksOf lays the signed days out in weeks, and an empty place in a week
 * keeps its cell.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import type { SignedDay } from '@/services/checkin';
import { weeksOf } from './days';

interface Props {
  /** "YYYY-MM". */
  month: string;
  /** "YYYY-MM-DD". */
  today: string;
  /**
   * Missing until the month has loaded; the grid is drawn all the same.
   */
  signed?: SignedDay[];
  onMonth: (month: string) => void;
}

const WEEKDAYS = ['日', '一', '二', '三', '四', '五', '六'];
const MONTHS = [
  '一月',
  '二月',
  '三月',
  '四月',
  '五月',
  '六月',
  '七月',
  '八月',
  '九月',
  '十月',
  '十一月',
  '十二月',
];
/**
 * How far a swipe must go beyond: exactly 50 doesn't turn the page.
 */
const SWIPE = 50;

/** A month with the days on which the member has signed in. A swipe turns to the next. */
export function SignedMonth({ month, today, signed, onMonth }: Props) {
  // Counts from the first, a day each month has, so no short month can shift the result. One month
  // after December is January of the next year.
  const turn = (months: number) => onMonth(dayjs(`${month}-01`).add(months, 'month').format('YYYY-MM'));
  // The pan takes over only after 20 points sideways, so that a drag up or down still scrolls the
  // list around it. The touchAction below leaves the same room in a browser.
  const swipe = usePanGesture({
    activeOffsetX: [-20, 20],
    // A worklet runs on the UI thread, while `turn` ends in React state, so it has to be scheduled
    // back on the JS thread. A drag of -60 goes to the next month, 60 to the one before, and 40
    // does nothing.
    onDeactivate: ({ translationX }) => {
      'worklet';
      if (Math.abs(translationX) > SWIPE) scheduleOnRN(turn, translationX < 0 ? 1 : -1);
    },
  });
  // The month keeps its leading zero: "03" becomes 3 and, less one, index 2, which is 三月.
  const [year, number] = month.split('-');
  // Screen readers skip the row of weekdays, since each day speaks its own full date.
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View>
        <View style={styles.row}>
          <Arrow icon="chevron-left" label="上个月" onPress={() => turn(-1)} />
          <Text accessibilityRole="header" style={styles.title}>
            {`${year}年 ${MONTHS[Number(number) - 1]}`}
          </Text>
          <Arrow icon="chevron-right" label="下个月" onPress={() => turn(1)} />
        </View>
        <View aria-hidden style={styles.row}>
          {WEEKDAYS.map(day => (
            <Text key={day} style={styles.weekday}>
              {day}
            </Text>
          ))}
        </View>
        {weeksOf(month, signed).map((week, index) => (
          <View key={index} style={styles.row}>
            {week.map((day, weekday) => (
              <View key={weekday} style={styles.cell}>
                {day && <Day {...day} today={day.date === today} />}
              </View>
            ))}
          </View>
        ))}
      </View>
    </GestureDetector>
  );
}

interface ArrowProps {
  icon: 'chevron-left' | 'chevron-right';
  label: string;
  onPress: () => void;
}

const Arrow = ({ icon, label, onPress }: ArrowProps) => (
  <Press repeats accessibilityLabel={tx(label)} onPress={onPress} style={styles.arrow}>
    <LucideIcon name={icon} size={20} color={colors.white} />
  </Press>
);

const Day = ({ date, signed, today }: { date: string; signed: boolean; today: boolean }) => {
  // Numbers drop the leading zeros, so "07" is shown and spoken as 7.
  const [, month, number] = date.split('-').map(Number);
  // What doesn't apply is false here and is filtered out before the words are joined. This carries
  // in speech what the colours below show.
  const spoken = [tx(`${month}月${number}日`), today && tx('今天'), signed && tx('已打卡')];
  return (
    <View
      accessible
      role="img"
      aria-label={spoken.filter(Boolean).join(' ')}
      style={[styles.day, signed && styles.signed]}
    >
      <Text style={[styles.number, today && styles.today, signed && styles.signedNumber]}>
        {String(number)}
      </Text>
    </View>
  );
};

/**
 * Weekdays and cells each take an equal share of the row, which keeps the columns in line. On a
 * signed day that is also today, signedNumber comes last and its black wins over the green, as the
 * disc behind it is white.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, color: colors.white, fontSize: 16, textAlign: 'center' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  weekday: { flex: 1, paddingVertical: 8, color: colors.nightSecond, fontSize: 13, textAlign: 'center' },
  cell: { flex: 1, height: 46, alignItems: 'center', justifyContent: 'center' },
  day: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  number: { color: colors.white, fontSize: 16 },
  today: { color: '#4CAF50', fontWeight: '600' },
  signed: { backgroundColor: colors.white },
  signedNumber: { color: colors.black, fontWeight: '600' },
});
