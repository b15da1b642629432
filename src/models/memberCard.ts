/*
 * Keeps membership cards, their orders and the member's own card in the store, and can reset all
 * of it to the initial state. Plain effects cover most requests; myCard has its own, because its
 * reply must not be stored for a different member than the one who asked.
 */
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
import { sameMember } from './shared/sameMember';

/**
 * A function rather than a constant, so that a reset gets new objects and shares none with the
 * state it replaces.
 */
export const createMemberCardInitialState = () => ({
  list: emptyList<MemberCardRecord>(),
  info: emptyResult<MemberCardRecord>(),
  courseList: emptyList<Record<string, unknown>>(),
  myCard: null as UserCardRecord | null,
  myCardInfo: emptyResult(),
  userCardInfo: emptyResult<UserCardInfo>(),
  orderList: emptyList<CardOrder>(),
  create: emptyResult<CardOrder>(),
  renew: emptyResult(),
});

const slice = createSlice('memberCard', createMemberCardInitialState(), {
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
    { put, select }: EffectOps<typeof slice>,
  ): Promise<void> {
    // Made before the request, so that the later check refers to the member who asked.
    const stillSignedIn = sameMember(select);
    const reply = await memberCardService.myCard(payload);
    // A failure is stored as null, just like having no card; the callback's reply is where the two
    // can be told apart.
    if (stillSignedIn()) put({ type: '_myCard', payload: succeeded(reply) ? reply.result : null });
    callback?.(reply);
  },
});
