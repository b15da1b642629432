/*
 * Resolves an author id to a name and picture, looking first among the studio's members and then
 * among sixteen sample people with the ids 101 to 116.
 */
import type { Studio } from '../../studio.ts';

export interface Author {
  id: number;
  nickname: string;
  avatar: string;
}

const NICKNAMES = [
  '足尖上的小鹿',
  '周六上午十点班',
  '陈可一',
  '阿澈妈妈',
  '慢慢立起来',
  'Odette_07',
  '把杆旁的猫',
  '程书',
  '今天也要开肩',
  '苏苏学芭蕾',
  '三十岁零基础',
  '南南',
  '小天鹅二号',
  '老周陪练',
  '许意',
  '绷脚背选手',
];

/** The members whom the sample community has beside those who can sign in. */
const OTHERS: Author[] = NICKNAMES.map((nickname, index) => ({
  id: 101 + index,
  nickname,
  avatar: `/media/picture/avatar-${101 + index}-200x200.png`,
}));

export const people = (studio: Studio) => ({
  others: OTHERS,
  author(id: number): Author {
    const member = studio.members.find(one => one.id === id);
    if (member) return { id, nickname: member.nickname, avatar: member.avatar ?? '' };
    // An unknown id still yields an author, with a placeholder name and no picture, so a note can
    // be shown after its writer is gone.
    return OTHERS.find(one => one.id === id) ?? { id, nickname: '已注销的会员', avatar: '' };
  },
});
