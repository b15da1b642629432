import { post } from '@/utils/service';

/** What the community calls a note, in a block. */
export const COMMUNITY = 3;

export const BLOCKED = { note: 3, author: 4 } as const;

export interface BlockRequest {
  /** The note, or its author. */
  thread_id: number;
  thread_module: typeof COMMUNITY;
  thread_type: (typeof BLOCKED)[keyof typeof BLOCKED];
}

export const blockService = {
  /** Also takes reports: of a note, as if it were blocked. */
  add: post<BlockRequest>('/server/block/add'),
  edit: post('/server/block/edit'),
};
