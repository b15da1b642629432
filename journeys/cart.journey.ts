/*
 * Checks that the cart in view stays true to the member's choices while the server is slow,
 * refuses or answers late. The page changes before the server has agreed, so the tests look twice:
 * once for the immediate change, once for what remains after the answer. Lines are found by the
 * name of their checkbox, and the number on the 去结算 button serves as the running total of ticked
 * pieces.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { acceptDialogs, arrived, becomes, button, goBack, open, sent, signIn } from './member.ts';

async function openCart(app: App, route = 'cart') {
  await signIn(app);
  await open(app, route);
  await app.page.getByLabel('数量').first().waitFor();
}

const tick = ({ page }: App, name: string | RegExp) => page.getByRole('checkbox', { name });
const ticked = ({ page }: App, name: string | RegExp, checked: boolean) =>
  page.getByRole('checkbox', { name, checked }).waitFor();

/**
 * The row is the parent element of the checkbox, so the buttons and numbers of a line are found
 * only while its checkbox is a direct child of the row.
 */
const row = ({ page }: App, title: string | RegExp) =>
  page.getByRole('checkbox', { name: title }).locator('..');

test('ticks and counts hold while answers are slow, and go back when refused', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    // The first opening uses this fault up, so the second reading gets its recommendations.
    await control({ fault: { path: 'page/extra', code: 1, times: 1 } });
    await openCart(app);
    await button(app, '去结算(4件)').waitFor();
    // What was refused is asked for again when the member comes back.
    await open(app, 'address/list');
    await arrived(app, 'address/list');
    await goBack(app);
    await page.getByText('为你推荐').waitFor();
    await picture('cart');

    await control({ fault: { path: 'server/cart/', delay: 400 } });
    await tick(app, /硅胶/).click();
    await tick(app, /分底猫爪/).click();
    await ticked(app, /分底猫爪/, false);
    await button(app, '去结算(1件)').waitFor();
    // Outlasts the 400 ms answers by far, so a late one that put old ticks back would show as
    // another count.
    await page.waitForTimeout(2500);
    await button(app, '去结算(1件)').waitFor();
    await control({ clearFaults: true });

    await tick(app, '全选').click();
    await button(app, '去结算(4件)').waitFor();
    const pads = row(app, /硅胶/);
    // The button counts pieces, not lines: the pads stand at 2, two clicks make 4, and the total
    // goes from 4 to 6.
    await pads.getByRole('button', { name: '增加数量' }).dblclick();
    await button(app, '去结算(6件)').waitFor();
    assert.equal(
      await page.getByText('合计：').locator('..').getByLabel(/^¥/).getAttribute('aria-label'),
      '¥589.00',
    );
    await becomes(async () => (await sent(app, 'cart/edit')).at(-1)?.quantity, 4);
    await control({ fault: { path: 'cart/edit', code: 1, msg: '库存不足', times: 1 } });
    await pads.getByRole('button', { name: '增加数量' }).click();
    await page.getByText('库存不足').waitFor();
    // Without exact, a price or any other text containing a 4 would match as well.
    await pads.getByText('4', { exact: true }).waitFor();
    await button(app, '去结算(6件)').click();
    await arrived(app, 'cart/orderFill');
    await page.getByText('x4').waitFor();
  }));

test('chosen lines are kept for later and deleted', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    const said = acceptDialogs(app);
    await openCart(app, 'cart/list');
    await button(app, '管理').click();
    await button(app, '删除').last().click();
    await page.getByText('您还没有选择商品哦').waitFor();
    await tick(app, /硅胶/).click();
    await tick(app, /分底猫爪/).click();
    await picture('cart-managing');
    await button(app, '移入收藏').last().click();
    await page.getByText('已收藏').waitFor();
    // The lines leave the page before the server answers. The delay gives time to see them gone
    // before the refusal brings them back.
    await control({ fault: { path: 'cart/del', code: 1, msg: '系统繁忙', delay: 600, times: 1 } });
    await button(app, '删除').last().click();
    await page.getByText(/硅胶/).waitFor({ state: 'detached' });
    await page.getByText('系统繁忙').waitFor();
    await page.getByText(/硅胶/).waitFor();
    // Nothing is ticked again here: the choice outlives the refusal, so the question names 2 once
    // more.
    await button(app, '删除').last().click();
    await page.getByText(/硅胶/).waitFor({ state: 'detached' });
    await tick(app, '全选').click();
    await button(app, '删除').last().click();
    await page.getByText('购物车空空如也').waitFor();
    assert.deepEqual(said, ['确认将这2个宝贝删除?', '确认将这2个宝贝删除?', '确认将这1个宝贝删除?']);
    await becomes(async () => (await sent(app, 'cart/del')).length, 3);
  }));

test('a cart that can not be loaded does not read as empty, and a guest is asked to sign in', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await open(app, 'cart');
    await page.getByText('请登录后查看相关信息').waitFor();
    await picture('cart-guest');
    // A guest's cart is not even asked for, so the sign-in text does not come from a refused
    // request.
    assert.equal((await sent(app, 'cart/list')).length, 0);
    await control({ fault: { path: 'cart/list', status: 500 } });
    await signIn(app);
    await button(app, '重新加载').waitFor();
    await control({ clearFaults: true });
    await button(app, '重新加载').click();
    await button(app, '去结算(4件)').waitFor();
  }));

test('an order that arrives late takes its lines out of the cart in view', () =>
  withApp(async app => {
    const { page, control } = app;
    await openCart(app);
    // The pads hold 2 of the 4 pieces, so 2 are left to order. Once those are gone the button
    // reads 0, because the remaining line is the unticked one.
    await tick(app, /硅胶/).click();
    await button(app, '去结算(2件)').click();
    await arrived(app, 'cart/orderFill');
    await page.getByText('实付：').waitFor();
    await control({ fault: { path: 'buy/create', delay: 1500 } });
    // Listening starts before the click, or a quick request could pass unnoticed. The member may
    // go back only once the order is on its way.
    const creation = page.waitForRequest(/buy.create/);
    await button(app, '提交订单').click();
    await creation;
    await goBack(app);
    await page.getByText('订单已提交').waitFor();
    await button(app, '去结算(0件)').waitFor();
    await row(app, /硅胶/).waitFor();
    assert.equal(await page.getByLabel('数量', { exact: true }).count(), 1);
  }));
