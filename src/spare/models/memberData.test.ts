/*
 * Checks how the member's cards, distributor flag and salesman flag react to a run of good and
 * failed replies. Service methods are replaced for one call at a time, and one store serves both
 * tests, so the order of the dispatches matters.
 */
import { cardService } from '@/services/card';
import { distributionService, salesManService } from '@/services/distribution';
import { memberCardService, type UserCardRecord } from '@/services/memberCard';
import { ensureAppStore } from '@/store/appStore';
import { type ApiResponse, failure } from '@/utils/apiResponse';
import { createMemberCardInitialState } from './memberCard';

const { dispatch, getState } = ensureAppStore();

/**
 * Wraps a result as a successful reply, for which code 0 stands.
 */
const ok = <Result>(result: Result): ApiResponse<Result> => ({ code: 0, msg: '', result });
const offline = failure(999, '网络连接失败');

test('membership cards: no old card after a failed refresh, a fresh slice after a reset', async () => {
  const load = jest.spyOn(memberCardService, 'myCard');
  const held: UserCardRecord = {
    member_card_user_id: 5,
    member_card_id: 1,
    title: '年卡',
    status: 'active',
    valid_time_choice: 1,
    expire_start_time: 0,
    expire_end_time: 0,
    lesson_select_mode: 1,
  };
  load.mockResolvedValueOnce(ok(held));
  await dispatch({ type: 'memberCard/myCard' });
  // The very object of the reply is held, not a copy.
  expect(getState().memberCard.myCard).toBe(held);
  load.mockResolvedValueOnce(offline);
  await dispatch({ type: 'memberCard/myCard' });
  expect(getState().memberCard.myCard).toBeUndefined();
  // Fills another field first, so that the reset has more than myCard to clear.
  await dispatch({ type: 'memberCard/list' });
  await dispatch({ type: 'memberCard/reset' });
  expect(getState().memberCard).toEqual(createMemberCardInitialState());

  // Replaced for one call only: the first list is empty and gives the default id 0, while the
  // second comes from the service itself and brings card 1.
  jest.spyOn(cardService, 'list').mockResolvedValueOnce(ok({ list: [], total_number: 0 }));
  await dispatch({ type: 'card/list' });
  expect(getState().card.default).toEqual({ id: 0 });
  await dispatch({ type: 'card/list' });
  expect(getState().card.default).toMatchObject({ id: 1, discount_choice: 1 });
});

test('only a reply with a level makes a distributor; every reply decides on the salesman', async () => {
  const load = jest.spyOn(distributionService, 'distributorInfo');
  const flags: boolean[] = [];
  // The last two replies have no level, and the flag raised by the second one stays.
  for (const reply of [ok({ level_info: null }), ok({ level_info: { title: '一级' } }), ok({}), offline]) {
    load.mockResolvedValueOnce(reply);
    await dispatch({ type: 'distribution/distributorInfo' });
    flags.push(getState().distribution.isDistributor);
  }
  expect(flags).toEqual([false, true, true, true]);

  const info = jest.spyOn(salesManService, 'info');
  const sells: boolean[] = [];
  // Here each reply counts: id 7 gives true, id 0 false, and the failed one takes back the true
  // set just before it.
  for (const reply of [ok({ info: { id: 7 } }), ok({ info: { id: 0 } }), ok({ info: { id: 7 } }), offline]) {
    info.mockResolvedValueOnce(reply);
    await dispatch({ type: 'salesMan/info' });
    sells.push(getState().salesMan.isSalesMan);
  }
  expect(sells).toEqual([true, false, true, false]);
});
