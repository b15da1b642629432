/*
 * Keeps the refund lists, the detail and the replies of the steps a member takes on a refund.
 */
import { type RefundRecord, refundService } from '@/services/refund';
import { emptyInfo, emptyList, emptyReply, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

/**
 * apply, setTrackingNo and revoke start undefined, so a reader must allow for no reply at all.
 */
export const refund = createModel(
  createSlice('refund', {
    list: emptyList<RefundRecord>(),
    info: emptyInfo<RefundRecord>(),
    add: emptyReply(),
    edit: emptyReply(),
    del: emptyReply(),
    reasonList: emptyList<{ title: string }>(),
    apply: undefined as Held<unknown> | undefined,
    setTrackingNo: undefined as Held<unknown> | undefined,
    revoke: undefined as Held<unknown> | undefined,
  }),
  plainEffects(refundService, 'reasonList', 'apply', 'list', 'info', 'setTrackingNo', 'revoke'),
);
