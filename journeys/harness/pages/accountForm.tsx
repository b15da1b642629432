/*
 * Puts the parts of the account form on one page, in the states they can take. The upper rows
 * work: area, phone number and the hiding of the password are kept as state and handed back to the
 * inputs. The light block below holds fixed samples of input types and validation, followed by the
 * whole set of icons.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgComponent } from '@/components/accountForm/SvgComponent';
import { SvgIcon } from '@/components/accountForm/SvgIcon';
import { svgIcons } from '@/components/accountForm/svgIcons';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { PhoneAreaSelect } from '@/components/phoneArea/PhoneAreaSelect';
import { DEFAULT_PHONE_AREA, toPhoneAreaPickerData } from '@/components/phoneArea/phoneArea';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { type PhoneArea, userService } from '@/services/user';
import { FormItem } from '@/spare/components/accountForm/FormItem';
import { formStyles } from '@/spare/components/accountForm/formStyles';
import { InputItem } from '@/spare/components/accountForm/InputItem';
import { KeyboardFormScroll } from '@/spare/components/accountForm/KeyboardFormScroll';

/**
 * Shared by the dark rows. The inputs take it whole by spreading, while FormItem, which wraps the
 * area picker, takes only the style.
 */
const row = {
  style: formStyles.accountInputWrap,
  inputStyle: formStyles.inputTextDark,
  errorWrapStyle: formStyles.accountErrorWrapStyle,
  placeholderTextColor: 'rgba(255,255,255,0.4)',
};
/**
 * The margin sits on the wrapper, so each icon keeps the same distance from its field.
 */
const icon = (name: 'earth' | 'mobile' | 'lock') => (
  <View style={{ marginRight: 12 }}>
    <LucideIcon name={name} size={20} color="rgba(255,255,255,0.6)" />
  </View>
);

export default function AccountForm() {
  // Empty until the reply arrives, so the picker is first drawn without areas. A reply without a
  // result leaves it empty.
  const [areas, setAreas] = useState<PhoneArea[]>([]);
  // The picker reports its selection as a list, of which the first entry is kept, or an empty
  // string if there is none.
  const [area, setArea] = useState(DEFAULT_PHONE_AREA);
  // The message shows from 1 to 10 characters: 138 brings it up, while an untouched field and 11
  // or more characters do not.
  const [phone, setPhone] = useState('');
  const [hidden, setHidden] = useState(true);
  // The empty dependency list makes the areas load once, when the page appears, and not at each
  // keystroke.
  useEffect(() => {
    void userService.area().then(reply => setAreas(reply.result ?? []));
  }, []);
  return (
    <KeyboardFormScroll style={styles.page} contentContainerStyle={styles.content}>
      <FormItem style={row.style} addonBefore={icon('earth')}>
        <PhoneAreaSelect
          data={toPhoneAreaPickerData(areas)}
          value={area}
          onChange={([first = '']) => setArea(first)}
          placeholder="请选择国家/地区"
          textColor={colors.white}
        />
      </FormItem>
      <InputItem
        {...row}
        addonBefore={icon('mobile')}
        placeholder="手机号"
        keyboardType="phone-pad"
        value={phone}
        onChangeText={setPhone}
        validateMessage={phone.length > 0 && phone.length < 11 ? '手机号格式不正确' : ''}
      />
      <InputItem
        {...row}
        addonBefore={icon('lock')}
        placeholder="密码"
        secureTextEntry={hidden}
        addonAfter={
          <Text onPress={() => setHidden(!hidden)}>
            <SvgComponent color={colors.white} />
          </Text>
        }
      />
      <View style={styles.light}>
        <InputItem type="primary" placeholder="primary" />
        <InputItem type="primary" value="已填写" />
        <InputItem value="a@b.c" useValidate validate={false} focusStyle={styles.focused} />
        <InputItem value="a@b.c" useValidate validate disabled />
        <View style={styles.icons}>
          {(Object.keys(svgIcons) as (keyof typeof svgIcons)[]).map(name => (
            <SvgIcon key={name} name={name} />
          ))}
        </View>
      </View>
    </KeyboardFormScroll>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#0D0A0E' },
  content: { paddingHorizontal: 30, paddingTop: 40, gap: 16 },
  light: { backgroundColor: colors.white, padding: 12, gap: 12 },
  focused: { borderWidth: 1, borderColor: '#BB0724' },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, backgroundColor: '#ccc' },
});
