/*
 * Keeps whether the intro is visible: the `visible` effect passes its payload on to `_visible`
 * unchanged.
 */
import { createModel, createSlice, forEveryone } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';

const slice = forEveryone(createSlice('appIntro', { visible: false }));

export const appIntro = createModel(slice, {
  async visible({ payload }: EffectAction<boolean>, { put }: EffectOps<typeof slice>): Promise<void> {
    put({ type: '_visible', payload });
  },
});
