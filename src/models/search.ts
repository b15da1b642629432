/*
 * Keeps the search history on the phone and answers in the form of a server's reply. Each effect
 * finds the place of the current member, reads or changes the stored list there, puts the reply
 * into the slice and then calls back. Adding and clearing leave `list` in the state as it was, so
 * a screen must dispatch `list` again to see the change.
 */
import { createModel, createSlice } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, success } from '@/utils/apiResponse';
import { changeStored, readStored, recordsIn } from '@/utils/changeStored';
import { memberKeys } from '@/utils/memberStorage';

export interface SearchEntry {
  value: string;
}

/** The replies have the form of a server's, so that the search screens need not tell them apart. */
type Reply<Result> = Partial<ApiResponse<Result>>;
type History = { list: SearchEntry[] | null };

const slice = createSlice('search', {
  list: { result: { list: [] } } as Reply<History>,
  add: { result: {} } as Reply<object>,
  clear: { result: {} } as Reply<object>,
});

type Ops = EffectOps<typeof slice>;

/**
 * Visitors have no id and share the place of id 0.
 */
const placeOf = ({ select }: Ops) => memberKeys.searchHistory(select(({ user }) => user.self.id) ?? 0);

/**
 * Null stands for no readable history; single entries whose value is no text are left out.
 */
const asEntries = (stored: unknown) =>
  recordsIn<SearchEntry>(stored)?.filter(({ value }) => typeof value === 'string') ?? null;

/** What a member has searched among the goods: newest first, each keyword once. */
export const search = createModel(slice, {
  async list({ callback }: EffectAction<undefined, ApiResponse<History>>, ops: Ops): Promise<void> {
    const reply = success({ list: asEntries(await readStored(placeOf(ops))) });
    ops.put({ type: '_list', payload: reply });
    callback?.(reply);
  },

  async add({ payload, callback }: EffectAction<SearchEntry, ApiResponse<object>>, ops: Ops): Promise<void> {
    await changeStored(placeOf(ops), stored => {
      // Works on the list handed in at the moment of the change, so adds at the same time do not
      // lose each other's keywords.
      const values = [payload, ...(asEntries(stored) ?? [])].map(entry => entry.value);
      // A set keeps the first of equal values: adding 'a' to ['b', 'a'] gives ['a', 'b'].
      return [...new Set(values)].map(value => ({ value }));
    });
    const reply = success({});
    ops.put({ type: '_add', payload: reply });
    callback?.(reply);
  },

  async clear({ callback }: EffectAction<undefined, ApiResponse<object>>, ops: Ops): Promise<void> {
    // Null and not an empty list, so `list` answers as if nothing had ever been searched.
    await changeStored(placeOf(ops), () => null);
    const reply = success({});
    ops.put({ type: '_clear', payload: reply });
    callback?.(reply);
  },
});
