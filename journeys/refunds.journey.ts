/*
 * Takes two orders through a refund in a browser: one whose goods go back with a tracking number,
 * one whose money alone comes back. Each test signs in, opens its order by id and waits for a
 * route or a text before going on, as a tap needs the screen that the one before brings. Faults
 * and delays are set through `control` ahead of the tap whose request they are to meet, and
 * passTime moves a waiting refund on to its next stage.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import {
  acceptDialogs,
  arrived,
  becomes,
  button,
  open,
  passTime,
  sent,
  signIn,
  tapBack,
  uploaded,
} from './member.ts';

const HANDLED = 301;

/**
 * Touches no row: the sheet is opened and confirmed as it stands, so its own starting choice is
 * what gets sent.
 */
async function choose({ page }: App, title: string) {
  await page.getByRole('button', { name: title }).click();
  await page.getByText('确定', { exact: true }).last().click();
}

test('a member asks for money with pictures, thinks better of it, asks again and sends the goods back', () =>
  withApp(async app => {
    const { page, picture, control, context } = app;
    await context.grantPermissions(['clipboard-write']);
    const said: string[] = [];
    await signIn(app);
    await open(app, 'order/detail', { id: 5 });
    // One of its lines is on its way back already.
    const question = page.waitForEvent('dialog');
    // Not awaited yet: a click can hang while its dialog is open, so the dialog has to be
    // dismissed first.
    const asked = button(app, '确认收货').click();
    assert.match((await question).message(), /确认收货后退款申请会自动关闭/);
    await (await question).dismiss();
    await asked;
    // Comes only now, as it accepts whatever is asked and would have confirmed the receipt above.
    // A prompt gets the tracking number, which is how the scan further down gets its result.
    page.on('dialog', dialog => {
      said.push(dialog.message());
      void dialog.accept(dialog.type() === 'prompt' ? 'SF1234567890' : undefined);
    });
    await button(app, '申请退款').click();
    await arrived(app, 'refund/serviceType');
    await page.getByText('退货退款').waitFor();
    await picture('refund-types');
    await page.getByText('退货退款').click();
    await arrived(app, 'refund/serviceApply');
    await button(app, '提交申请').last().click();
    await page.getByText('请选择退款原因').last().waitFor();
    await choose(app, '退款原因： 请选择退款原因');
    await choose(app, '货物状态： 请选择货物状态');
    const chooser = page.waitForEvent('filechooser');
    await button(app, '添加图片').click();
    await (await chooser).setFiles(['src/images/fetchStatus/note_empty.png']);
    await page.getByRole('button', { name: /删除/ }).waitFor();
    await uploaded(app);
    await picture('refund-apply');
    // The delay keeps the first request open while the second click of the double click lands.
    await control({ fault: { path: 'orderrefund/apply', delay: 500, times: 1 } });
    await button(app, '提交申请').dblclick();
    await arrived(app, 'order/detail');
    const [{ images, user_receive } = {}, ...more] = await sent(app, 'orderrefund/apply');
    // One picture, and no further request: neither the empty form nor the second click sent
    // anything.
    assert.deepEqual([Array.isArray(images) && images.length, user_receive, more.length], [1, 1, 0]);

    await button(app, '退款中').nth(1).click();
    await arrived(app, 'refund/detail');
    await page.getByText('请等待商家处理').waitFor();
    await picture('refund-waiting');
    await button(app, '撤销申请').click();
    await page.getByText('请等待商家处理').waitFor({ state: 'detached' });
    // The list holds each message since the handler was added, so sending the application raised
    // no dialog of its own.
    assert.deepEqual(said, ['确定要撤销退款申请吗？']);
    await tapBack(app);
    await button(app, '申请退款').click();
    await page.getByText('退货退款').click();
    await choose(app, '退款原因： 请选择退款原因');
    await choose(app, '货物状态： 请选择货物状态');
    await button(app, '提交申请').last().click();
    await arrived(app, 'order/detail');

    await passTime(app, HANDLED);
    await button(app, '退款中').nth(1).click();
    await page.getByText('请退货并填写物流信息').waitFor();
    await picture('refund-returning');
    const told = page.waitForEvent('dialog');
    await button(app, '联系客服').last().click();
    assert.match((await told).message(), /客服微信号已复制/);
    await button(app, '我已寄出，点击填写物流单号').click();
    await page.getByLabel('物流公司：').fill('顺丰速运');
    await button(app, '扫码').click();
    await arrived(app, 'refund/logisticsFill');
    await becomes(() => page.getByLabel('物流单号：').inputValue(), 'SF1234567890');
    await page.getByLabel('联系电话：').fill('13800000000');
    await picture('refund-shipment');
    await button(app, '提交').last().click();
    await page.getByText('等待商家确认收货中').waitFor();
    await picture('refund-sent');
  }));

test('money comes back two taps from the member’s own tab', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    acceptDialogs(app);
    await signIn(app);
    await open(app, 'order/detail', { id: 6 });
    // Fails once only, so that 重新加载 in the sheet gets the reasons.
    await control({ fault: { path: 'reasonList', code: 1, msg: '系统繁忙', times: 1 } });
    await button(app, '申请退款').first().click();
    await arrived(app, 'refund/serviceApply');
    await button(app, '退款原因： 请选择退款原因').click();
    await button(app, '重新加载').click();
    await page.getByRole('radio', { name: '协商一致退款' }).click();
    await button(app, '确定').click();
    await button(app, '提交申请').last().click();
    await button(app, '退款中').waitFor();
    await passTime(app, HANDLED);
    await tapBack(app);
    await page.getByText('我的', { exact: true }).click();
    await button(app, '退款/售后').click();
    await page.getByText('退款完成').waitFor();
    await picture('refunds');
    await page.getByText('退款完成').click();
    await page.getByText('返回兑换方').waitFor();
    await picture('refund-done');
  }));
