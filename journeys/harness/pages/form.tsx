/*
 * Shows an account form whose typed fields live in one values object, with photos and the
 * submitted text held beside it. On mount it dispatches a request for the phone areas and a login;
 * the area list then arrives through the store and feeds both the picker and the country code
 * lookup. The code link posts the current phone and area and reports the outcome in a toast.
 * Submitting makes no request: it prints the values and images as JSON at the foot of the page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormItem } from '@/components/accountForm/FormItem';
import { formStyles } from '@/components/accountForm/formStyles';
import { InputItem } from '@/components/accountForm/InputItem';
import { KeyboardFormScroll } from '@/components/accountForm/KeyboardFormScroll';
import { ImageUpload } from '@/components/imageUpload/ImageUpload';
import { PhoneAreaSelect } from '@/components/phoneArea/PhoneAreaSelect';
import {
  DEFAULT_PHONE_AREA,
  getPhoneCountryCode,
  toPhoneAreaPickerData,
} from '@/components/phoneArea/phoneArea';
import { Amount } from '@/components/price/amount';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { tx } from '@/i18n/tx';
import { useDispatch, useStore } from '@/store/hooks';
import { Button, Link } from '@/ui';
import { fa } from '@/utils/fa';

/**
 * Spread into each InputItem before its own props, so a prop written after the spread wins over
 * one from here.
 */
const row = {
  style: formStyles.accountInputWrap,
  inputStyle: formStyles.inputTextDark,
  errorWrapStyle: formStyles.accountErrorWrapStyle,
  placeholderTextColor: 'rgba(255,255,255,0.4)',
};

/** One form with an area, a code by text message, a price and photos, sent to the stand-in studio. */
export default function Form() {
  const dispatch = useDispatch();
  const areas = useStore(state => state.user.phoneAreaList);
  const [values, setValues] = useState({ phone_area: DEFAULT_PHONE_AREA, phone: '', code: '', price: '' });
  const [images, setImages] = useState<string[]>([]);
  const [sent, setSent] = useState('');
  // Builds the change handler for one field. It copies the values of the render it was made in, so
  // two calls within one event would keep only the second change.
  const set = (key: keyof typeof values) => (value: string) => setValues({ ...values, [key]: value });

  // Neither dispatch waits for the other. The page draws before they finish, so whatever reads the
  // area list must cope with its state before loading.
  useEffect(() => {
    dispatch({ type: 'user/phoneAreaList' });
    dispatch({
      type: 'user/login',
      payload: {
        type: 'phone_password',
        username: '13800000000',
        password: 'plie1234',
        phone_country_code: '86',
      },
    });
  }, [dispatch]);

  // Reads the phone and area at the time of the press and sends the phone as typed, with no check
  // of its own.
  async function sendCode() {
    const data = {
      channel_type: 'sms',
      behavior: 'bind_phone',
      receiver: values.phone,
      phone_country_code: getPhoneCountryCode(areas, values.phone_area),
    };
    const reply = await fa.request({ url: '/server/verifyCode/add', method: 'POST', data });
    // Code 0 counts as success and gives a fixed title; with any other number, such as 1, the
    // toast turns to fail and shows the reply's own message.
    fa.toast.show({
      title: reply.code === 0 ? '验证码已发送' : reply.msg,
      type: reply.code ? 'fail' : 'success',
    });
  }

  // The area picker hands back an array, of which the first entry is kept, or an empty string when
  // there is none. The price goes through Amount.input before it is stored, so the field and the
  // GoodsPrice beside it show the same processed text.
  return (
    <KeyboardFormScroll style={styles.page} contentContainerStyle={styles.content}>
      <FormItem style={row.style}>
        <PhoneAreaSelect
          data={toPhoneAreaPickerData(areas, tx)}
          value={values.phone_area}
          onChange={([first = '']) => set('phone_area')(first)}
          placeholder="请选择国家/地区"
          textColor="#fff"
        />
      </FormItem>
      <InputItem
        {...row}
        placeholder="手机号"
        keyboardType="phone-pad"
        value={values.phone}
        onChangeText={set('phone')}
      />
      <InputItem
        {...row}
        placeholder="验证码"
        keyboardType="number-pad"
        maxLength={4}
        value={values.code}
        onChangeText={set('code')}
        addonAfter={<Link title="获取验证码" color="#FFD479" onPress={() => void sendCode()} />}
      />
      <InputItem
        {...row}
        placeholder="金额"
        keyboardType="decimal-pad"
        value={values.price}
        onChangeText={text => set('price')(Amount.input(text))}
        addonAfter={<GoodsPrice price={values.price} />}
      />
      <ImageUpload maxNum={9} onChange={change => setImages(change.images)} wrapStyle={styles.photos} />
      <Button type="primary" onPress={() => setSent(JSON.stringify({ ...values, images }, null, 1))}>
        提交
      </Button>
      <View>
        <Text style={styles.sent}>{sent}</Text>
      </View>
    </KeyboardFormScroll>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#0D0A0E' },
  content: { paddingHorizontal: 30, paddingTop: 40, gap: 16 },
  photos: { paddingHorizontal: 0 },
  sent: { color: 'rgba(255,255,255,0.7)', fontSize: 12 },
});
