import { ensureAppStore } from '@/store/appStore';

/** Signs the sample studio's member in, for tests. */
export const signInSample = () =>
  ensureAppStore().dispatch({
    type: 'user/login',
    payload: {
      type: 'phone_password',
      phone_country_code: '86',
      username: '13800000000',
      password: 'plie1234',
    },
  });
