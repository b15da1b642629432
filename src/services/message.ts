import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';

/** Where a message leads: a dotted name with what it needs. */
export interface MessageActionRecord {
  name?: string;
  param?: Record<string, unknown> | null;
}

export interface MessageRecord {
  id: number;
  /** 1 order, 2 activity, 3 system. */
  template_sign: number;
  /** Unix seconds. */
  create_time: number;
  /** 0 while unread. */
  read_state: number;
  body?: { title: string; description: string; cover?: string; action?: MessageActionRecord };
}

interface GroupMessage {
  create_time: number;
  body: { title: string; description: string; img: string; action: MessageActionRecord };
}

/** The latest message of each group. */
export interface MessageGroups {
  info: Record<'system' | 'order' | 'activity', GroupMessage>;
}

/** By channel number. */
export type UnreadStatistics = Record<1 | 2 | 3, { unread_number: number | string }>;

export const messageService = {
  list: get<PagingQuery & { channel_sign?: number }, PagedList<MessageRecord>>('/server/message/list'),
  read: post<{ channel_signs: number[] }>('/server/message/read'),
  unreadStatistics: get<object, UnreadStatistics>('/server/message/unreadStatistics'),
  groupList: get<object, MessageGroups>('/server/message/groupList'),
};
