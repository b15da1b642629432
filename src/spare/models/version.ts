/*
 * Asks the server whether this version of the app should be updated and keeps the answer. The app
 * effect turns a reply into three fields, and showVersionUpdate changes the visible flag alone.
 * Both write through _appUpdate before they call back.
 */
import { AppPlatform, AppVersion } from '@/config/config';
import { createModel, createSlice, forEveryone } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { succeeded } from '@/utils/apiResponse';
import { post } from '@/utils/service';

interface VersionInfo {
  /** 1 when the member should update. */
  update_state?: number;
}

interface VersionUpdate {
  versionUpdateData: VersionInfo | null;
  versionUpdateState: number | null;
  showVersionUpdate: boolean;
}

export const versionService = {
  app: post<{ version: string; platform: number }, VersionInfo>('/server/version/app'),
};

const initial: VersionUpdate & { app: unknown } = {
  app: { result: { info: { update_state: 0 } } },
  versionUpdateState: null,
  versionUpdateData: null,
  showVersionUpdate: false,
};

const slice = forEveryone(
  createSlice('version', initial, {
    _app: (state: typeof initial, reply: object) => ({ ...state, ...reply }),
    // Merges a part, so putting showVersionUpdate alone leaves the data and the state of the last
    // check as they were.
    _appUpdate: (state: typeof initial, update: Partial<VersionUpdate>) => ({ ...state, ...update }),
  }),
);

type Ops = EffectOps<typeof slice>;

export const version = createModel(slice, {
  async app({ callback }: EffectAction<undefined, VersionUpdate>, { put }: Ops): Promise<void> {
    // The platform is sent as a number: 1 for iOS, 2 for any other.
    const reply = await versionService.app({ version: AppVersion, platform: AppPlatform === 'ios' ? 1 : 2 });
    // A failed check leaves the slice as it was and does not call back.
    if (!succeeded(reply)) return;
    // An update_state of 1 gives state 1 and true; a null result gives null, null and false.
    const update: VersionUpdate = {
      versionUpdateData: reply.result,
      versionUpdateState: reply.result?.update_state ?? null,
      showVersionUpdate: reply.result?.update_state === 1,
    };
    put({ type: '_app', payload: reply });
    put({ type: '_appUpdate', payload: update });
    callback?.(update);
  },

  async showVersionUpdate(
    { payload, callback }: EffectAction<boolean, Partial<VersionUpdate>>,
    { put }: Ops,
  ): Promise<void> {
    // The callback gets this one field, not the whole update that app hands over.
    const update = { showVersionUpdate: payload };
    put({ type: '_appUpdate', payload: update });
    callback?.(update);
  },
});
