/*
 * Keeps three page records, portal, info and extra, outside the state of the member.
 */
import { pageService } from '@/services/page';
import type { PageRecord } from '@/services/pageRecords';
import type { Held } from '@/store/held';
import { createModel, createSlice, forEveryone, plainEffects } from '@/store/model';

type EmptyPage = { info: Pick<PageRecord, 'body' | 'background_color'> };

/**
 * A function, so that each of the three fields starts with an object and a body array of its own.
 */
const emptyPage = (): Held<PageRecord, EmptyPage> => ({
  result: { info: { body: [], background_color: '#f8f8f8' } },
});

export const page = createModel(
  forEveryone(createSlice('page', { portal: emptyPage(), info: emptyPage(), extra: emptyPage() })),
  plainEffects(pageService, 'portal', 'info', 'extra'),
);
