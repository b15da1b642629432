/*
 * Pins down which replies the contract accepts and how outgoing fields are rewritten. Both
 * normalisers signal refusal by throwing, which `passes` turns into a boolean for the tables.
 */
import { normalizeAppointmentResponse, normalizeAppointmentTransportData } from './contract';

const passes = (run: () => unknown) => {
  try {
    run();
    return true;
  } catch {
    return false;
  }
};

// Only code 0 has its result checked for shape, but every reply needs its own `result` key: 403
// with null passes, 403 without the key does not.
test.each([
  ['list', { code: 0, msg: '', result: { list: [], total: 0 } }, true],
  ['list', { code: 0, msg: '', result: { list: [], total: 0, page: 1 } }, false],
  ['list', { code: 0, msg: '', result: { list: [], total: '3' } }, false],
  ['detail', { code: 0, msg: '', result: {} }, true],
  ['detail', { code: 0, msg: '', result: { data: {} } }, false],
  ['detail', { code: 0, msg: '', result: { data: {}, id: 1 } }, true],
  ['detail', { code: 0, msg: '', result: null }, false],
  ['detail', { code: '0', msg: '', result: {} }, false],
  ['detail', { code: 403, msg: '' }, false],
  ['list', { code: 403, msg: '', result: null, message: 'x' }, true],
  ['list', '<html>', false],
] as const)('%s reply %j', (mode, reply, sound) => {
  expect(passes(() => normalizeAppointmentResponse(reply, mode))).toBe(sound);
});

test('the store travels as storeKey, old paging keys are refused', () => {
  expect(normalizeAppointmentTransportData({ storeId: ' 12 ', _page: 1 })).toEqual({
    storeKey: '12',
    _page: 1,
  });
  // An empty `storeKey` still wins over `storeId`, as `??` passes over null and undefined only; so
  // no store is sent.
  expect(normalizeAppointmentTransportData({ storeKey: '', storeId: 's1', externalStoreId: 2 })).toEqual({});
  expect(passes(() => normalizeAppointmentTransportData({ page: undefined }))).toBe(false);
});
