/*
 * Checks how a draft is judged and sent: which gap is reported first, when a path of regions
 * counts as a choice, and when the identity card is part of the form. The cases are variations on
 * one complete draft and a small tree of regions.
 */
import type { AreaOption } from '@/utils/areaOptions';
import { emptyDraft, formOf, regionOf, regionPath, whatIsMissing } from './draft';

/**
 * Without further arguments children is an empty array, which is how regionOf knows a region where
 * the path ends.
 */
const region = (value: number, label: string, ...children: AreaOption[]): AreaOption => ({
  value,
  label,
  children,
});
const regions = [region(1, '浙江'), region(2, '上海', region(20, '上海市', region(201, '静安区')))];
const full = {
  ...emptyDraft,
  truename: '林小舞',
  mobile_phone: '13800000000',
  area_id: 201,
  address: '1 号',
};

// With several gaps the first in the order of the required fields is reported, so a missing region
// comes before an empty address; a name of two spaces counts as empty.
test.each([
  [emptyDraft, false, '请输入姓名'],
  [{ ...full, area_id: 0, address: '' }, false, '请选择所在地区'],
  [{ ...full, truename: '  ' }, false, '请输入姓名'],
  [full, false, undefined],
  [full, true, '请填写身份证信息'],
])('%j, overseas %s: %s', (draft, isOverseas, expected) => {
  expect(whatIsMissing(draft, isOverseas)).toBe(expected);
});

test('a district is chosen by its whole path', () => {
  // The path is 1, 20, 201, so the third step gives 201. Cut to two steps it ends at 20, which
  // still has a child, and the id is 0. The two-step path to 30 ends in a region without children,
  // so 30 itself is the choice.
  const path = regionPath(regions, 201);
  expect(regionOf(path)).toEqual({ area_id: 201, combine_detail: '上海 上海市 静安区' });
  expect(regionOf(path.slice(0, 2)).area_id).toBe(0);
  expect(regionOf([region(3, '广东', region(30, '东莞市')), region(30, '东莞市')]).area_id).toBe(30);
});

// The key itself has to be absent at home, not merely undefined, hence the test with 'in'.
test('an identity card goes out with orders from abroad only', () => {
  const draft = { ...full, idcard: '310101199605180028' };
  expect('idcard' in formOf(draft)).toBe(false);
  expect(formOf(draft, true).idcard).toBe(draft.idcard);
});
