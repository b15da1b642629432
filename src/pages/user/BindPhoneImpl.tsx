import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { codeRequest } from '@/components/accountForm/codeRequest';
import { useSubmit } from '@/components/accountForm/useSubmit';
import { PhoneAreaRow } from '@/components/form/choiceRows';
import { CodeRow, PasswordRow, PhoneRow } from '@/components/form/textRows';
import { useRow } from '@/components/form/useRow';
import { MainButton } from '@/components/MainButton';
import { DEFAULT_PHONE_AREA } from '@/components/phoneArea/phoneArea';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useCloseWhen } from '@/components/useCloseWhen';
import { cardBackgroundColor } from '@/config/config';
import type { BindPhoneRequest } from '@/services/user';
import { useAsk, useStore } from '@/store/hooks';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { FormHead } from './menu/FormHead';

export const screenProps = { options: standardOptions('绑定手机') };

const empty: BindPhoneRequest = { area: DEFAULT_PHONE_AREA, phone: '', verify_code: '', password: '' };

const rules = {
  area: { required: '请选择国家/地区' },
  phone: { required: '请输入手机号' },
  verify_code: { required: '请输入验证码' },
  password: { required: '请输入密码', minLength: { value: 6, message: '密码至少6位' } },
};

/** Gives the signed-in member's account a phone number and the password that goes with it. */
export default function BindPhoneImpl() {
  const ask = useAsk();
  const areas = useStore(state => state.user.phoneAreaList);
  const [masked, setMasked] = useState(true);
  const [bound, setBound] = useState(false);
  useCloseWhen(bound);
  const form = useForm({ defaultValues: empty });
  const [submit, busy] = useSubmit(form, {
    phone: 'phone',
    send: payload => ask({ type: 'user/bindPhone', payload }),
    onReply(reply) {
      if (!succeeded(reply)) return toasts.info(reasonOf(reply));
      toasts.success('绑定成功');
      setBound(true);
    },
  });
  const { control, getValues, setFocus } = form;
  const area = useRow(control, 'area', rules.area);
  const phone = useRow(control, 'phone', rules.phone);
  const code = useRow(control, 'verify_code', rules.verify_code);
  const password = useRow(control, 'password', rules.password);

  return (
    <ScreenFrame
      dark
      title="绑定手机"
      contentStyle={styles.content}
      footer={<MainButton label="确认绑定" busyLabel="绑定中..." busy={busy} onPress={submit} />}
    >
      <FormHead icon="phone" title="绑定手机号" text="绑定后可使用手机号登录" />
      <View style={styles.card}>
        <PhoneAreaRow {...area} areas={areas} />
        <PhoneRow {...phone} maxLength={11} onSubmitEditing={() => setFocus('verify_code')} />
        <CodeRow
          {...code}
          maxLength={6}
          onSubmitEditing={() => setFocus('password')}
          getParams={() => codeRequest('bind_phone', getValues('phone'), areas, getValues('area'))}
        />
        <PasswordRow
          {...password}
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
