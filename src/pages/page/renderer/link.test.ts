/*
 * Runs links of the kinds that a page record can hold through `Link.handel` and compares where
 * each one leads. The fake navigation notes its last call in `seen`: a tab comes through
 * `navigate` as a bare name, another route through `dispatch` as a name with its params. `seen`
 * stays undefined where nothing opens.
 */
import type { AppNavigation } from '@/components/navigation';
import type { PageLink } from '@/services/pageRecords';
import { Link } from './link';

// `param` goes before `params`, so 3 wins over 4; a null `param` falls through to `params`, and
// the text '4' comes out as the number 4.
test.each<[PageLink | null | undefined, string | undefined]>([
  [{ action: 'portal' }, 'Home'],
  [{ action: 'article_portal' }, 'Article'],
  [{ action: 'url', param: { url: 'https://a.example' } }, 'webView {"url":"https://a.example"}'],
  [{ action: 'page', param: { id: 3 }, params: { id: 4 } }, 'page/detail {"id":3}'],
  [{ action: 'page', param: null, params: { id: '4' } }, 'page/detail {"id":4}'],
  [{ action: 'page' }, undefined],
  [{ action: 'album_search' }, 'album/search {}'],
  [{ action: 'album', param: { id: 3 } }, 'album/info {"id":3}'],
  [{ action: 'toString' }, undefined],
  [null, undefined],
])('%j leads to %s', (link, expected) => {
  let seen: string | undefined;
  const navigation = {
    navigate: (name: string) => {
      seen = name;
    },
    dispatch: ({ payload }: { payload: { name: string; params: object } }) => {
      seen = `${payload.name} ${JSON.stringify(payload.params)}`;
    },
    getState: () => ({ routeNames: ['page/detail', 'webView', 'album/search', 'album/info'] }),
  };
  Link.handel(navigation as unknown as AppNavigation, link);
  expect(seen).toBe(expected);
});
