import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { acceptDialogs, arrived, becomes, button, goBack, open, sent, signIn, signOut } from './member.ts';

async function openBook(app: App) {
  await signIn(app);
  await app.page.getByText('我的', { exact: true }).click();
  await button(app, '收货地址').click();
  await app.page.getByText('衡山路').waitFor();
}

const card = ({ page }: App, text: string) =>
  page.getByRole('button', { name: '编辑' }).locator('../../..').filter({ hasText: text });

async function fillIn({ page }: App, fields: Record<string, string>) {
  for (const [label, text] of Object.entries(fields)) await page.getByLabel(label).fill(text);
}

async function chooseRegion({ page }: App) {
  await page.getByRole('button', { name: '请选择地区' }).click();
  await page.getByText('确定', { exact: true }).click();
}

test('an address is added once, changed, made the default and deleted', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    const said = acceptDialogs(app);
    await openBook(app);
    await picture('address-book');

    await button(app, '+ 新建地址').click();
    await button(app, '保存').click();
    await page.getByText('请输入姓名', { exact: true }).waitFor();
    await fillIn(app, { '收货人：': '周雨', '联系方式：': '13912345678', '详细地址：': '北京西路 8 号' });
    await chooseRegion(app);
    await control({ fault: { path: 'address/add', delay: 500, times: 1 } });
    await button(app, '保存').dblclick();
    const added = card(app, '北京西路 8 号');
    await added.getByRole('checkbox', { checked: true }).waitFor();
    assert.equal((await sent(app, 'address/add')).length, 1);

    await card(app, '衡山路').getByRole('checkbox').click();
    await card(app, '衡山路').getByRole('checkbox', { checked: true }).waitFor();

    await added.getByRole('button', { name: '编辑' }).click();
    await fillIn(app, { '详细地址：': '北京西路 9 号' });
    await picture('address-edit');
    await button(app, '保存').click();
    await card(app, '北京西路 9 号').getByRole('checkbox', { checked: false }).waitFor();

    await card(app, '北京西路 9 号').getByRole('button', { name: '编辑' }).click();
    await button(app, '删除地址').click();
    await arrived(app, 'user/address/list');
    await page.getByText('北京西路 9 号').waitFor({ state: 'detached' });
    for (const address of ['衡山路', '世纪大道']) {
      await card(app, address).getByRole('button', { name: '删除' }).click();
      await page.getByText(address).waitFor({ state: 'detached' });
    }
    await page.getByText('还没有添加收货地址').waitFor();
    await picture('address-none');
    assert.deepEqual(new Set(said), new Set(['您确认删除吗？一旦删除不可恢复']));
  }));

test('who cannot be told whether an address stands finds it in the book', () =>
  withApp(async app => {
    const { page, control } = app;
    acceptDialogs(app);
    await openBook(app);
    await button(app, '+ 新建地址').click();
    await fillIn(app, { '收货人：': '周雨', '联系方式：': '13912345678', '详细地址：': '北京西路 8 号' });
    await chooseRegion(app);
    await control({ fault: { path: 'address/add', lost: true, status: 504, delay: 1000, times: 1 } });
    await button(app, '保存').click();
    await becomes(async () => (await sent(app, 'address/add')).length, 1);
    await control({ fault: { path: 'address/list', status: 500, times: 1 } });
    await page.getByText(/还不确定是否成功/).waitFor();
    await goBack(app);
    await page.getByText('北京西路 8 号').waitFor();
  }));

test('a city without districts is chosen and saved', () =>
  withApp(async app => {
    const { page, picture } = app;
    await openBook(app);
    await button(app, '+ 新建地址').click();
    await fillIn(app, { '收货人：': '周雨', '联系方式：': '13912345678', '详细地址：': '鸿福路 8 号' });
    await button(app, '请选择地区').click();
    for (const name of ['广东省', '东莞市']) await page.getByRole('radio', { name }).click();
    await page.getByRole('radio', { name: '东莞市', checked: true }).waitFor();
    await picture('address-city');
    await page.getByText('确定', { exact: true }).click();
    await button(app, '保存').click();
    await card(app, '广东省 东莞市 鸿福路 8 号').waitFor();
  }));

test('a failed load or save says so, and nothing typed is lost', () =>
  withApp(async app => {
    const { page, context, picture, control } = app;
    await openBook(app);
    await control({ fault: { path: 'address/info', status: 500, times: 1 } });
    await card(app, '衡山路').getByRole('button', { name: '编辑' }).click();
    await button(app, '重新加载').waitFor();
    await picture('address-failed');
    await button(app, '重新加载').click();
    await page.getByLabel('收货人：').waitFor();

    await context.setOffline(true);
    await fillIn(app, { '收货人：': '周雨' });
    await button(app, '保存').click();
    await page.getByText(/网络/).first().waitFor();
    assert.equal(await page.getByLabel('收货人：').inputValue(), '周雨');
    await context.setOffline(false);
    await button(app, '保存').click();
    await page.getByText(/周雨/).waitFor();
  }));

test('a new address whose answer is lost is not added twice', () =>
  withApp(async app => {
    const { page, control } = app;
    await openBook(app);
    await button(app, '+ 新建地址').click();
    await fillIn(app, { '收货人：': '周雨', '联系方式：': '13912345678', '详细地址：': '北京西路 8 号' });
    await chooseRegion(app);
    // The browser would repeat a request that the studio itself breaks off.
    await page.route('**/address/add', async route => {
      await route.fetch();
      await control({ fault: { path: 'address/list', status: 500, times: 1 } });
      await route.abort();
    });
    await button(app, '保存').click();
    await page.getByText(/网络/).first().waitFor();
    await button(app, '保存').click();
    await card(app, '北京西路 8 号').waitFor();
    assert.equal((await sent(app, 'address/add')).length, 1);
  }));

test('an order from abroad asks for an identity card, and gets the address that was chosen', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    await page.evaluate(() => {
      const chosen: number[] = [];
      Object.assign(globalThis, { chosen });
      const onAddressChange = (id: number) => chosen.push(id);
      appNavigation.navigate('address/list', { onAddressChange, isOverseas: true });
    });
    await card(app, '衡山路').getByRole('button', { name: '编辑' }).click();
    await button(app, '保存').click();
    await page.getByText('请填写身份证信息').waitFor();
    await fillIn(app, { '身份证号：': '310101199605180028' });
    await picture('address-overseas');
    await button(app, '保存').click();
    await page.getByText('310***********0028').nth(1).waitFor();
    await page.getByText(/衡山路/).click();
    await arrived(app, 'Home');
    assert.deepEqual(await page.evaluate('chosen'), [1]);
  }));

test('addresses are hidden once the sign-in has ended', () =>
  withApp(async app => {
    const { page } = app;
    await signIn(app);
    await open(app, 'user/address/list');
    const address = page.getByText('世纪大道');
    await address.waitFor();
    await signOut(app, 'invalidateSession');
    await arrived(app, 'login');
    await goBack(app);
    await arrived(app, 'Home');
    await address.waitFor({ state: 'detached' });
  }));
