/*
 * Gives `Choice` the role of a radio and lets a group hold one value at most, with null for none.
 */
import { createContext, type ReactNode, use } from 'react';
import { usePropsValue } from '../usePropsValue';
import { Choice, type ChoiceProps } from './Choice';
import type { ChoiceValue, Selection } from './useSelection';

const RadioGroupContext = createContext<Selection | undefined>(undefined);

const Button = (props: Omit<ChoiceProps, 'indeterminate'>) => (
  <Choice {...props} role="radio" group={use(RadioGroupContext)} />
);

interface GroupProps {
  value?: ChoiceValue | null;
  defaultValue?: ChoiceValue | null;
  onChange?: (value: ChoiceValue) => void;
  disabled?: boolean;
  children?: ReactNode;
}

function Group({ value, defaultValue = null, onChange, disabled, children }: GroupProps) {
  const [chosen, choose] = usePropsValue<ChoiceValue | null>({
    value,
    defaultValue,
    // Null stands for "none chosen" inside the group and is kept from the owner's `onChange`.
    onChange: next => next !== null && onChange?.(next),
  });
  // The single value is offered as a list of one or none, the shape `Choice` expects. `uncheck`
  // does nothing, so pressing the chosen radio keeps it.
  return (
    <RadioGroupContext
      value={{ value: chosen === null ? [] : [chosen], check: choose, uncheck: () => undefined, disabled }}
    >
      {children}
    </RadioGroupContext>
  );
}

export const Radio = Object.assign(Button, { Group });
