/*
 * Gives `Choice` the role of a checkbox and connects it to the nearest group through context.
 * Outside a group the context is undefined, and the box keeps its own state.
 */
import { createContext, type ReactNode, use } from 'react';
import { Choice, type ChoiceProps } from './Choice';
import { type ChoiceValue, type Selection, useSelection } from './useSelection';

const CheckboxGroupContext = createContext<Selection | undefined>(undefined);

const Box = (props: ChoiceProps) => <Choice {...props} role="checkbox" group={use(CheckboxGroupContext)} />;

interface GroupProps {
  value?: ChoiceValue[];
  defaultValue?: ChoiceValue[];
  onChange?: (value: ChoiceValue[]) => void;
  disabled?: boolean;
  children?: ReactNode;
}

/**
 * `true` lets several values stand side by side, in the order of choosing.
 */
const Group = (props: GroupProps) => (
  <CheckboxGroupContext value={useSelection(props, true)}>{props.children}</CheckboxGroupContext>
);

export const Checkbox = Object.assign(Box, { Group });
