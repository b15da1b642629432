/*
 * Replaces the login password after asking for the old one and, twice, the new one. Inputs, masks
 * and outcome are component state. A press checks the inputs locally, then hands the change to a
 * sender together with a way to ask whether the new password is already in force. Success sets
 * changed, which useCloseWhen watches.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { PasswordRow } from '@/components/form/textRows';
import { MainButton } from '@/components/MainButton';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useCloseWhen } from '@/components/useCloseWhen';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWrite } from '@/components/useWrite';
import { userService } from '@/services/user';
import { agreed, reasonOf, succeeded } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
import { toasts } from '@/utils/toasts';
import { FormHead } from './menu/FormHead';

export const screenProps = { options: standardOptions('修改密码') };

/**
 * The order here is both the order of the inputs on screen and the order in which empty ones are
 * reported.
 */
const fields = [
  { key: 'old', placeholder: '请输入旧密码', missing: '请填写旧密码' },
  { key: 'fresh', placeholder: '请输入新密码', missing: '请填写新密码' },
  { key: 'again', placeholder: '请确认新密码', missing: '请确认新密码' },
] as const;

/**
 * Derived from the keys above, so adding an input there makes the compiler ask for its start value
 * in the state below.
 */
type Passwords = Record<(typeof fields)[number]['key'], string>;

/**
 * Returns the first problem found, or undefined. With '12345' given twice as the new password, the
 * empty and equality tests pass and the length test stops it, as 5 < 6.
 */
function problemWith(given: Passwords): string | undefined {
  const empty = fields.find(field => given[field.key] === '');
  if (empty) return empty.missing;
  if (given.fresh !== given.again) return '两次密码不一致';
  return given.fresh.length < 6 ? '密码长度至少6位' : undefined;
}

/** Only the password that counts can be replaced, also by itself. */
const isPassword = async (password: string) =>
  agreed(await userService.editPassword({ oldpassword: password, password }));

/** Replaces the password that the member signs in with. */
export default function UserChangePasswordImpl() {
  useMembersOnly();
  const [given, setGiven] = useState<Passwords>({ old: '', fresh: '', again: '' });
  const [shown, setShown] = useState<Partial<Record<keyof Passwords, boolean>>>({});
  const [changed, setChanged] = useState(false);
  useCloseWhen(changed);
  // Passed as an initializer, so one sender lasts as long as the screen and a second press meets
  // the same one.
  const [send] = useState(changeOnce);

  const [change, busy] = useWrite(async () => {
    const problem = problemWith(given);
    if (problem) return toasts.info(problem);
    Keyboard.dismiss();
    const reply = await send(
      () => userService.editPassword({ oldpassword: given.old, password: given.fresh }),
      () => isPassword(given.fresh),
    );
    toasts.info(succeeded(reply) ? '修改成功' : reasonOf(reply));
    // On a refusal the inputs stay as typed, so the member can correct them and press again.
    setChanged(succeeded(reply));
  });

  return (
    <ScreenFrame
      dark
      title="修改密码"
      contentStyle={styles.content}
      footer={<MainButton label="确认修改" busy={busy} onPress={change} />}
    >
      <FormHead icon="lock" title="修改登录密码" text="为保障账号安全，请设置新密码" />
      <View style={styles.rows}>
        {fields.map(({ key, placeholder }) => (
          <PasswordRow
            key={key}
            fresh={key !== 'old'}
            placeholder={placeholder}
            maxLength={undefined}
            masked={!shown[key]}
            onToggleMask={() => setShown({ ...shown, [key]: !shown[key] })}
            value={given[key]}
            onChange={text => setGiven({ ...given, [key]: text })}
          />
        ))}
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, gap: 24 },
  rows: { gap: 12 },
});
