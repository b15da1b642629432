import { plainEffect } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import type { ApiResponse } from '@/utils/apiResponse';

/** The usual effect of a call that moves money, coins or cards, all of which are read again after it. */
export function moneyEffect<Data, Result>(
  service: (data: Data) => Promise<ApiResponse<Result>>,
  key: string,
) {
  const run = plainEffect(service, key);
  return async (action: EffectAction<Data, ApiResponse<Result>>, ops: EffectOps): Promise<void> => {
    await run(action, ops);
    ops.put({ type: 'user/assetsInfo' });
  };
}
