/*
 * Runs `app/init` against a slow studio and expects the start to end while `user/self` is still
 * loading.
 */
import { ensureAppStore } from '@/store/appStore';
import { signInSample } from '@/testing/signInSample';
import { control } from '../../studio/control';

const { dispatch, getState } = ensureAppStore();

test('a studio that answers late does not keep a signed-in member from the app', async () => {
  await signInSample();
  await dispatch({ type: 'user/_login', payload: false });
  // The delay of 2300 ms outlasts the 1500 ms that `app/init` waits at most.
  await control(process.env.STUDIO_WORLD ?? '', { fault: { path: 'user/', delay: 2300 } });
  await dispatch({ type: 'app/init' });
  const { app, user, loading } = getState();
  expect([app.inited, user.login, loading.effects['user/self']]).toEqual([true, true, true]);
});
