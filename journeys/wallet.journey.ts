/*
 * Plays a member's way through recharges, withdrawals and points in the running app. Each test
 * starts an app with `withApp`, signs in, opens a page and waits for the texts it should show. The
 * recharge tests compare up to three things: what the screen says, how many orders `sent` has
 * counted, and the balance the server tells. WeChat's questions come as dialogs of the page, so
 * whatever answers them is set up before the button is clicked.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import {
  acceptDialogs,
  answerWechat,
  arrived,
  ask,
  becomes,
  button,
  delayWechat,
  goBack,
  open,
  sent,
  signIn,
} from './member.ts';

/**
 * Asks the server instead of reading the screen, so a page that shows an old sum can't hide a
 * wrong one. The balance is a string: comparisons need both decimals, as in '368.50'.
 */
const balance = async (app: App) => (await ask<{ balance: string }>(app, 'user/assetsInfo')).result.balance;

test('a recharge that is refused or cancelled changes nothing, a paid one counts once', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    await open(app, 'balance/index');
    await page.getByText('368.50').waitFor();
    await button(app, '去充值').click();
    const amount = page.getByPlaceholder('申请学分');
    // Matches the button only while it isn't busy. A locator is looked up anew at each use, so
    // every later click waits until the try before it has ended.
    const recharge = button(app, '确认充值').and(page.locator('[aria-busy=false]'));

    await amount.fill('0.00');
    await recharge.click();
    await page.getByText('请输入金额').waitFor();
    await amount.fill('.5');
    await control({ fault: { path: 'assetsRecharge/create', code: 1, msg: '系统繁忙', times: 1 } });
    await recharge.click();
    await page.getByText('系统繁忙', { exact: true }).waitFor();
    // One order in the list proves two things: the amount 0.00 was stopped before any request, and
    // '.5' went out as '0.5'.
    assert.deepEqual(await sent(app, 'assetsRecharge/create'), [{ amount: '0.5' }]);
    await amount.fill('50.256');
    // Further decimals are cut, not rounded: 50.256 would otherwise become 50.26.
    assert.equal(await amount.inputValue(), '50.25');
    for (const step of ['允许登录', '确认支付']) {
      // The answering starts before the click and is awaited after it. The first turn stops at the
      // sign-in, the second at the payment.
      const declined = answerWechat(app, step);
      await recharge.click();
      await declined;
    }
    await page.getByText('兑换失败：已取消').waitFor();
    await picture('recharge-cancelled');
    await arrived(app, 'balance/recharge');
    assert.equal(await balance(app), '368.50');

    void answerWechat(app);
    // Earlier tries have left orders in the list too, so only the growth from here counts: the
    // double click below may add one, not two.
    const tried = (await sent(app, 'assetsRecharge/create')).length;
    await recharge.dblclick();
    await page.getByText('充值成功').waitFor();
    await page.getByText('50.25').last().waitFor();
    assert.equal((await sent(app, 'assetsRecharge/create')).length, tried + 1);
    // 368.50 + 50.25; the cancelled tries have added nothing.
    assert.equal(await balance(app), '418.75');
    await goBack(app);
    await arrived(app, 'balance/index');
    await page.getByText('418.75').waitFor();
    await open(app, 'balance/detail');
    await page.getByText('+ 50.25').waitFor();
  }));

test('a recharge during which the sign-in ends is not waited for', () =>
  withApp(async app => {
    const { page, control } = app;
    page.on('dialog', async dialog => {
      // The sign-in ends while the dialog is still open, so the app goes on from WeChat's answer
      // with a session that no longer holds.
      await control({ endSignIns: true });
      await dialog.accept(dialog.defaultValue());
    });
    await signIn(app);
    await open(app, 'balance/recharge');
    await button(app, '确认充值').click();
    await page.getByText(/^登录已失效/).waitFor();
    // An entry left in this record would be a recharge still waited for; it has to end as an empty
    // object.
    await becomes(() => page.evaluate(() => localStorage.getItem('openRecharges')), '{}');
  }));

