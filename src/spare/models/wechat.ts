/*
 * Holds the WeChat replies and defines the effects for the configuration and the code.
 */
import { wechatService } from '@/spare/services/wechat';
import { emptyReply } from '@/store/held';
import { createModel, createSlice, plainEffect, plainEffects } from '@/store/model';
import type { EffectAction } from '@/store/types';

const slice = createSlice('wechat', {
  buildConfig: emptyReply(),
  code: emptyReply(),
  userinfo: {},
  isWXAppInstalled: true,
});

/**
 * buildConfig is wrapped in a function without parameters, so the payload of the action never
 * reaches the service.
 */
export const wechat = createModel(slice, {
  ...plainEffects(wechatService, 'code'),
  buildConfig: plainEffect(() => wechatService.buildConfig(), 'buildConfig'),
  // Calls back without a value and writes nothing.
  async isWXAppInstalled({ callback }: EffectAction<undefined, void>): Promise<void> {
    callback?.();
  },
});
