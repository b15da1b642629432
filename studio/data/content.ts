import { type Call, type Endpoints, idList, paged, Refusal, type Studio, text } from '../studio.ts';
import { linkedNotes, type Relation } from './community/linkedNotes.ts';

interface Content {
  id: number;
  title: string;
  category_id?: number;
}

/** The items that a list request asks for: by id, by a word of the title, by category. */
export function chosen<Item extends Content>(items: readonly Item[], data: Record<string, unknown>): Item[] {
  const ids = idList(data.ids);
  const categories = [...idList(data.category_ids), ...idList(data.category_id)].filter(id => id > 0);
  const word = text(data.title).trim().toLowerCase();
  const found = items.filter(
    item =>
      (categories.length === 0 || categories.includes(item.category_id ?? 0)) &&
      item.title.toLowerCase().includes(word),
  );
  return ids.length > 0 ? ids.flatMap(id => found.find(item => item.id === id) ?? []) : found;
}

/** The list and the single record of content that members like through its note. */
export function contentEndpoints(
  studio: Studio,
  area: 'album' | 'article' | 'lesson' | 'weidianGoods',
  type: Relation,
  items: readonly Content[],
): Endpoints {
  const notes = studio.use(linkedNotes);
  notes.provide(type, id => items.find(item => item.id === id));
  return {
    [`GET /server/${area}/list`]: (call: Call) => {
      const page = paged(chosen(items, call.data), call.data);
      return { ...page, list: page.list.map(item => notes.withNote(type, item, call.visitor())) };
    },
    [`GET /server/${area}/info`]: (call: Call) => {
      const found = items.find(item => item.id === Number(call.data.id));
      if (!found) throw new Refusal(404, '内容不存在或已下架');
      return notes.withNote(type, found, call.visitor());
    },
  };
}
