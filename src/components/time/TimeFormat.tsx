import dayjs from 'dayjs';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/Text';

interface TimeFormatProps {
  /** Unix seconds. */
  value?: number | string | null;
  format?: string;
  style?: StyleProp<TextStyle>;
}

/** A server time as a date and time of the phone's zone; nothing for what is no time. */
export function TimeFormat({ value, format = 'YYYY-MM-DD HH:mm:ss', style }: TimeFormatProps) {
  const time = dayjs.unix(Number(value || Number.NaN));
  return <Text style={style}>{time.isValid() ? time.format(format) : ''}</Text>;
}
