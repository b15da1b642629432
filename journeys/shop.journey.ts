import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { arrived, button, open, passTime, sent, signIn } from './member.ts';

const HOUR = 3600;

async function goods(app: App, id: number) {
  await app.page.waitForFunction('globalThis.appNavigation?.isReady()');
  await open(app, 'goods/detail', { id });
}
const value = ({ page }: App, name: string) => page.getByRole('radio', { name, exact: true });
/** The picker lies over buttons of the same name. */
const inPicker = (app: App, name: string) => button(app, name).last();

test('a variant is chosen, put into the cart and bought at once', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    await goods(app, 1);
    await page.getByText('已选', { exact: true }).click();
    await value(app, '36').click();
    await value(app, '加宽').click();
    await page.getByText('已选：36 加宽').waitFor();
    assert(await button(app, '没有库存了').first().isDisabled());
    await value(app, '37').click();
    await page.getByLabel('¥488.00').waitFor();
    await value(app, '加宽').click();
    await page.getByText('请选择楦宽').waitFor();
    assert(await inPicker(app, '加入购物车').isDisabled());
    await value(app, '加宽').click();
    await button(app, '增加数量').click();
    await picture('shop-picker');
    await inPicker(app, '加入购物车').dblclick();
    await page.getByText('已加入').waitFor();
    const [{ goods_sku_id, quantity } = {}, ...more] = await sent(app, 'cart/add');
    assert.deepEqual([goods_sku_id, quantity, more.length], [108, 2, 0]);
    await page.getByText('鞋码:37,楦宽:加宽').waitFor();

    await button(app, /^积分兑换.*到手价/).click();
    await button(app, '确定').click();
    await arrived(app, 'cart/orderFill');
    const [set] = await sent(app, 'cart/edit');
    assert.deepEqual([set?.goods_sku_id, set?.quantity], [108, 1]);
  }));

test('a flash sale begins while the member waits for it', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    await passTime(app, 26 * HOUR - 8);
    await goods(app, 20);
    await page.getByText('距开始还剩').waitFor();
    assert(await button(app, '暂未开始').isDisabled());
    await picture('shop-sale-ahead');
    await button(app, '立即抢购').waitFor();
    await page.getByText('距结束还剩').waitFor();
    await button(app, '立即抢购').click();
    await button(app, '确定').click();
    await arrived(app, 'seckill/orderFill');
  }));

test('a guest signs in to keep a goods; without a network it says so', () =>
  withApp(async app => {
    const { page, context } = app;
    await goods(app, 5);
    await button(app, '收藏').last().click();
    await arrived(app, 'login');
    await signIn(app);
    await goods(app, 5);
    await button(app, '收藏').last().click();
    await button(app, '取消收藏').waitFor();
    await context.setOffline(true);
    await button(app, '取消收藏').click();
    await page.getByText(/网络/).first().waitFor();
    await button(app, '取消收藏').waitFor();
    await goods(app, 6);
    await button(app, '重新加载').waitFor();
    await context.setOffline(false);
    await page.getByText('鹭羽 排练厅羽绒暖鞋 防滑底').first().waitFor();
  }));

test('reviews are read by kind', () =>
  withApp(async app => {
    const { page, picture } = app;
    await goods(app, 1);
    await button(app, '查看全部评价').click();
    await arrived(app, 'goods/evaluateList');
    await page.getByRole('tab', { name: '差评' }).click();
    await page.getByText('盒子压坏了').last().waitFor();
    assert.deepEqual(
      (await sent(app, 'goods/evaluateList')).map(({ type, rows }) => [type, Number(rows)]),
      [
        [undefined, 3],
        [undefined, 20],
        ['negative', 20],
      ],
    );
    await picture('shop-reviews');
  }));
