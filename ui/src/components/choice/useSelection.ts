import { usePropsValue } from '../usePropsValue';

export type ChoiceValue = string | number;

/** What a group offers its members. */
export interface Selection {
  value: readonly ChoiceValue[];
  check(value: ChoiceValue): void;
  uncheck(value: ChoiceValue): void;
  disabled?: boolean;
}

interface Options {
  value?: ChoiceValue[];
  defaultValue?: ChoiceValue[];
  onChange?: (value: ChoiceValue[]) => void;
  disabled?: boolean;
}

const none: ChoiceValue[] = [];

/** The chosen values in the order in which they were chosen; one at most unless `multiple`. */
export function useSelection(options: Options, multiple: boolean): Selection {
  const [value, setValue] = usePropsValue({ ...options, defaultValue: options.defaultValue ?? none });
  return {
    value,
    check: added => setValue(now => (multiple ? [...now, added] : [added])),
    uncheck: removed => setValue(now => now.filter(one => one !== removed)),
    disabled: options.disabled,
  };
}
