import { DAY, now } from '../data/clock.ts';
import { type Area, type Call, paged, SAMPLE_MEMBER } from '../studio.ts';

const INVITED =
  '小满 阿宁 舞鞋收藏家 Lily 南风 十一月的雪 可可妈妈 青禾 一字马练习生 木木 圆圆 江边晨练 Coda'.split(' ');

const distribution: Area = () => {
  const invitations = INVITED.map((nickname, index) => ({
    id: INVITED.length - index,
    to_user_profile: {
      nickname,
      avatar: index % 4 === 3 ? null : `/media/picture/avatar-${201 + index}-200x200.png`,
    },
    to_user: { create_time: now() - (index * 9 + 2) * DAY },
  }));
  const invited = ({ data, member }: Call) =>
    paged(member().id === SAMPLE_MEMBER.id ? invitations : [], data);
  const empty = ({ data, member }: Call) => member() && paged([], data);

  return {
    'GET /server/promote/logList': invited,
    'POST /server/promote/inviteCustomer': ({ member }) => ({ inviter_user_id: member().id }),

    'GET /server/distribution/distributorInfo': ({ member }) => ({
      info: { id: 0, user_id: member().id, state: 0 },
      level_info: null,
    }),
    'GET /server/distribution/configInfo': () => ({ info: { is_open: 1, settlement_days: 7 } }),
    'GET /server/distribution/goodsSearch': empty,

    'GET /server/distributor/customers': empty,
    'GET /server/distributor/ranking': empty,
    'GET /server/distributor/promotionOrder': empty,
    'GET /server/distributor/inviteCustomer': invited,

    'GET /server/distributor/statistics': ({ member }) => ({
      info: { customers_num: member().id === SAMPLE_MEMBER.id ? invitations.length : 0, amount: '0.00' },
    }),

    'GET /server/salesMan/inviter': ({ member }) => member() && { info: null },
    'GET /server/salesMan/info': ({ member }) => member() && { info: null },
  };
};

export default distribution;
