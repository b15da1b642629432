/*
 * Loads the portal page and single category pages into two fields of the same shape.
 */
import { type CategoryPageRecord, categoryPageService } from '@/services/catalogue';
import type { Held } from '@/store/held';
import { createModel, createSlice, forEveryone, plainEffects } from '@/store/model';

/**
 * A function, so that each field gets its own object and its own body array.
 */
const emptyPage = (): Held<CategoryPageRecord, { info: CategoryPageRecord }> => ({
  result: { info: { body: [], background_color: '#f8f8f8' } },
});

export const categoryPage = createModel(
  forEveryone(createSlice('categoryPage', { portal: emptyPage(), info: emptyPage() })),
  plainEffects(categoryPageService, 'portal', 'info'),
);
