/*
 * Lists a member's messages, marks them read by channel and counts the unread ones. Marking
 * changes read_state on the messages themselves, which the unread count then looks at.
 */
import { messages } from '../data/messages.ts';
import { type Area, idList, paged } from '../studio.ts';

const message: Area = studio => {
  const sent = studio.use(messages);

  return {
    'GET /server/message/list': ({ data, member }) => {
      const channel = Number(data.channel_sign ?? 0);
      // Channel 0, a missing channel or one that is no number means all channels.
      const own = sent.of(member()).filter(one => !channel || one.channel_sign === channel);
      return paged(own, data);
    },
    'POST /server/message/read': ({ data, member }) => {
      const channels = idList(data.channel_signs);
      // With no channels given, nothing is marked.
      for (const one of sent.of(member())) if (channels.includes(one.channel_sign)) one.read_state = 1;
    },
    'GET /server/message/unreadStatistics': ({ member }) => {
      const unread = sent.of(member()).filter(one => one.read_state === 0);
      const count = (channel: number) => ({
        unread_number: unread.filter(one => one.channel_sign === channel).length,
      });
      // All three channels are present in the answer, with 0 where nothing is unread.
      return { 1: count(1), 2: count(2), 3: count(3) };
    },
  };
};

export default message;
