import { act } from 'react';
import { Text } from '@/components/Text';
import { draw } from '@/testing/draw';
import { FlatListCom } from './FlatListCom';
import type { PagedReply } from './PagedLoader';

const page = (...list: string[]): PagedReply<string> => ({
  code: 0,
  msg: '',
  result: { list, total_number: list.length },
});

test('a list without rows says whether it loads, has failed or is empty', async () => {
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
