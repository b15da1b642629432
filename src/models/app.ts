import {
  hasAcceptedCurrentPrivacyAgreement,
  PRIVACY_AGREEMENT_STORAGE_KEY,
  PRIVACY_AGREEMENT_VERSION,
} from '@/config/privacyAgreement';
import { keyValue } from '@/platform/keyValue';
import { splash } from '@/platform/splash';
import { emptyList } from '@/store/held';
import { createModel, createSlice, forEveryone } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';

/** How long a slow connection may keep the member from the first screen, in milliseconds. */
const LONGEST_WAIT = 1500;

const slice = forEveryone(
  createSlice('app', {
    init: emptyList(),
    /** The current agreement has been accepted. */
    agreement: false,
    /** The stored agreement has been read. */
    agreementResolved: false,
    /** The start has ended: who is signed in is known. */
    inited: false,
  }),
);

type Ops = EffectOps<typeof slice>;

export const app = createModel(slice, {
  async resolvePrivacyAgreement({ callback }: EffectAction<undefined, boolean>, { put }: Ops): Promise<void> {
    const stored = await keyValue.get(PRIVACY_AGREEMENT_STORAGE_KEY).catch(() => null);
    const agreement = hasAcceptedCurrentPrivacyAgreement(stored);
    put({ type: '_agreement', payload: agreement });
    put({ type: '_agreementResolved', payload: true });
    splash.hide();
    callback?.(agreement);
  },

  /** Calls back with whether the choice could be stored. */
  async agreement({ payload, callback }: EffectAction<boolean, boolean>, { put }: Ops): Promise<void> {
    try {
      await keyValue.set(PRIVACY_AGREEMENT_STORAGE_KEY, PRIVACY_AGREEMENT_VERSION);
      put({ type: '_agreement', payload });
    } catch {
      callback?.(false);
      return;
    }
    callback?.(true);
  },

  async init({ callback }: EffectAction<undefined, void>, { put }: Ops): Promise<void> {
    const seen = await keyValue.get('appIntro').catch(() => null);
    if (!seen) await put.resolve({ type: 'appIntro/visible', payload: true });
    put({ type: 'user/phoneAreaList' });
    // The rest may come late: the screens take it up when it is there.
    await Promise.race([
      put.resolve({ type: 'user/initUserinfoStorage' }).catch(() => undefined),
      new Promise(done => setTimeout(done, LONGEST_WAIT)),
    ]);
    put({ type: '_inited', payload: true });
    callback?.();
  },
});
