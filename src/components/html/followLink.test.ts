import type { AppNavigation } from '@/components/navigation';
import { LinkingFunc } from '@/components/openTel';
import { followLink } from './followLink';

jest.mock('@/utils/toasts');

// The id arrives as the number 12, not as text. A screen that lacks its id stays shut, and so does
// pay, although the navigator knows that route.
test.each([
  ['https://www.orvelle.example/a', 'webView {"url":"https://www.orvelle.example/a"}'],
  [' http://a.example:8080?b ', 'webView {"url":"http://a.example:8080?b"}'],
  ['https:///a', undefined],
  ['【开课通知】https://www.orvelle.example/a', undefined],
  ['tavik://webView?url=tel:400-820', 'the phone 400820'],
  ['tavik://webView?url=www.orvelle.example', undefined],
  ['tavik://goods/detail?id=12', 'goods/detail {"id":12}'],
  ['tavik://goods/detail', undefined],
  ['tavik://pay?id=12', undefined],
  ['javascript:alert(1)', undefined],
  ['file:///etc/hosts', undefined],
  ['tel:+86 21-5555', 'the phone +86215555'],
  ['tel:110;ext=javascript', undefined],
])('%s opens %s', (address, expected) => {
  let seen: string | undefined;
  jest.spyOn(LinkingFunc, 'openTel').mockImplementation(async phone => {
    seen = `the phone ${phone}`;
  });
  const navigation = {
    navigate: (name: string, params: object) => {
      seen = `${name} ${JSON.stringify(params)}`;
    },
    // A screen may be opened by an action instead of a call; both end in the same record.
    dispatch: ({ payload }: { payload: { name: string; params: object } }) =>
      navigation.navigate(payload.name, payload.params),
    getState: () => ({ routeNames: ['goods/detail', 'pay', 'webView'] }),
  };
  followLink(navigation as unknown as AppNavigation, address);
  expect(seen).toBe(expected);
});
