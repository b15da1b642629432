import { type UserSelf, userService } from '@/services/user';
import { emptyReply } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';

const slice = createSlice(
  'user',
  { login: false, self: null as UserSelf | null, logout: emptyReply(), token: emptyReply() },
  { _token: (state, payload: number) => ({ ...state, login: payload > 3 }) },
);

type Ops = EffectOps<typeof slice>;

export const user = createModel(slice, {
  ...plainEffects(userService, 'logout'),

  async invalidateSession(_action: EffectAction, { put }: Ops): Promise<void> {
    put({ type: '_login', payload: false });
    put({ type: '_token', payload: 3 });
    put({ type: 'user/logout' });
    await put.resolve({ type: 'user/self', callback: reply => reply.result?.phone });
  },

  async self({ callback }: EffectAction<undefined, ApiResponse<UserSelf>>, { put }: Ops): Promise<void> {
    const reply = await userService.self();
    if (succeeded(reply)) put({ type: '_self', payload: reply.result });
    callback?.(reply);
    // @ts-expect-error wrong payload
    put({ type: '_login', payload: 'x' });
    // @ts-expect-error unknown
    put({ type: 'user/nope' });
    // @ts-expect-error unknown
    put({ type: '_nope' });
  },
});
