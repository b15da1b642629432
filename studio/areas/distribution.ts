/*
 * Answers the promotion endpoints with sample data: the sample member sees a fixed list of invited
 * people, other members an empty one, and distributor and salesman details stay blank.
 */
import { DAY, now } from '../data/clock.ts';
import { type Area, paged, SAMPLE_MEMBER } from '../studio.ts';

const INVITED =
  '小满 阿宁 舞鞋收藏家 Lily 南风 十一月的雪 可可妈妈 青禾 一字马练习生 木木 圆圆 江边晨练 Coda'.split(' ');

const distribution: Area = () => {
  // Ids fall as the list goes on. With 13 names, the first gets id 13 and joined 2 days ago; the
  // fourth gets id 10, 29 days and no avatar. The times are fixed when the area is set up.
  const invitations = INVITED.map((nickname, index) => ({
    id: INVITED.length - index,
    to_user_profile: {
      nickname,
      avatar: index % 4 === 3 ? null : `/media/picture/avatar-${201 + index}-200x200.png`,
    },
    to_user: { create_time: now() - (index * 9 + 2) * DAY },
  }));

  return {
    'GET /server/promote/logList': ({ data, member }) =>
      paged(member().id === SAMPLE_MEMBER.id ? invitations : [], data),
    'GET /server/distribution/distributorInfo': ({ member }) => ({
      info: { id: 0, user_id: member().id, state: 0 },
      level_info: null,
    }),
    'GET /server/salesMan/info': ({ member }) => member() && { info: null },
  };
};

export default distribution;
