/*
 * Wraps any control in a form row. The row can't see that control's focus, so the parent reports
 * it through the ref's `setFocus`.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { FormRow, type FormRowProps } from './FormRow';
import type { FocusHandle } from './InputItem';

interface FormItemProps extends FormRowProps {
  ref?: Ref<FocusHandle>;
  value?: string;
  children?: ReactNode;
}

/** A row of an account form around any control. */
export function FormItem({ ref, value, ...row }: FormItemProps) {
  const [focused, setFocus] = useState(false);
  useImperativeHandle(ref, () => ({ setFocus }), []);
  // `children` reaches the row inside `row`.
  return <FormRow {...row} filled={!!value} focused={focused} />;
}
