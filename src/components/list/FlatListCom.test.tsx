import { act, createRef } from 'react';
import { Text } from '@/components/Text';
import type { PagingQuery } from '@/store/held';
import { draw } from '@/testing/draw';
import { FlatListCom } from './FlatListCom';
import type { PagedLoader, PagedReply } from './PagedLoader';

/**
 * The total equals the rows given, so this one page is the whole list.
 */
const page = (...list: string[]): PagedReply<string> => ({
  code: 0,
  msg: '',
  result: { list, total_number: list.length },
});

test('a list without rows says whether it loads, has failed or is empty', async () => {
  // Each request puts its own `done` here, so after the retry `answer` replies to the second one.
  let answer = (_: PagedReply<string>) => {};
  const service = () => new Promise<PagedReply<string>>(done => (answer = done));
  const screen = draw(
    <FlatListCom
      service={service}
      renderItem={({ item }) => <Text>{item}</Text>}
      emptyProps={{ desc: '还没有添加收货地址' }}
    />,
  );
  expect(screen.text()).toBe('正在获取数据');
  await act(async () => answer({ code: 1, msg: '维护中', result: null }));
  expect(screen.text()).toBe('维护中重新加载');
  await screen.press('重新加载');
  expect(screen.text()).toBe('正在获取数据');
  await act(async () => answer(page()));
  expect(screen.text()).toBe('还没有添加收货地址');
});

test('a list without a service waits for one, and then asks with the filters that it got meanwhile', async () => {
  const service = jest.fn(async (_: PagingQuery) => page('足尖鞋'));
  const list = createRef<PagedLoader<string>>();
  const drawn = (
    service?: (query: PagingQuery) => Promise<PagedReply<string>>,
    fetchParams: object = { type: 2 },
  ) => (
    <FlatListCom
      ref={list}
      service={service}
      fetchParams={fetchParams}
      texts={{ loading: '正在加载', end: '已显示全部' }}
      renderItem={({ item }) => <Text>{item}</Text>}
    />
  );
  const screen = draw(drawn());
  await act(async () => void list.current?.setFetchParams({ keywords: '鞋' }));
  expect(screen.text()).toBe('正在加载');
  await act(async () => screen.update(drawn(service)));
  // One query carries both the filters of the props and those set through the ref before there was
  // a service.
  expect(service.mock.calls.map(([query]) => query)).toEqual([
    { page: 1, rows: 20, type: 2, keywords: '鞋' },
  ]);
  expect(screen.text()).toBe('足尖鞋已显示全部');

  // `type` is missing from the new props and goes; `keywords` came through the ref and stays.
  await act(async () => screen.update(drawn(service, { color: '粉' })));
  expect(service.mock.calls.slice(1)).toEqual([
    [{ page: 1, rows: 20, color: '粉', keywords: '鞋' }, expect.anything()],
  ]);
});
