/*
 * Keeps message groups, unread counts and the number on the tab badge. Loading the counts stores
 * them and then triggers a second effect, which works out the badge from the store, so the badge
 * can also be recomputed without a request. Marking messages as read goes through the plain read
 * effect.
 */
import { type MessageGroups, messageService, type UnreadStatistics } from '@/services/message';
import { emptyResult, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';

/**
 * Builds a new placeholder on each call, so the three groups do not share one object.
 */
const noMessage = () => ({ create_time: 0, body: { title: '', description: '', img: '', action: {} } });

const nothingUnread: UnreadStatistics = {
  1: { unread_number: 0 },
  2: { unread_number: 0 },
  3: { unread_number: 0 },
};

const slice = createSlice('message', {
  groupList: { result: { info: { system: noMessage(), order: noMessage(), activity: noMessage() } } } as Held<
    MessageGroups,
    MessageGroups
  >,
  unreadStatistics: { result: nothingUnread } as { code?: number; msg?: string; result: UnreadStatistics },
  read: emptyResult(),
  tabBadgeNum: 0,
});

type Ops = EffectOps<typeof slice>;

export const message = createModel(slice, {
  ...plainEffects(messageService, 'read', 'groupList'),

  /** After a failure the badge falls back to nothing unread, rather than keep old counts. */
  async unreadStatistics(
    { payload, callback }: EffectAction<object | undefined, ApiResponse<UnreadStatistics>>,
    { put }: Ops,
  ): Promise<void> {
    const reply = await messageService.unreadStatistics(payload);
    put({
      type: '_unreadStatistics',
      payload: succeeded(reply) ? reply : { code: 0, msg: '网络异常', result: nothingUnread },
    });
    // Has to follow the put above, since the badge is summed from the counts in the store.
    put({ type: 'message/reloadTabBadgeNum' });
    // The caller gets the real reply, not the zeros stored in its place after a failure.
    callback?.(reply);
  },

  async reloadTabBadgeNum({ callback }: EffectAction, { put, select }: Ops): Promise<void> {
    const counts = select(state => state.message.unreadStatistics.result);
    const unread = [1, 2, 3] as const;
    // Counts may be texts, and a missing or unreadable one adds 0: 2, '3' and 0 give 5. Without
    // Number the text would be appended instead of added.
    const sum = unread.reduce((total, channel) => total + (Number(counts[channel]?.unread_number) || 0), 0);
    // Signed out the badge is 0, whatever counts are still stored.
    put({ type: '_tabBadgeNum', payload: select(state => state.user.login) ? sum : 0 });
    callback?.(undefined);
  },

  async readEverything({ callback }: EffectAction, { put }: Ops): Promise<void> {
    await put.resolve({ type: 'message/read', payload: { channel_signs: [1, 2, 3, 4, 5, 6, 7] } });
    // Called without a result, so the caller cannot tell from it whether the read succeeded.
    callback?.(undefined);
  },
});
