/*
 * Follows a choice of SKU through several taps, each starting from an earlier result, and checks
 * the ids, the SKU in view and whether they match.
 */
import { chooseSku, chooseValue } from './skuChoice';

const colour = {
  value_list: [
    { id: 12, name: '黑' },
    { id: 3, name: '白' },
  ],
};
const size = {
  value_list: [
    { id: 5, name: 'S' },
    { id: 20, name: 'M' },
  ],
};
/**
 * Signs list their ids by number: sorted as text, 12 would come before 5.
 */
const skus = ['[5,12]', '[3,5]', '[12,20]'].map(spec_value_sign => ({ spec_value_sign }));

test('values find their SKU in the order of numbers, and none is chosen while they match none', () => {
  const start = chooseSku(skus[0]);
  expect(start).toEqual({ valueIds: [5, 12], shown: skus[0], matches: true });
  const white = chooseValue(start, skus, { valueId: 3, spec: colour });
  expect(white).toMatchObject({ shown: skus[1], matches: true });
  // No SKU has the sign [3,20], so the last one stays in view.
  expect(chooseValue(white, skus, { valueId: 20, spec: size })).toMatchObject({
    valueIds: [3, 20],
    shown: skus[1],
    matches: false,
  });
  // Tapping the selected 3 again takes it out.
  expect(chooseValue(white, skus, { valueId: 3, spec: colour })).toEqual({
    valueIds: [5],
    shown: skus[1],
    matches: false,
  });
});

test('goods without specs have their one SKU chosen', () => {
  expect(chooseSku({ spec_value_sign: '' })).toMatchObject({ valueIds: [], matches: true });
  expect(chooseSku(undefined).matches).toBe(false);
});