test('a recharge without an answer from WeChat is not paid twice', () =>
  withApp(async app => {
    const { page, picture } = app;
    // Refuses only the question whether to recharge once more. Other dialogs are accepted with the
    // text they already hold.
    page.on('dialog', dialog => {
      if (dialog.message().includes('再充值一次？')) void dialog.dismiss();
      else void dialog.accept(dialog.defaultValue());
    });
    await signIn(app);
    await open(app, 'balance/index');
    await button(app, '去充值').click();
    const recharge = button(app, '确认充值').and(page.locator('[aria-busy=false]'));

    // The member comes back from WeChat by the phone's own switch, and the money comes later.
    let arrive = () => {};
    // Holds the payment request until `arrive` is called. The function does nothing until a
    // request has come in and put its own `done` there.
    await page.route('**/wechat/pay', async route => {
      await new Promise<void>(done => {
        arrive = done;
      });
      await route.continue();
    });
    // Listening begins before the click, or a quick request could be missed.
    const paying = page.waitForRequest('**/wechat/pay');
    await recharge.click();
    await paying;
    await page.evaluate(() => {
      for (const state of ['hidden', 'visible']) {
        // The page is never really hidden here, so its state is overlaid and the event sent by
        // hand. Without `configurable` the second turn couldn't define the property again and
        // would throw.
        Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }
    });
    await page.getByText('等待到账 ¥100').waitFor();
    await picture('recharge-open');
    // With the first payment still open, another click must ask first. The handler above dismisses
    // the question, so no second order goes out.
    const asked = page.waitForEvent('dialog');
    await recharge.click();
    assert.match((await asked).message(), /再充值一次？/);

    // Lets the held payment through and waits for its response, so that the next click finds the
    // money there. In this test the name hides the imported helper `arrived`.
    const arrived = page.waitForResponse('**/wechat/pay');
    arrive();
    await arrived;
    await recharge.click();
    await page.getByText('已到账 ¥100').waitFor();
    await picture('recharge-arrived');
    assert.equal((await sent(app, 'assetsRecharge/create')).length, 1);
    // 368.50 and one recharge of 100, the amount the page offers when none is filled in.
    assert.equal(await balance(app), '468.50');
  }));

test('a recharge that arrives late is waited for where the money is shown', () =>
  withApp(async app => {
    const { page, picture } = app;
    acceptDialogs(app);
    await signIn(app);
    await open(app, 'balance/index');
    await button(app, '去充值').click();
    // Holds back the news of the payment until `hear` is called, so the balance page can be seen
    // waiting first and then receiving the 100.
    const hear = await delayWechat(app);
    await button(app, '确认充值').click();
    await page.getByText('充值成功').waitFor();
    await goBack(app);
    await page.getByText('等待到账 ¥100').waitFor();
    await picture('balance-late');
    await hear();
    await page.getByText('已到账 ¥100').waitFor();
    await page.getByText('468.50').waitFor();
  }));

test('the member reads what has moved money and coins, and how withdrawals went', () =>
  withApp(async app => {
    const { page, control } = app;
    await signIn(app);
    await open(app, 'withdrawal/inout');
    await page.getByText('- 336', { exact: true }).waitFor();
    await open(app, 'withdrawal/statusDetail', { id: 2 });
    await page.getByText('已打款').waitFor();
    await page.getByText('处理时间').waitFor();
    await open(app, 'withdrawal/statusDetail', { id: 1 });
    await page.getByText('户名与银行卡不符').waitFor();

    await open(app, 'points/detail');
    // Without `exact`, '+ 20' would also match a longer sum such as '+ 200'.
    await page.getByText('+ 20', { exact: true }).first().waitFor();
    await page.getByRole('tab', { name: '使用' }).click();
    await page.getByText('- 60', { exact: true }).first().waitFor();
    await open(app, 'points/index');
    await page.getByText('结算中 60').waitFor();
    // The fault holds for one request: the first click shows its message, the second opens the
    // rules.
    await control({ fault: { path: 'pageRule', code: 1, msg: '服务繁忙', times: 1 } });
    await page.getByText('规则说明').click();
    await page.getByText('服务繁忙').waitFor();
    await page.getByText('规则说明').click();
    await arrived(app, 'page/detail');

    // Set before the page is opened, since its first loading has to fail for the button to appear.
    await control({ fault: { path: 'assetsRecharge/list', code: 1, msg: '系统繁忙', times: 1 } });
    await open(app, 'balance/detail');
    await page.getByText('系统繁忙').first().waitFor();
    await button(app, '重新加载').click();
    await page.getByText('+ 79.5').waitFor();
  }));
