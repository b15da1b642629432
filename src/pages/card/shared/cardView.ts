import type { MemberCardValidity } from './validity';

/** Which courses a card opens. */
export type IncludeCourseMode = 'ALL' | 'CATEGORY' | 'COURSE';

/** A membership card as the screens show it. */
export interface MemberCardView {
  id: string;
  title: string;
  price: number;
  validity: MemberCardValidity;
  includeCourseMode: IncludeCourseMode;
  lessonSelectMode?: number;
}

const COURSE_MODES: Record<string, string> = {
  ALL: '解锁全站所有课程',
  CATEGORY: '解锁指定分类课程',
  COURSE: '畅享本卡专属权益',
};

export const deriveCourseModeCopy = (mode?: string): string => COURSE_MODES[mode ?? ''] ?? '开通解锁课程';

/** What the member can do about a card that is theirs, was theirs or is not yet. */
export function deriveCta(status: string, isActive: boolean): { primaryText: string } {
  if (status === 'none') return { primaryText: '去开通' };
  return { primaryText: status === 'expired' || !isActive ? '重新开通' : '立即续费' };
}
