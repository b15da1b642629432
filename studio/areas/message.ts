import { type Message, messages } from '../data/messages.ts';
import { type Area, idList, paged } from '../studio.ts';

const nothing = { create_time: 0, body: { title: '', description: '', img: '', action: {} } };

const message: Area = studio => {
  const sent = studio.use(messages);

  const latest = (all: Message[], template: number) => {
    const found = all.find(one => one.template_sign === template);
    if (!found) return nothing;
    const { title, description, cover = '', action = {} } = found.body;
    return { create_time: found.create_time, body: { title, description, img: cover, action } };
  };

  return {
    'GET /server/message/list': ({ data, member }) => {
      const channel = Number(data.channel_sign ?? 0);
      const own = sent.of(member()).filter(one => !channel || one.channel_sign === channel);
      return paged(own, data);
    },
    'POST /server/message/read': ({ data, member }) => {
      const channels = idList(data.channel_signs);
      for (const one of sent.of(member())) if (channels.includes(one.channel_sign)) one.read_state = 1;
    },
    'GET /server/message/unreadStatistics': ({ member }) => {
      const unread = sent.of(member()).filter(one => one.read_state === 0);
      const count = (channel: number) => ({
        unread_number: unread.filter(one => one.channel_sign === channel).length,
      });
      return { 1: count(1), 2: count(2), 3: count(3) };
    },
    'GET /server/message/groupList': ({ member }) => {
      const own = sent.of(member());
      return { info: { order: latest(own, 1), activity: latest(own, 2), system: latest(own, 3) } };
    },
  };
};

export default message;
