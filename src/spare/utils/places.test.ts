/*
 * Checks the distance formula on one known arc, and the grouping of records by area.
 */
import { estateListByArea, getDistance } from './places';

test('distances and groups by area', () => {
  // One degree along the equator: 6378.137 × π / 180 = 111.3195.
  expect(getDistance(0, 0, 0, 1)).toBe(111.3195);
  const grouped = estateListByArea({
    areaList: [{ child: [{ id: 7, name: '西湖' }] }],
    newData: [
      { id: 1, title: '一', area_id: 7 },
      { id: 2, title: '二', area_id: 7 },
    ],
    oldData: [],
  });
  // The second record joins the group that the first one opened.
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
