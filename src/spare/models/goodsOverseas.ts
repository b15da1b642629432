/*
 * Loads the settings for overseas goods, which carry the page ids of the consumer and refund
 * rules, into configInfo.
 */
import { goodsOverseasService } from '@/services/catalogue';
import { emptyInfo } from '@/store/held';
import { createModel, createSlice, forEveryone, plainEffects } from '@/store/model';

export const goodsOverseas = createModel(
  forEveryone(
    createSlice('goodsOverseas', {
      configInfo: emptyInfo<{ consumer_rule_page_id: number; refund_rule_page_id: number }>(),
    }),
  ),
  plainEffects(goodsOverseasService, 'configInfo'),
);
