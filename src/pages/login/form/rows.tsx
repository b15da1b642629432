/*
 * Ties the shared rows to a form of react-hook-form. Each component hands `control` and `name` to
 * `useRow` together with the text for an empty field, and passes the remaining props on to the
 * row. The shared text rows come in as a namespace because the components here bear the same
 * names.
 */
import type { Control, FieldPath, FieldValues } from 'react-hook-form';
import type { TextInputProps } from 'react-native';
import { PhoneAreaRow } from '@/components/form/choiceRows';
import * as rows from '@/components/form/textRows';
import { useRow } from '@/components/form/useRow';
import type { PhoneArea } from '@/services/user';
import type { VerifyCodeRequest } from '@/services/verifyCode';

/**
 * `FieldPath` limits `name` to fields that the form's values really have, so a misspelt one fails
 * to compile.
 */
interface FieldProps<Values extends FieldValues> {
  control: Control<Values>;
  name: FieldPath<Values>;
}

interface InputProps<Values extends FieldValues>
  extends FieldProps<Values>,
    Pick<TextInputProps, 'placeholder' | 'onSubmitEditing' | 'returnKeyType'> {}

export const AreaRow = <Values extends FieldValues>({
  control,
  name,
  areas,
}: FieldProps<Values> & { areas: PhoneArea[] }) => (
  <PhoneAreaRow {...useRow(control, name, { required: '请选择国家/地区' })} areas={areas} />
);

export const PhoneRow = <Values extends FieldValues>({ control, name, ...input }: InputProps<Values>) => (
  <rows.PhoneRow
    {...useRow(control, name, { required: '账号必填' })}
    autoComplete="username"
    textContentType="username"
    {...input}
  />
);

interface PasswordRowProps<Values extends FieldValues> extends InputProps<Values> {
  fresh?: boolean;
  missing?: string;
  masked: boolean;
  onToggleMask?: () => void;
}

/**
 * `missing` is taken out before the rest is passed on, as it belongs to the rule and not to the
 * row. A second password field can give its own text.
 */
export const PasswordRow = <Values extends FieldValues>({
  control,
  name,
  missing = '请输入密码',
  ...input
}: PasswordRowProps<Values>) => (
  <rows.PasswordRow {...useRow(control, name, { required: missing })} {...input} />
);

/**
 * `getParams` is a function, so the request can be built from what is typed when the code is asked
 * for.
 */
export const CodeRow = <Values extends FieldValues>({
  control,
  name,
  ...input
}: InputProps<Values> & { getParams: () => VerifyCodeRequest }) => (
  <rows.CodeRow {...useRow(control, name, { required: '请输入短信验证码' })} {...input} />
);
