import { blocks } from '../data/community/blocks.ts';
import { type Area, type Call, Refusal } from '../studio.ts';

const KINDS: Record<number, 'note' | 'author'> = { 3: 'note', 4: 'author' };

const block: Area = studio => {
  const add = (call: Call) => {
    const member = call.member();
    const kind = KINDS[Number(call.data.thread_type)];
    const id = Number(call.data.thread_id);
    if (!kind || !(id > 0)) throw new Refusal(400, '请求参数有误');
    if (kind === 'author' && id === member.id) throw new Refusal(400, '不能屏蔽自己');
    studio.use(blocks).add(member.id, kind, id);
    return {};
  };
  return { 'POST /server/block/add': add, 'POST /server/block/edit': add };
};

export default block;
