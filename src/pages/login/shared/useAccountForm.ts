import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { TextBoxHandle } from '@/components/form/TextBox';
import { useFields } from '@/components/form/useFields';
import { DEFAULT_PHONE_AREA, getPhoneCountryCode, plainPhone } from '@/components/phoneArea/phoneArea';
import { useWrite } from '@/components/useWrite';
import type { VerifyCodeRequest } from '@/services/verifyCode';
import { useStore } from '@/store/hooks';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';

const empty = { area: DEFAULT_PHONE_AREA, phone: '', code: '', password: '', again: '' };

/** What has been typed; a form has those of the fields that it draws. */
export type Typed = typeof empty;
type Field = keyof Typed;
type Messages = Partial<Record<Field, string>>;

/** Tells what is missing, field by field. */
export const asking =
  (texts: Messages) =>
  (typed: Typed): Messages =>
    Object.fromEntries(Object.entries(texts).filter(([name]) => !typed[name as Field]));

/**
 * A form that begins with a phone number, whose row tells what the studio refuses. It is sent once at a time, and not
 * while `check` finds something wrong, which the rows tell from the first try on.
 */
export function useAccountForm(
  check: (typed: Typed) => Messages,
  send: (account: Typed & { phone_country_code: string }) => Promise<ApiResponse>,
) {
  const areas = useStore(state => state.user.phoneAreaList);
  const { draft, field } = useFields(empty);
  const [tried, setTried] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  const boxes = useRef<Partial<Record<Field, TextBoxHandle | null>>>({});
  const setFocus = (name: Field) => boxes.current[name]?.focus();
  const phone_country_code = getPhoneCountryCode(areas, draft.area);
  const phone = plainPhone(draft.phone, phone_country_code);
  const wrong = check({ ...draft, phone });

  const [submit, busy] = useWrite(async () => {
    setTried(true);
    setRefusal(undefined);
    const first = (Object.keys(empty) as Field[]).find(name => wrong[name]);
    if (first) return setFocus(first);
    Keyboard.dismiss();
    const reply = await send({ ...draft, phone, phone_country_code });
    if (!succeeded(reply)) setRefusal(reasonOf(reply));
  });

  /** Connects a row to its part of the form. */
  const row = (name: Field) => ({
    value: draft[name],
    message: (name === 'phone' && refusal) || (tried ? wrong[name] : undefined),
    onChange(value: string) {
      if (name === 'phone') setRefusal(undefined);
      field(name).onChange(value);
    },
  });
  return {
    areas,
    phone_country_code,
    setFocus,
    busy,
    submit: () => void submit(),
    row,
    /** The same for a row with a text box, which can be led to. */
    textRow: (name: Field) => ({
      ...row(name),
      ref: (box: TextBoxHandle | null) => {
        boxes.current[name] = box;
      },
    }),
    /** Has a code sent to the phone that is typed now. */
    codeFor: (behavior: VerifyCodeRequest['behavior']) => (): VerifyCodeRequest => ({
      channel_type: 'sms',
      behavior,
      receiver: phone,
      phone_country_code,
    }),
  };
}

export type AccountForm = ReturnType<typeof useAccountForm>;
