/*
 * Connects a field to react-hook-form and flattens what a row needs into one object; `message` is
 * undefined while the field has no error, or one without a text.
 */
import {
  type Control,
  type FieldPath,
  type FieldValues,
  type RegisterOptions,
  useController,
} from 'react-hook-form';

/** What ties a row to a field of the form. */
export function useRow<Values extends FieldValues, Name extends FieldPath<Values>>(
  control: Control<Values>,
  name: Name,
  rules?: Omit<RegisterOptions<Values, Name>, 'disabled' | 'setValueAs' | 'valueAsDate' | 'valueAsNumber'>,
) {
  const { field, fieldState } = useController({ control, name, rules });
  const { ref, value, onChange, onBlur } = field;
  return { ref, value, onChange, onBlur, message: fieldState.error?.message };
}
