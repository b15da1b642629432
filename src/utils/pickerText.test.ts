/*
 * Checks that a path through nested options reads the same both ways, from values to labels and
 * back.
 */
import { getPickerText, getPickerValue } from './pickerText';

const option = (label: string, value: string, ...children: ReturnType<typeof leaf>[]) => ({
  label,
  value,
  children,
});
const leaf = (label: string, value: string) => ({ label, value });
const regions = [option('浙江', '33', { ...option('杭州', '3301', leaf('西湖', '330106')) })];

test('a region by its values and by its labels', () => {
  expect(getPickerText(regions, ['33', '3301', '330106'])).toBe('浙江,杭州,西湖');
  expect(getPickerValue(regions, ['浙江', '杭州', '西湖'])).toEqual(['33', '3301', '330106']);
  // 3302 is not among the children of 33, so the walk throws at the second level.
  expect(() => getPickerText(regions, ['33', '3302', '330106'])).toThrow();
});
