/*
 * Checks the picker's texts once more, then the distance between two points and the grouping of
 * records under their area's name.
 */
import { getPickerText, getPickerValue } from './pickerText';
import { estateListByArea, getDistance } from './places';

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
  expect(() => getPickerText(regions, ['33', '3302', '330106'])).toThrow();
});

test('distances and groups by area', () => {
  // The points lie one degree apart on a great circle, about 111.32 kilometres, given here to four
  // decimals.
  expect(getDistance(0, 0, 0, 1)).toBe(111.3195);
  const grouped = estateListByArea({
    areaList: [{ child: [{ id: 7, name: '西湖' }] }],
    newData: [
      { id: 1, title: '一', area_id: 7 },
      { id: 2, title: '二', area_id: 7 },
    ],
    oldData: [],
  });
  // Both records have area 7, so they share one group, which takes its name from the matching
  // child in `areaList`. The `area_id` stands on the group and no longer on its entries.
  expect(grouped).toEqual([
    {
      area_id: 7,
      area_name: '西湖',
      list: [
        { id: 1, title: '一' },
        { id: 2, title: '二' },
      ],
    },
  ]);
});
