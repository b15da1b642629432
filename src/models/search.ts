import { createModel, createSlice, forEveryone } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, success } from '@/utils/apiResponse';
import { changeStored, readStored, recordsIn } from '@/utils/changeStored';

const HISTORY = 'search_history';

export interface SearchEntry {
  value: string;
}

/** The replies have the form of a server's, so that the search screens need not tell them apart. */
type Reply<Result> = Partial<ApiResponse<Result>>;
type History = { list: SearchEntry[] | null };

const slice = forEveryone(
  createSlice('search', {
    list: { result: { list: [] } } as Reply<History>,
    add: { result: {} } as Reply<object>,
    clear: { result: {} } as Reply<object>,
  }),
);

type Ops = EffectOps<typeof slice>;

const asEntries = (stored: unknown) =>
  recordsIn<SearchEntry>(stored)?.filter(({ value }) => typeof value === 'string') ?? null;

/** The goods search history of the phone: newest first, each keyword once. */
export const search = createModel(slice, {
  async list({ callback }: EffectAction<undefined, ApiResponse<History>>, { put }: Ops): Promise<void> {
    const reply = success({ list: asEntries(await readStored(HISTORY)) });
    put({ type: '_list', payload: reply });
    callback?.(reply);
  },

  async add(
    { payload, callback }: EffectAction<SearchEntry, ApiResponse<object>>,
    { put }: Ops,
  ): Promise<void> {
    await changeStored(HISTORY, stored => {
      const values = [payload, ...(asEntries(stored) ?? [])].map(entry => entry.value);
      return [...new Set(values)].map(value => ({ value }));
    });
    const reply = success({});
    put({ type: '_add', payload: reply });
    callback?.(reply);
  },

  async clear({ callback }: EffectAction<undefined, ApiResponse<object>>, { put }: Ops): Promise<void> {
    await changeStored(HISTORY, () => null);
    const reply = success({});
    put({ type: '_clear', payload: reply });
    callback?.(reply);
  },
});
