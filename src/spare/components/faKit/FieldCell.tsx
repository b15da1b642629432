import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FormRow } from '@/components/form/FormRow';

interface FieldCellProps {
  title?: string;
  /** A smaller line under the title. */
  desc?: string;
  /** The control at the right of the title. */
  right?: ReactNode;
  /** Drawn below the row. */
  children?: ReactNode;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
}

export const FieldCell = ({ title, desc, right, children, leftStyle, rightStyle }: FieldCellProps) => (
  <FormRow title={title} desc={desc} below={children} labelStyle={leftStyle} controlStyle={rightStyle}>
    {right}
  </FormRow>
);
