/*
 * Buys a pair of shoes with key presses alone and checks what the accessibility tree reports on
 * the way. blindMember opens a DevTools session on the page and returns the member's senses and
 * hands: heard reads the focused element, tabTo moves the focus, and told waits for an alert. say
 * turns a tree node into the line that the test compares, so its wording and the expected texts
 * belong together.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { arrived, ask, open, signIn } from './member.ts';

/**
 * Each part is optional, since a node may lack a role, a name or properties.
 */
interface Spoken {
  role?: { value?: string };
  name?: { value?: string };
  properties?: { name: string; value: { value?: unknown } }[];
}

const STATES = ['checked', 'selected', 'expanded', 'disabled', 'invalid'];

/** What a screen reader says: role, name and states. */
function say({ role, name, properties = [] }: Spoken): string {
  // A state is spoken unless its value reads false or is absent; a mixed one is spoken too. A
  // ticked radio named 36 becomes "radio 36 checked".
  const states = properties.flatMap(({ name: state, value }) =>
    STATES.includes(state) && !['false', 'undefined'].includes(String(value.value)) ? [state] : [],
  );
  return [role?.value, name?.value, ...states].join(' ').trim();
}

/** Uses the app with the keyboard alone, and hears it. */
async function blindMember({ context, page }: App) {
  // Such sessions exist only in Chromium browsers, so this journey cannot run in another one.
  const browser = await context.newCDPSession(page);
  await browser.send('Accessibility.enable');

  /** What has the focus. */
  async function heard(): Promise<string> {
    // The focused element is fetched as a remote object, because the tree is queried by object id.
    const { result } = await browser.send('Runtime.evaluate', { expression: 'document.activeElement' });
    const { objectId } = result;
    const { nodes } = await browser.send('Accessibility.getPartialAXTree', {
      objectId,
      fetchRelatives: false,
    });
    return say(nodes[0] ?? {});
  }

  return {
    heard,
    press: (key: string) => page.keyboard.press(key),
    /** Tabs on until something is heard that begins so. */
    async tabTo(wanted: string): Promise<string> {
      const passed: string[] = [];
      for (let turn = 0; turn < 120; turn++) {
        // Listens before pressing Tab, so an element that already has the focus is found without a
        // step.
        const now = await heard();
        // Phones stop at a button that is still out of use, too.
        if (now.startsWith(wanted) && !now.endsWith(' disabled')) return now;
        passed.push(now);
        await page.keyboard.press('Tab');
        // A pause after every 40 steps gives a slow screen time to finish before the search goes
        // on.
        if (turn % 40 === 39) await page.waitForTimeout(500);
      }
      throw new Error(`"${wanted}" is not among: ${passed.join(' | ')}`);
    },
    /** Waits until this is said though nobody asked. */
    async told(text: string) {
      for (let turn = 0; turn < 100; turn++) {
        const { nodes } = await browser.send('Accessibility.getFullAXTree');
        const alert = nodes.find(({ role }) => role?.value === 'alert');
        // The text may be the name of the alert itself or of one of its direct children. Deeper
        // nodes and further alerts are not looked at.
        const parts = nodes.filter(node => alert?.childIds?.includes(node.nodeId));
        if ([alert, ...parts].some(node => node?.name?.value === text)) return;
        await page.waitForTimeout(50);
      }
      throw new Error(`"${text}" was not said`);
    },
  };
}

test('a blind member finds a goods, chooses, orders and pays with the keyboard alone', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    const before = await ask<{ total_number: number }>(app, 'order/list');
    await open(app, 'search/index');
    const { heard, press, tabTo, told } = await blindMember(app);

    await tabTo('textbox 请输入商品关键字');
    await page.keyboard.type('初雪');
    await press('Enter');
    await arrived(app, 'search/result');
    await tabTo('link 云步「初雪」');
    await press('Enter');
    await arrived(app, 'goods/detail');

    await tabTo('button 加入购物车');
    await press('Enter');
    // The focus has to enter the dialog by itself, for no Tab is pressed after Enter.
    await page.waitForFunction(() => document.activeElement?.role === 'dialog');
    assert.equal(await heard(), 'dialog 选择规格');
    // tabTo matches beginnings only. The full comparison proves that the size is not checked
    // before Space is pressed.
    assert.equal(await tabTo('radio 36'), 'radio 36');
    await press('Space');
    assert.equal(await heard(), 'radio 36 checked');
    await picture('keyboard-sheet');
    await tabTo('button 确定');
    await press('Enter');
    await told('已加入');
    // Once the dialog closes, the focus has to return to the button that opened it, or the member
    // would lose their place.
    await page.waitForFunction(() => document.activeElement?.textContent === '加入购物车');

    await tabTo('button 积分兑换');
    await press('Enter');
    await tabTo('button 确定');
    await press('Enter');
    await arrived(app, 'cart/orderFill');
    await tabTo('button 提交订单');
    await press('Enter');
    await arrived(app, 'pay');
    // One way to pay has to be checked already when the screen opens, as no key is pressed to
    // choose it.
    assert.match(await tabTo('radio'), /^radio .*checked$/);
    await tabTo('button 去兑换');
    await press('Enter');
    await told('兑换成功');
    const after = await ask<{ total_number: number; list: { state: number }[] }>(app, 'order/list');
    assert.deepEqual(
      [after.result.total_number, after.result.list[0]?.state],
      [before.result.total_number + 1, 20],
    );
  }));
