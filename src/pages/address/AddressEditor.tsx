/*
 * Draws the address form and keeps what the member types in a draft until it is sent. Saving
 * checks the draft with `whatIsMissing`, turns it into the service's form with `formOf` and hands
 * that to the caller's `save`. The caller therefore decides whether an address is added or
 * changed, and whether it can be deleted at all. Saving and deleting share one `useSend`, and with
 * it `onDone`.
 */
import { StyleSheet, View } from 'react-native';
import { useRegions } from '@/components/address/useRegions';
import { askToDelete } from '@/components/askFirst';
import { RegionRow, SwitchRow } from '@/components/form/choiceRows';
import { Retry } from '@/components/form/Retry';
import { TextRow } from '@/components/form/textRows';
import { useFields } from '@/components/form/useFields';
import { MainButton } from '@/components/MainButton';
import { Text } from '@/components/Text';
import { useSend } from '@/components/useSend';
import { colors } from '@/config/colors';
import type { AddressForm } from '@/services/address';
import type { ApiResponse } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { type Draft, formOf, regionOf, regionPath, whatIsMissing } from './draft';

interface Props {
  initial: Draft;
  /**
   * Adds the row for the identity card and the hint about the name, and goes to both
   * `whatIsMissing` and `formOf`, so that the check and the form sent go by the same rule as the
   * rows shown.
   */
  isOverseas?: boolean;
  save: (form: AddressForm) => Promise<ApiResponse>;
  /**
   * Without it, as for a new address, there is no delete button and saving takes the full width.
   */
  remove?: () => Promise<ApiResponse>;
  /** Told once the address has been saved or deleted and the form is closed. */
  onDone: () => void;
}

/** The form of a new or known address. */
export function AddressEditor({ initial, isOverseas, save, remove, onDone }: Props) {
  // The region row needs this list to find its path from `area_id`. When loading fails, `failed`
  // is shown at that row with a button that calls `reload`, and the other rows can still be filled
  // in.
  const { regions, failed, reload } = useRegions();
  const form = useFields(initial);
  // `field` binds a text row to one key of the draft; `change` takes a part of the draft, which
  // lets a chosen region set several keys at once.
  const { draft, change, field } = form;

  // `send` is for saving and `sendElse` for deleting, which skips the check of the draft: an
  // incomplete form doesn't keep an address from being deleted.
  const [send, busy, sendElse] = useSend(form, onDone);
  const submit = () => {
    // A text for the member if something is missing. It is shown as a toast and nothing is sent,
    // so the draft stays as it is.
    const missing = whatIsMissing(draft, isOverseas);
    if (missing) toasts.fail(missing);
    else send(() => save(formOf(draft, isOverseas)));
  };

  // The region picker works with a path of values from the outermost region inwards. On a choice
  // its last value alone is looked up again with `regionPath`, and `regionOf` makes the draft's
  // fields from that path. The names shown come from `combine_detail`, not from the loaded list.
  return (
    <>
      <TextRow
        autoFocus
        title="收货人："
        placeholder="请输入姓名"
        maxLength={140}
        {...field('truename')}
        below={isOverseas && <Text style={styles.tip}>温馨提示：为了不影响清关，务必与身份证上姓名一致</Text>}
      />
      <TextRow
        title="联系方式："
        placeholder="请输入手机号"
        keyboardType="numeric"
        maxLength={140}
        {...field('mobile_phone')}
      />
      {isOverseas && (
        <TextRow title="身份证号：" placeholder="请输入身份证号" maxLength={140} {...field('idcard')} />
      )}
      <RegionRow
        title="所在地区："
        placeholder="请选择地区"
        regions={regions}
        names={draft.combine_detail}
        value={regionPath(regions, draft.area_id).map(region => region.value)}
        onChange={value => change(regionOf(regionPath(regions, value.at(-1))))}
        message={failed}
        after={failed && <Retry onPress={() => void reload()} />}
      />
      <TextRow title="详细地址：" placeholder="楼栋层或房间号信息" maxLength={140} {...field('address')} />
      <SwitchRow
        title="设置默认地址："
        desc="注：每次下单时会使用该地址"
        value={draft.is_default === 1}
        onChange={on => change({ is_default: on ? 1 : 0 })}
      />
      <View style={styles.buttons}>
        {remove && (
          <View style={styles.button}>
            <MainButton quiet label="删除地址" onPress={() => askToDelete(() => sendElse(remove))} />
          </View>
        )}
        <View style={styles.button}>
          <MainButton label="保存" busy={busy} onPress={submit} />
        </View>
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
    color: colors.error,
    backgroundColor: '#FDECEA',
    fontSize: 12,
  },
});
