import type { AppNavigation } from '@/components/navigation';
import type { PageLink } from '@/services/pageRecords';
import { Link } from './link';

// The two page cases show that param wins over params and that a null param falls through to it.
// "toString" is a name that every plain object inherits, so it proves that only the table's own
// keys count. Goods without parameters gives {} because JSON leaves out an undefined id.
test.each<[PageLink | null | undefined, string | undefined]>([
  [{ action: 'portal' }, 'navigate Home'],
  [{ action: 'album_portal' }, 'navigate Music'],
  [{ action: 'article_portal' }, 'navigate Article'],
  [{ action: 'url', param: { url: 'https://a.example' } }, 'navigate webView {"url":"https://a.example"}'],
  [{ action: 'goods', param: { id: 3 } }, 'push goods/detail {"id":3}'],
  [{ action: 'goods' }, 'push goods/detail {}'],
  [{ action: 'page', param: { id: 3 }, params: { id: 4 } }, 'push page/detail {"id":3}'],
  [{ action: 'page', param: null, params: { id: '4' } }, 'push page/detail {"id":"4"}'],
  [{ action: 'category_page', param: { id: 3 } }, 'push categoryPage/detail {"id":3}'],
  [{ action: 'checkin', param: { id: 3 } }, 'push checkin/detail {"id":3}'],
  [{ action: 'lesson_search' }, 'push lesson/search {}'],
  [{ action: 'album_search' }, 'push album/search {}'],
  [{ action: 'article_search' }, 'push article/search {}'],
  [{ action: 'lesson_category', param: { id: 3 } }, 'push lesson/category {"id":3}'],
  [{ action: 'album_category', param: { id: 3 } }, 'push album/category {"id":3}'],
  [{ action: 'lesson', param: { id: 3 } }, 'push lesson/info {"id":3}'],
  [{ action: 'article', param: { id: 3 } }, 'push article/info {"id":3}'],
  [{ action: 'album', param: { id: 3 } }, 'push album/info {"id":3}'],
  [{ action: 'toString' }, undefined],
  [{}, undefined],
  [null, undefined],
  [undefined, undefined],
])('%j leads to %s', (link, expected) => {
  const seen: string[] = [];
  // Route names stay plain and the rest becomes JSON, which keeps the id 4 apart from the id "4".
  const follow =
    (how: string) =>
    (...target: unknown[]) =>
      seen.push(
        [how, ...target.map(part => (typeof part === 'string' ? part : JSON.stringify(part)))].join(' '),
      );
  // Only these two methods exist here, hence the cast below; a target that called another one
  // would throw.
  const navigation = { navigate: follow('navigate'), push: follow('push') };
  Link.handel(navigation as unknown as AppNavigation, link);
  expect(seen).toEqual(expected === undefined ? [] : [expected]);
});
