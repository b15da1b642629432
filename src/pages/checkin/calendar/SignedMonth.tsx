import { Calendar, LocaleConfig } from 'react-native-calendars';
import { colors } from '@/config/colors';
import type { SignedDay } from '@/services/checkin';
import { marksOf } from './days';

const months = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'].map(
  name => `${name}月`,
);
const days = ['日', '一', '二', '三', '四', '五', '六'];

LocaleConfig.locales.zh = {
  monthNames: months,
  monthNamesShort: months,
  dayNames: days,
  dayNamesShort: days,
  today: '今天',
};
LocaleConfig.defaultLocale = 'zh';

interface Props {
  signed?: SignedDay[];
  /** "YYYY-MM". */
  onMonth: (month: string) => void;
}

/** A month with the days on which the member has signed in. */
export const SignedMonth = ({ signed, onMonth }: Props) => (
  <Calendar
    markingType="custom"
    markedDates={marksOf(signed)}
    monthFormat="yyyy年 M月"
    hideExtraDays
    enableSwipeMonths
    // Its timestamp is midnight in London, which is the month before in America.
    onMonthChange={({ dateString }) => onMonth(dateString.slice(0, 7))}
    theme={theme}
  />
);

const theme = {
  calendarBackground: 'transparent',
  monthTextColor: colors.white,
  dayTextColor: colors.white,
  textSectionTitleColor: colors.nightSecond,
  todayTextColor: '#4CAF50',
  arrowColor: colors.white,
};
