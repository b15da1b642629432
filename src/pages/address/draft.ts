import type { AddressForm, AddressRecord } from '@/services/address';
import type { AreaOption } from '@/utils/areaOptions';

/** An address while it is written, with the names of its regions. */
export type Draft = Omit<AddressRecord, 'id'>;

export const emptyDraft: Draft = {
  truename: '',
  mobile_phone: '',
  type: '个人',
  area_id: 0,
  combine_detail: '',
  address: '',
  is_default: 1,
  idcard: '',
};

const REQUIRED: [keyof Draft, string][] = [
  ['truename', '请输入姓名'],
  ['mobile_phone', '请输入手机号'],
  ['area_id', '请选择所在地区'],
  ['address', '请楼栋层或房间号信息'],
];

const isBlank = (value: string | number | undefined) =>
  typeof value === 'string' ? value.trim() === '' : !value;

/** What the member still has to do before the address can be saved. */
export function whatIsMissing(draft: Draft, isOverseas = false): string | undefined {
  const missing = REQUIRED.find(([field]) => isBlank(draft[field]));
  return missing?.[1] ?? (isOverseas && isBlank(draft.idcard) ? '请填写身份证信息' : undefined);
}

/** What the studio is sent. */
export const formOf = (draft: Draft, isOverseas = false): AddressForm => ({
  truename: draft.truename,
  mobile_phone: draft.mobile_phone,
  type: '个人',
  area_id: draft.area_id,
  address: draft.address,
  is_default: draft.is_default,
  ...(isOverseas && { idcard: draft.idcard }),
});

/** Whether an address holds what was sent; what was left open is the studio's to fill. */
export const isSaved = (form: AddressForm, address: AddressRecord) =>
  Object.entries(form).every(
    ([field, value]) => !value || String(address[field as keyof AddressForm]).trim() === String(value).trim(),
  );

/** The regions that lead to one, from the outermost. */
export function regionPath(regions: AreaOption[], id: AreaOption['value'] | undefined): AreaOption[] {
  for (const region of regions) {
    if (region.value === id) return [region];
    const below = regionPath(region.children, id);
    if (below.length > 0) return [region, ...below];
  }
  return [];
}

/** What was chosen in the picker; a path that can go on names no region yet. */
export const regionOf = (path: AreaOption[]): Pick<Draft, 'area_id' | 'combine_detail'> => ({
  area_id: Number((path[2] ?? path.find(region => region.children.length === 0))?.value ?? 0),
  combine_detail: path.map(region => region.label).join(' '),
});
