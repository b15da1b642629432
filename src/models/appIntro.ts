import { createModel, createSlice } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';

const slice = createSlice('appIntro', { visible: false });

export const appIntro = createModel(slice, {
  async visible({ payload }: EffectAction<boolean>, { put }: EffectOps<typeof slice>): Promise<void> {
    put({ type: '_visible', payload });
  },
});
