import { Calendar, LocaleConfig } from 'react-native-calendars';
import { colors } from '@/config/colors';
import { getCurrentLocale, type Locale, onLocale } from '@/i18n/locale';
import type { SignedDay } from '@/services/checkin';
import { marksOf } from './days';

const zhMonths = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'].map(
  name => `${name}月`,
);
const zhDays = ['日', '一', '二', '三', '四', '五', '六'];

LocaleConfig.locales.zh = {
  monthNames: zhMonths,
  monthNamesShort: zhMonths,
  dayNames: zhDays,
  dayNamesShort: zhDays,
  today: '今天',
};
const follow = (locale: Locale) => {
  LocaleConfig.defaultLocale = locale === 'en-US' ? '' : 'zh';
};
follow(getCurrentLocale());
onLocale(follow);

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
    monthFormat={getCurrentLocale() === 'en-US' ? 'MMMM yyyy' : 'yyyy年 M月'}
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
