/*
 * Checks readMarked by opening what it returns with a fake navigation and comparing the route and
 * its parameters as one string. A second test covers the title and picture taken from the row
 * itself.
 */
import type { AppNavigation } from '@/components/navigation';
import type { FavoriteRow } from '@/services/notes';
import { RelationTypeEnum } from '@/services/relationType';
import { type MarkedKind, readMarked } from './marked';

const { LESSON, ALBUM, ALBUM_CONTENT, ARTICLE } = RelationTypeEnum;
const track = { id: 12, title: '慢板', album_id: 3 };

// Each case gives a name, a kind, the fields of the row and the route expected; undefined means
// that nothing may open. The parameters are compared as JSON, so the order of their keys counts
// too.
test.each<[string, MarkedKind, Partial<FavoriteRow>, string | undefined]>([
  ['a lesson', LESSON, { relation: { id: 2 } }, 'lesson/info {"id":2}'],
  ['a lesson told elsewhere', LESSON, { relative: { id: 2 } }, 'lesson/info {"id":2}'],
  ['an article told elsewhere', ARTICLE, { relative: { id: 2 } }, undefined],
  ['content that has gone', ARTICLE, { relation: null }, undefined],
  [
    'an album',
    ALBUM,
    { relation_id: 5, relation: { id: 5, title: '把杆' } },
    'album/info {"id":5,"title":"把杆"}',
  ],
  ['an album that has gone', ALBUM, { relation: { id: 5 } }, undefined],
  ['a track', ALBUM_CONTENT, { relation_id: 12, relation: track }, 'album/catalogue {"album_id":3,"id":12}'],
  [
    'a track without an album',
    ALBUM_CONTENT,
    { relation_id: 12, relation: { id: 12, album_id: 0 } },
    undefined,
  ],
])('%s', (_what, kind, row, expected) => {
  let opened: string | undefined;
  // Only push is given, the one method the open functions call; the cast covers the rest.
  const navigation = {
    push: (name: string, params: object) => {
      opened = `${name} ${JSON.stringify(params)}`;
    },
  } as unknown as AppNavigation;
  // For content that has gone, the optional call does nothing and opened stays undefined.
  readMarked(kind, { id: 1, relation_type: kind, ...row })?.open(navigation);
  expect(opened).toBe(expected);
});

test('the note stands in for what the content lacks', () => {
  // The relation added below has an id alone, so title and picture must both come from the row.
  const row = { id: 1, relation_type: LESSON, content: '足尖入门', images: [{ url: 'a.png' }] };
  expect(readMarked(LESSON, { ...row, relation: { id: 2 } })).toMatchObject({
    title: '足尖入门',
    img: 'a.png',
  });
});
