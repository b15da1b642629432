/*
 * Walks a member through a card in a real browser: an ended card is bought again through Alipay,
 * renewed, used to open a lesson and found among the orders. A second test covers a guest, and a
 * member whose cards could not be read. Control plants faults before the click that should meet
 * them, and sent tells how often a request went out.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { arrived, button, open, sent, signIn } from './member.ts';

/** Confirms the purchase, and answers Alipay: a text is what is typed there, nothing cancels. */
function answerAlipay({ page }: App, answer?: string): string[] {
  const said: string[] = [];
  // Playwright lets a dialog be answered once, so the listener with the previous answer has to go
  // before a new one is set.
  page.removeAllListeners('dialog');
  page.on('dialog', dialog => {
    said.push(dialog.message());
    if (dialog.type() === 'prompt' && answer === undefined) return void dialog.dismiss();
    void dialog.accept(answer);
  });
  // The array goes on filling as dialogs come in, so read it after the page has shown the outcome.
  return said;
}

test('a member buys a card once, whatever comes in between, opens a lesson with it and renews it', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    await control({ endCards: true });
    await open(app, 'card/list');
    await page.getByText('更多会员卡').waitFor();
    await page.waitForLoadState('networkidle');
    await picture('card-list');
    await page.getByText('芭蕾年度会员').last().click();
    await button(app, '重新开通').waitFor();
    await page.waitForLoadState('networkidle');
    await picture('card-expired');

    const said = answerAlipay(app);
    await button(app, '重新开通').click();
    await page.getByText('已取消').waitFor();
    assert.match(said[0] ?? '', /支付宝支付 ¥1688/);
    answerAlipay(app, '不');
    await button(app, '重新开通').click();
    await page.getByText('支付宝未能完成支付').waitFor();
    answerAlipay(app, '同意');
    await control({ fault: { path: 'buy/pay', drop: true } });
    await button(app, '重新开通').click();
    await page.getByText(/网络/).waitFor();

    // Clearing the calls takes the earlier attempts out of the count below, and the 800 ms delay
    // keeps the purchase in progress while the second click of the double click lands.
    await control({ clearFaults: true, clearCalls: true, fault: { path: 'buy/alipaySync', delay: 800 } });
    await button(app, '重新开通').dblclick();
    await page.getByText('开通成功').waitFor();
    await button(app, '立即续费').waitFor();
    assert.equal((await sent(app, 'buy/pay')).length, 1);
    await control({ clearFaults: true });
    await page.waitForLoadState('networkidle');
    await picture('card-mine');

    const until = await page
      .getByText(/有效期至/)
      .last()
      .innerText();
    await button(app, '立即续费').click();
    // The callback runs in the browser and cannot see until, which is why it is handed over as an
    // argument.
    await page.waitForFunction(
      before => ![...document.querySelectorAll('*')].some(one => one.textContent === before),
      until,
    );
    // Compared as strings, which follows the calendar only while both dates are written year first
    // with padded months and days.
    assert.ok(
      (await page
        .getByText(/有效期至/)
        .last()
        .innerText()) > until,
    );

    await button(app, '查看全部 12 门课程').click();
    await page.getByText('共 12 门课程').waitFor();
    await picture('card-lessons');
    await page
      .getByRole('link', { name: /足尖预备/ })
      .last()
      .click();
    await button(app, '站姿与呼吸').click();
    await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0);

    await open(app, 'card/purchaseHistory');
    await page
      .getByText(/订单号: P/)
      .first()
      .waitFor();
    await page.waitForTimeout(400);
    await picture('card-orders');
    await open(app, 'user');
    await page.getByText('芭蕾年度会员').last().waitFor();
  }));

test('nothing is offered until it is known what the member holds, and a guest signs in first', () =>
  withApp(async app => {
    const { control } = app;
    await open(app, 'card/detail', { id: 1 });
    await button(app, '去开通').click();
    await arrived(app, 'login');
    await control({ fault: { path: 'memberCard/myCard', status: 500 } });
    await signIn(app);
    await open(app, 'card/detail', { id: 1 });
    await button(app, '重新获取会员信息').last().waitFor();
    // count() does not wait, so the retry button has to be there first; otherwise zero could just
    // mean a page not yet drawn.
    assert.equal(await button(app, '去开通').filter({ visible: true }).count(), 0);
    await control({ clearFaults: true });
    await button(app, '重新获取会员信息').last().click();
    await button(app, '立即续费').last().waitFor();
  }));
