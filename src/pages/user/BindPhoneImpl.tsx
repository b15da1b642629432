import { useState } from 'react';
import { type Control, type RegisterOptions, useController, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { CountdownButton } from '@/components/accountForm/CountdownButton';
import { codeRequest } from '@/components/accountForm/codeRequest';
import { useSubmit } from '@/components/accountForm/useSubmit';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { MainButton } from '@/components/MainButton';
import { PhoneAreaSelect } from '@/components/phoneArea/PhoneAreaSelect';
import { DEFAULT_PHONE_AREA, toPhoneAreaPickerData } from '@/components/phoneArea/phoneArea';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useCloseWhen } from '@/components/useCloseWhen';
import { cardBackgroundColor } from '@/config/config';
import { tx } from '@/i18n/tx';
import type { BindPhoneRequest } from '@/services/user';
import { verifyCodeService } from '@/services/verifyCode';
import { useDispatch, useStore } from '@/store/hooks';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { fa } from '@/utils/fa';
import { InputItem } from './bindPhone/InputItem';
import { Row } from './bindPhone/Row';

export const screenProps = { options: standardOptions('绑定手机') };

const empty: BindPhoneRequest = { area: DEFAULT_PHONE_AREA, phone: '', verify_code: '', password: '' };

const rules: Record<keyof BindPhoneRequest, RegisterOptions<BindPhoneRequest>> = {
  area: { required: '请选择国家/地区' },
  phone: { required: '请输入手机号' },
  verify_code: { required: '请输入验证码' },
  password: { required: '请输入密码', minLength: { value: 6, message: '密码至少6位' } },
};

/** Gives the signed-in member's account a phone number and the password that goes with it. */
export default function BindPhoneImpl() {
  const dispatch = useDispatch();
  const areas = useStore(state => state.user.phoneAreaList);
  const [masked, setMasked] = useState(true);
  const [bound, setBound] = useState(false);
  useCloseWhen(bound);
  const form = useForm({ defaultValues: empty });
  const [submit, busy] = useSubmit(form, {
    phone: 'phone',
    send: (payload, callback) => void dispatch({ type: 'user/bindPhone', payload, callback }),
    onReply(reply) {
      if (!succeeded(reply)) return fa.toast.show({ title: reasonOf(reply), type: 'info', time: 2 });
      fa.toast.success('绑定成功');
      setBound(true);
    },
  });
  const { control, getValues, setFocus } = form;
  const area = useRow(control, 'area');
  const phone = useRow(control, 'phone');
  const code = useRow(control, 'verify_code');
  const password = useRow(control, 'password');

  return (
    <ScreenFrame
      dark
      title="绑定手机"
      contentStyle={styles.content}
      footer={<MainButton label="确认绑定" busyLabel="绑定中..." busy={busy} onPress={submit} />}
    >
      <View style={styles.heading}>
        <View style={styles.badge}>
          <LucideIcon name="phone" size={32} color="#FFFFFF" />
        </View>
        <Text style={styles.title}>绑定手机号</Text>
        <Text style={styles.subtitle}>绑定后可使用手机号登录</Text>
      </View>
      <View style={styles.card}>
        <Row icon="earth" message={area.message}>
          <PhoneAreaSelect
            data={toPhoneAreaPickerData(areas, tx)}
            value={area.value}
            onChange={([chosen]) => chosen && area.onChangeText(chosen)}
            placeholder="请选择国家/地区"
            textColor="#FFFFFF"
          />
        </Row>
        <InputItem
          {...phone}
          icon="phone"
          placeholder="手机号"
          keyboardType="phone-pad"
          autoComplete="tel"
          textContentType="telephoneNumber"
          maxLength={11}
          onSubmitEditing={() => setFocus('verify_code')}
        />
        <InputItem
          {...code}
          icon="message1"
          placeholder="短信验证码"
          keyboardType="number-pad"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          maxLength={6}
          onSubmitEditing={() => setFocus('password')}
          right={
            <CountdownButton
              service={verifyCodeService.add}
              getParams={() => codeRequest('bind_phone', getValues('phone'), areas, getValues('area'))}
              textStyle={styles.sendCode}
            />
          }
        />
        <InputItem
          {...password}
          icon="lock"
          placeholder="设置密码"
          autoComplete="new-password"
          textContentType="newPassword"
          secure={masked}
          onToggleSecure={() => setMasked(!masked)}
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      </View>
    </ScreenFrame>
  );
}

function useRow(control: Control<BindPhoneRequest>, name: keyof BindPhoneRequest) {
  const { field, fieldState } = useController({ control, name, rules: rules[name] });
  const { ref, value, onChange: onChangeText, onBlur } = field;
  return { ref, value, onChangeText, onBlur, message: fieldState.error?.message };
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, gap: 24 },
  heading: { alignItems: 'center', paddingTop: 12 },
  badge: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    backgroundColor: cardBackgroundColor,
  },
  title: { marginTop: 16, color: '#FFFFFF', fontSize: 20, fontWeight: '600' },
  subtitle: { marginTop: 6, color: 'rgba(255,255,255,0.6)', fontSize: 14 },
  card: { gap: 12, padding: 16, borderRadius: 20, backgroundColor: cardBackgroundColor },
  sendCode: { color: '#FFFFFF', fontSize: 14 },
});
