/*
 * Records that a member no longer wants to see a note or an author, after checking the kind and
 * id.
 */
import { blocks } from '../data/community/blocks.ts';
import { type Area, Refusal } from '../studio.ts';

const KINDS: Record<number, 'note' | 'author'> = { 3: 'note', 4: 'author' };

const block: Area = studio => ({
  'POST /server/block/add': ({ data, member }) => {
    const kind = KINDS[Number(data.thread_type)];
    const id = Number(data.thread_id);
    // `!(id > 0)` also catches NaN, from an id that is no number.
    if (!kind || !(id > 0)) throw new Refusal(400, '请求参数有误');
    if (kind === 'author' && id === member().id) throw new Refusal(400, '不能屏蔽自己');
    studio.use(blocks).add(member().id, kind, id);
  },
});

export default block;
