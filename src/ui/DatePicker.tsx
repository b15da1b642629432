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
  const [picked, setPicked] = useState<(string | number)[]>();
  const [open, setOpen] = useState(false);
  const shown = dayWithin(picked ? dayOfWheels(picked) : value, minDate, maxDate);
  const parts = convertDateToStringArray(shown, 'day').slice(0, 3);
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
            // Wheels that stop together make one date: between them it may lie outside the month or the limits.
            const next: (string | number)[] = [...((now !== picked && now) || parts)];
            next[column] = option;
            return next;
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
