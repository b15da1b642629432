/*
 * Runs a coordinator over a fake adapter, twice at once and once afterwards, and expects one check
 * whose outcome reaches each call.
 */
import { createHotUpdateCoordinator } from './hotUpdater';

const outcomeOf = async (applied: boolean | Error, mustApplyNow = false) => {
  const reload = jest.fn(async () => {});
  const apply = async () => {
    if (applied instanceof Error) throw applied;
    return applied;
  };
  const check = jest.fn(async () => ({ mustApplyNow, apply }));
  const coordinator = createHotUpdateCoordinator({ adapter: { check, reload }, enabled: true });
  const outcomes = await Promise.all([coordinator.run(), coordinator.run()]);
  expect(outcomes[0]).toBe(await coordinator.run());
  expect(check).toHaveBeenCalledTimes(1);
  return [outcomes[1], reload.mock.calls.length];
};

test('one check a run of the app, whose outcome every call gets', async () => {
  expect(await outcomeOf(true)).toEqual(['downloaded', 0]);
  expect(await outcomeOf(true, true)).toEqual(['reloaded', 1]);
  // A bundle that could not be applied is not reloaded into, even when it must apply now.
  expect(await outcomeOf(false, true)).toEqual(['failed', 0]);
  expect(await outcomeOf(new Error('wrong signature'), true)).toEqual(['failed', 0]);
});
