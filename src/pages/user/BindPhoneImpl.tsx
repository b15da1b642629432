import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhoneAreaRow } from '@/components/form/choiceRows';
import { CodeRow, PasswordRow, PhoneRow } from '@/components/form/textRows';
import { MainButton } from '@/components/MainButton';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useCloseWhen } from '@/components/useCloseWhen';
import { useMembersOnly } from '@/components/useMembersOnly';
import { cardBackgroundColor } from '@/config/config';
import { asking, type Typed, useAccountForm } from '@/pages/login/shared/useAccountForm';
import { useAsk } from '@/store/hooks';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { FormHead } from './menu/FormHead';

export const screenProps = { options: standardOptions('绑定手机') };

const missing = asking({
  area: '请选择国家/地区',
  phone: '请输入手机号',
  code: '请输入验证码',
  password: '请输入密码',
});

const check = (typed: Typed) => ({
  ...(typed.password.length < 6 && { password: '密码至少6位' }),
  ...missing(typed),
});

/** Gives the signed-in member's account a phone number and the password that goes with it. */
export default function BindPhoneImpl() {
  useMembersOnly();
  const ask = useAsk();
  const [masked, setMasked] = useState(true);
  const [bound, setBound] = useState(false);
  useCloseWhen(bound);
  const form = useAccountForm(check, async ({ area, phone, code, password }) => {
    const payload = { area, phone, verify_code: code, password };
    const reply = await ask({ type: 'user/bindPhone', payload });
    if (succeeded(reply)) toasts.success('绑定成功');
    else toasts.info(reasonOf(reply));
    setBound(succeeded(reply));
    return reply;
  });
  const { row, textRow, areas, setFocus, codeFor, busy, submit } = form;

  return (
    <ScreenFrame
      dark
      title="绑定手机"
      contentStyle={styles.content}
      footer={<MainButton label="确认绑定" busyLabel="绑定中..." busy={busy} onPress={submit} />}
    >
      <FormHead icon="phone" title="绑定手机号" text="绑定后可使用手机号登录" />
      <View style={styles.card}>
        <PhoneAreaRow {...row('area')} areas={areas} />
        <PhoneRow {...textRow('phone')} maxLength={11} onSubmitEditing={() => setFocus('code')} />
        <CodeRow
          {...textRow('code')}
          maxLength={6}
          onSubmitEditing={() => setFocus('password')}
          getParams={codeFor('bind_phone')}
        />
        <PasswordRow
          {...textRow('password')}
          fresh
          placeholder="设置密码"
          masked={masked}
          onToggleMask={() => setMasked(!masked)}
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, gap: 24 },
  card: { gap: 12, padding: 16, borderRadius: 20, backgroundColor: cardBackgroundColor },
});
