import KitPicker from '@ant-design/react-native/es/picker';
import { type ComponentProps, isValidElement, useState } from 'react';
import { usePickerPopup } from './usePickerPopup';

type PickerProps = Omit<ComponentProps<typeof KitPicker>, 'ref'>;

const joined = (labels: string[]) => labels.join(',');

/**
 * The kit's picker forgets a choice that is not confirmed yet when it gets a new list, even of the same options, as
 * from a screen that draws again with each second. And it still relies on default properties that React dropped.
 */
export function Picker({ value, data, ...rest }: PickerProps) {
  return (
    <KitPicker
      triggerType="onPress"
      format={joined}
      {...rest}
      {...usePickerPopup(rest)}
      value={useSteady(value)}
      data={useSteady(data)}
    />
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
