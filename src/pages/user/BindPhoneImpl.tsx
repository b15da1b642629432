/*
 * Lets a signed-in member set a phone number and password, confirmed by a code sent for that
 * purpose. One screen serves both binding a first number and replacing one, and the number present
 * at opening picks the texts. The form hook holds the typed values and runs check and the request;
 * a successful reply shows a toast and closes the screen.
 */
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
import { useAsk, useStore } from '@/store/hooks';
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

/**
 * For a field with two complaints the later spread wins, so what missing returns comes last. An
 * empty password is also shorter than 6, but is to be told as missing, not as too short. With no
 * present number, null or undefined never equals a typed one.
 */
const check = (typed: Typed, present?: string | null) => ({
  ...(typed.password.length < 6 && { password: '密码至少6位' }),
  ...(typed.phone === present && { phone: '这是现在的手机号' }),
  ...missing(typed),
});

/**
 * Has the same keys as REPLACE, as the screen reads either through texts.
 */
const BIND = {
  title: '绑定手机',
  head: '绑定手机号',
  text: '绑定后可使用手机号登录',
  label: '确认绑定',
  done: '绑定成功',
};
const REPLACE = {
  title: '更换手机号',
  head: '更换手机号',
  text: '更换后用新手机号登录',
  label: '确认更换',
  done: '更换成功',
};

/** Gives the signed-in member's account a phone number, in place of the one it has, and the password that goes with it. */
export default function BindPhoneImpl() {
  useMembersOnly();
  const ask = useAsk();
  // The store is read at each render, but useState keeps only the first value. When the store's
  // number changes after success, the screen therefore does not switch from binding to replacing,
  // nor reject the number just bound as the present one.
  const [present] = useState(useStore(state => state.user.self.phone));
  const texts = present ? REPLACE : BIND;
  const [masked, setMasked] = useState(true);
  // Set only from the reply; a refused request leaves it false, so the screen stays open for
  // another try.
  const [bound, setBound] = useState(false);
  useCloseWhen(bound);
  const form = useAccountForm(
    typed => check(typed, present),
    async ({ area, phone, code, password }) => {
      const payload = { area, phone, verify_code: code, password };
      // The reply is judged, not assumed: failure shows the server's reason instead of the success
      // text. It is also returned, so the form hook can work with it.
      const reply = await ask({ type: 'user/bindPhone', payload });
      if (succeeded(reply)) toasts.success(texts.done);
      else toasts.info(reasonOf(reply));
      setBound(succeeded(reply));
      return reply;
    },
  );
  // The rows pass the focus on from phone to code to password, and the keyboard's go key on the
  // last submits just as the footer button does.
  const { row, textRow, areas, setFocus, codeFor, busy, submit } = form;

  return (
    <ScreenFrame
      dark
      title={texts.title}
      contentStyle={styles.content}
      footer={<MainButton label={texts.label} busyLabel="绑定中..." busy={busy} onPress={submit} />}
    >
      <FormHead icon="phone" title={texts.head} text={texts.text} />
      <View style={styles.card}>
        <PhoneAreaRow {...row('area')} areas={areas} />
        <PhoneRow
          {...textRow('phone')}
          maxLength={11}
          countryCode={form.phone_country_code}
          onSubmitEditing={() => setFocus('code')}
        />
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

/**
 * The gap separates the heading from the card; the card has a smaller one between its rows.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, gap: 24 },
  card: { gap: 12, padding: 16, borderRadius: 20, backgroundColor: cardBackgroundColor },
});
