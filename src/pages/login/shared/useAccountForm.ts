import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { DEFAULT_PHONE_AREA, getPhoneCountryCode } from '@/components/phoneArea/phoneArea';
import { useWrite } from '@/components/useWrite';
import type { VerifyCodeRequest } from '@/services/verifyCode';
import { useStore } from '@/store/hooks';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';

const empty = { area: DEFAULT_PHONE_AREA, phone: '', code: '', password: '', again: '' };

/** What has been typed; a form has those of the fields that it draws. */
type Account = typeof empty & { phone_country_code: string };

/** A form that begins with a phone number, whose row tells what the studio refuses. It is sent once at a time. */
export function useAccountForm(send: (account: Account) => Promise<ApiResponse>) {
  const areas = useStore(state => state.user.phoneAreaList);
  const { control, getValues, handleSubmit, setError, setFocus } = useForm({ defaultValues: empty });
  const callingCode = (area: string) => getPhoneCountryCode(areas, area);

  const [run, busy] = useWrite(async (typed: typeof empty) => {
    Keyboard.dismiss();
    const reply = await send({ ...typed, phone_country_code: callingCode(typed.area) });
    if (!succeeded(reply)) setError('phone', { message: reasonOf(reply) });
  });

  /** Has a code sent to the phone as it is typed now. */
  const codeFor = (behavior: VerifyCodeRequest['behavior']) => (): VerifyCodeRequest => ({
    channel_type: 'sms',
    behavior,
    receiver: getValues('phone'),
    phone_country_code: callingCode(getValues('area')),
  });
  return { areas, control, setFocus, codeFor, busy, submit: () => void handleSubmit(run)() };
}

export type AccountForm = ReturnType<typeof useAccountForm>;
