/*
 * Covers membership cards: those on sale, the member's own, their courses, orders and renewals.
 * Most requests are plain effects; myCard is written out because its field holds the bare card
 * instead of the whole reply.
 */
import type { LessonRecord } from '@/services/lesson';
import {
  type CardOrder,
  type MemberCardRecord,
  memberCardService,
  type UserCardInfo,
  type UserCardRecord,
} from '@/services/memberCard';
import { emptyList, emptyResult } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';

/**
 * Builds new objects on each call, so the first state and a later reset share nothing. Tests
 * compare against it too.
 */
export const createMemberCardInitialState = () => ({
  list: emptyList<MemberCardRecord>(),
  info: emptyResult<MemberCardRecord>(),
  courseList: emptyList<LessonRecord>(),
  /** Null when the member holds none; undefined while that is not known. */
  myCard: undefined as UserCardRecord | null | undefined,
  myCardInfo: emptyResult(),
  userCardInfo: emptyResult<UserCardInfo>(),
  orderList: emptyList<CardOrder>(),
  create: emptyResult<CardOrder>(),
  renew: emptyResult(),
});

const slice = createSlice('memberCard', createMemberCardInitialState(), {
  // Returns a whole new slice, which also puts myCard back to undefined.
  reset: () => createMemberCardInitialState(),
});

export const memberCard = createModel(slice, {
  ...plainEffects(
    memberCardService,
    'list',
    'info',
    'courseList',
    'myCardInfo',
    'userCardInfo',
    'orderList',
    'create',
    'renew',
  ),

  async myCard(
    {
      payload,
      callback,
    }: EffectAction<{ member_card_id?: number | string } | undefined, ApiResponse<UserCardRecord | null>>,
    { put }: EffectOps<typeof slice>,
  ): Promise<void> {
    const reply = await memberCardService.myCard(payload);
    // A failed reply clears the card held so far, since it may no longer be true; a successful
    // null is kept and means that there is no card.
    put({ type: '_myCard', payload: succeeded(reply) ? reply.result : undefined });
    // Told after the store is updated, and of failures too.
    callback?.(reply);
  },
});
