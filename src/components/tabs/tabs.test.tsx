/*
 * Puts both tab views through the same steps: show the last of three tabs, lose it, then press the
 * first.
 */
import { Text } from '@/components/Text';
import { draw } from '@/testing/draw';
import { CustomTabView } from './CustomTabView';
import { SimpleTabView } from './SimpleTabView';

const tabs = ['全部', '待付款', '待收货'].map(title => ({
  key: title,
  title,
  component: <Text>{`${title}的订单`}</Text>,
}));

test.each([
  ['with pages', CustomTabView],
  ['simple', SimpleTabView],
])('a tab view %s shows the last tab when the one chosen is gone', async (_, TabView) => {
  const screen = draw(<TabView tabs={tabs} initialIndex={2} />);
  expect(screen.text()).toContain('待收货的订单');
  expect(screen.text()).not.toContain('全部的订单');
  // `initialIndex` falls back to 0 here but is no longer read, so the stored 2 is limited to 1.
  screen.update(<TabView tabs={tabs.slice(0, 2)} />);
  expect(screen.text()).toContain('待付款的订单');
  await screen.press('全部');
  expect(screen.text()).toContain('全部的订单');
});
