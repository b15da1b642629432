/*
 * Links form validation to a guarded request: `handleSubmit` calls `run` only with valid values,
 * and `busy` tells the screen that it is under way.
 */
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useWrite } from '@/components/useWrite';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';

interface Sending<Values extends FieldValues> {
  /** Shows what the server refuses. */
  phone: FieldPath<Values>;
  send: (values: Values) => Promise<ApiResponse>;
  onReply?: (reply: ApiResponse) => void;
}

/** Checks the fields and sends them, once at a time. */
export function useSubmit<Values extends FieldValues>(
  { handleSubmit, setError }: UseFormReturn<Values>,
  { phone, send, onReply }: Sending<Values>,
): [submit: () => void, busy: boolean] {
  const [run, busy] = useWrite(async (values: Values) => {
    Keyboard.dismiss();
    const reply = await send(values);
    // A refusal becomes an error on the `phone` field. `onReply` still follows, so it must check
    // for success itself.
    if (!succeeded(reply)) setError(phone, { message: reasonOf(reply) });
    onReply?.(reply);
  });
  return [() => void handleSubmit(run)(), busy];
}
