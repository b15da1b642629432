import { getColumns, getValueExtend } from '@ant-design/react-native/es/picker-view/columns-extend';
import type { PickerColumn, PickerValue } from '@ant-design/react-native/es/picker-view/PropsType';
import { isValidElement, type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { WheelSheet } from './WheelSheet';

interface PickerProps {
  title?: string;
  /** Options, each with those that belong to it, or, without `cascade`, a list of them for each column. */
  data: PickerColumn | PickerColumn[];
  /** In the place of the wheels where there are no options; without it they are on their way. */
  none?: ReactNode;
  cols?: number;
  cascade?: boolean;
  /** The chosen option of each column. */
  value?: PickerValue[];
  onChange?: (value: PickerValue[]) => void;
  /** What opens it. */
  children: (tools: { toggle: () => void }) => ReactNode;
}

const NONE: PickerValue[] = [];

/** Lets the member choose from one list, or from several that depend on each other. */
export function Picker({
  title,
  none,
  cols = 3,
  cascade = true,
  value = NONE,
  onChange,
  children,
  ...given
}: PickerProps) {
  // A wheel that gets another list, even of the same options, jumps back while it is turned.
  const data = useSteady(given.data);
  // What the wheels show until it is confirmed.
  const [picked, setPicked] = useState<PickerValue[]>();
  const [open, setOpen] = useState(false);
  const shown = picked ?? value;
  const whole = (wanted: PickerValue[]) => getValueExtend(data, wanted, cols, cascade).nextValue;
  const toggle = () => {
    Keyboard.dismiss();
    setPicked(undefined);
    setOpen(!open);
  };
  return (
    <>
      {children({ toggle })}
      <WheelSheet
        open={open}
        title={title}
        none={data.length === 0 && none}
        columns={getColumns(data, shown, cols, cascade)}
        value={shown}
        onSelect={(option, column) =>
          setPicked(now => {
            const next = [...(now ?? value)];
            next[column] = option;
            return whole(next);
          })
        }
        onClose={() => setOpen(false)}
        onConfirm={() => {
          setOpen(false);
          onChange?.(whole(shown));
        }}
      />
    </>
  );
}

/** The list first seen for as long as only copies of it follow. */
function useSteady<Value>(value: Value): Value {
  const [steady, setSteady] = useState(value);
  if (sameContent(steady, value)) return steady;
  setSteady(value);
  return value;
}

function sameContent(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (isValidElement(one) || isValidElement(other)) return false;
  const entries = Object.entries(one);
  const others = new Map(Object.entries(other));
  return (
    entries.length === others.size &&
    entries.every(([key, value]) => others.has(key) && sameContent(value, others.get(key)))
  );
}
