import {
  convertDateToStringArray,
  generateDatePickerColumns,
} from '@ant-design/react-native/es/date-picker/date-picker-utils';
import { type ReactNode, useState } from 'react';
import { tx } from '@/i18n/tx';
import { dayOfWheels, dayWithin } from './days';
import { WheelSheet } from './WheelSheet';

interface DatePickerProps {
  title?: string;
  value: Date;
  minDate: Date;
  maxDate: Date;
  onChange: (date: Date) => void;
  /** What opens it. */
  children: (tools: { toggle: () => void }) => ReactNode;
}

const label = (type: string, value: number) =>
  tx(type === 'year' ? `${value}年` : type === 'month' ? `${value}月` : `${value}日`);

/** Lets the member choose a day. */
export function DatePicker({ title, value, minDate, maxDate, onChange, children }: DatePickerProps) {
  // What the wheels show until it is confirmed.
  const [picked, setPicked] = useState<Date>();
  const [open, setOpen] = useState(false);
  const within = (day = value) => dayWithin(day, minDate, maxDate);
  const partsOf = (day: Date) => convertDateToStringArray(day, 'day').slice(0, 3);
  const shown = within(picked);
  const parts = partsOf(shown);
  return (
    <>
      {children({
        toggle() {
          setPicked(undefined);
          setOpen(!open);
        },
      })}
      <WheelSheet
        open={open}
        title={title}
        columns={generateDatePickerColumns(parts, minDate, maxDate, 'day', label, undefined)}
        value={parts}
        onSelect={(option, column) =>
          setPicked(now => {
            const next: (string | number)[] = partsOf(within(now));
            next[column] = option;
            return dayOfWheels(next);
          })
        }
        onClose={() => setOpen(false)}
        onConfirm={() => {
          setOpen(false);
          onChange(shown);
        }}
      />
    </>
  );
}
