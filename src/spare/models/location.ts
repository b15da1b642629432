/*
 * Keeps the place in use at the top level of the slice and the device's own position under
 * gpsCurrent. At the start init reads the stored place, then asks the provider; an earlier choice
 * wins, but gpsCurrent is filled either way.
 */
import { DEFAULT_POSITION, type LocationRecord, locationService } from '@/spare/services/location';
import { createModel, createSlice, forEveryone } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { readStored } from '@/utils/changeStored';
import { storage } from '@/utils/storage';

const KEY = 'location';

const initial = { ...DEFAULT_POSITION, gpsCurrent: null as LocationRecord | null };

const slice = forEveryone(
  createSlice('location', initial, {
    // Fields missing from the place keep their old values, and gpsCurrent survives.
    _set: (state: typeof initial, place: Partial<LocationRecord>) => ({ ...state, ...place }),
  }),
);

type Ops = EffectOps<typeof slice>;

export const location = createModel(slice, {
  /** Takes up the place chosen earlier, else the provider's. */
  async init({ callback }: EffectAction<undefined, void>, { put }: Ops): Promise<void> {
    const chosen = await readStored(KEY);
    // Done before the position is asked for, so the earlier choice shows without waiting for the
    // provider.
    if (chosen) await put.resolve({ type: 'location/set', payload: chosen });
    const { code, msg: _, ...place } = await locationService.getCurrentPosition();
    // On any other code the place stays as it was, at first the default position.
    if (code === 0) {
      await put.resolve({ type: 'location/setGpsCurrent', payload: place });
      if (!chosen) await put.resolve({ type: 'location/set', payload: { ...place } });
    }
    callback?.();
  },

  async set({ payload, callback }: EffectAction<Partial<LocationRecord>, void>, { put }: Ops): Promise<void> {
    put({ type: '_set', payload });
    // Stores the payload alone, not the merged state.
    await storage.set(KEY, payload);
    callback?.();
  },

  async setGpsCurrent(
    { payload, callback }: EffectAction<LocationRecord, void>,
    { put }: Ops,
  ): Promise<void> {
    put({ type: '_gpsCurrent', payload });
    callback?.();
  },
});
