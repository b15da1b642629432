import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/components/faKit/Field';
import { useAppNavigation } from '@/components/navigation';
import { Text } from '@/components/Text';
import { ThemeButton } from '@/components/theme/ThemeButton';
import { useRegions } from '@/components/useRegions';
import { useWrite } from '@/components/useWrite';
import type { AddressForm } from '@/services/address';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { fa } from '@/utils/fa';
import { confirmDeletion } from './confirmDeletion';
import { type Draft, formOf, regionPath, whatIsMissing, withRegion } from './draft';

interface Props {
  initial: Draft;
  isOverseas?: boolean;
  save: (form: AddressForm) => Promise<ApiResponse>;
  remove?: () => Promise<ApiResponse>;
  /** Told once the address has been saved or deleted and the form is closed. */
  onDone: () => void;
}

/** The form of a new or known address. */
export function AddressEditor({ initial, isOverseas, save, remove, onDone }: Props) {
  const navigation = useAppNavigation();
  const regions = useRegions();
  const [draft, setDraft] = useState(initial);
  const change = (next: Partial<Draft>) => setDraft({ ...draft, ...next });
  const path = regionPath(regions, draft.area_id);

  const [write, busy] = useWrite(async (send: () => Promise<ApiResponse>) => {
    const reply = await send();
    if (!succeeded(reply)) return fa.toast.fail(reasonOf(reply));
    if (navigation.isFocused()) navigation.goBack();
    onDone();
  });
  const submit = () => {
    const missing = whatIsMissing(draft, isOverseas);
    if (missing) fa.toast.fail(missing);
    else void write(() => save(formOf(draft, isOverseas)));
  };

  return (
    <>
      <Field
        focus
        title="收货人："
        placeholder="请输入姓名"
        value={draft.truename}
        onChange={({ value }) => change({ truename: value })}
      >
        {isOverseas && <Text style={styles.tip}>温馨提示：为了不影响清关，务必与身份证上姓名一致</Text>}
      </Field>
      <Field
        title="联系方式："
        placeholder="请输入手机号"
        inputType="numeric"
        value={draft.mobile_phone}
        onChange={({ value }) => change({ mobile_phone: value })}
      />
      {isOverseas && (
        <Field
          title="身份证号："
          placeholder="请输入身份证号"
          value={draft.idcard}
          onChange={({ value }) => change({ idcard: value })}
        />
      )}
      <Field
        type="area"
        title="所在地区："
        placeholder="请选择地区"
        areaList={regions}
        areaNames={draft.combine_detail}
        value={path.map(region => region.value)}
        onChange={({ value }) => setDraft(withRegion(draft, regionPath(regions, value.at(-1))))}
      />
      <Field
        title="详细地址："
        placeholder="楼栋层或房间号信息"
        value={draft.address}
        onChange={({ value }) => change({ address: value })}
      />
      <Field
        type="switch"
        title="设置默认地址："
        desc="注：每次下单时会使用该地址"
        checked={draft.is_default === 1}
        onChange={({ value }) => change({ is_default: value ? 1 : 0 })}
      />
      <View style={styles.buttons}>
        {remove && (
          <ThemeButton style={styles.button} onPress={() => confirmDeletion(() => void write(remove))}>
            删除地址
          </ThemeButton>
        )}
        <ThemeButton type="primary" loading={busy} disabled={busy} style={styles.button} onPress={submit}>
          保存
        </ThemeButton>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12, padding: 20 },
  button: { flex: 1 },
  tip: {
    marginTop: 10,
    padding: 8,
    borderRadius: 4,
    color: '#D93025',
    backgroundColor: '#FDECEA',
    fontSize: 12,
  },
});
