/*
 * Plays lost answers for goods put into and taken from the cart, for the address book and for
 * favourites. The helpers at the top read what the studio holds or find a row on the screen, and
 * the entries hand them to playLostAnswers. `open` has to leave the screen ready for the tap, as
 * only the starting count is read between it and the journey's faults and taps.
 */
import type { App } from './app.ts';
import { playLostAnswers, rows } from './lostAnswers.ts';
import { arrived, ask, button, open, told } from './member.ts';

/** The buttons of the screen on top. */
const last = (app: App, name: string) => button(app, name).last();

/** The lines of the cart. */
const inCart = async (app: App) => (await ask<{ list: object[] }>(app, 'cart/list', {})).result.list.length;

const addresses = async (app: App) =>
  (await ask<{ list: { truename: string; is_default: number }[] }>(app, 'address/list')).result.list;

/**
 * Climbs three levels from each 删除 button to its address row and keeps the row that mentions 衡山路.
 * Another wrapper inside the row would need another step up.
 */
const otherAddress = (app: App) => button(app, '删除').locator('../../..').filter({ hasText: '衡山路' });

playLostAnswers('cart, favourites and addresses', [
  {
    does: 'goods go into the cart',
    path: 'cart/add',
    async open(app) {
      await open(app, 'goods/detail', { id: 2 });
      await app.page.getByText('已选', { exact: true }).click();
    },
    send: app => last(app, '加入购物车').click(),
    held: inCart,
    done: app => told(app, '已加入'),
  },
  {
    does: 'goods leave the cart',
    path: 'cart/del',
    async open(app) {
      await open(app, 'cart/list');
      await button(app, '管理').click();
      await app.page.getByRole('checkbox', { name: /硅胶/ }).click();
    },
    send: app => last(app, '删除').click(),
    held: inCart,
    done: app => app.page.getByText(/硅胶/).waitFor({ state: 'detached' }),
  },
  {
    does: 'an address is added',
    path: 'address/add',
    doubles: true,
    twin: true,
    async open(app) {
      const [truename, mobile_phone, address] = ['周雨', '13912345678', '北京西路 8 号'];
      // Files the same address beforehand, so the studio holds a twin when the form is sent. It is
      // part of the starting count: 3 addresses become 4 here, then 5 after the form, or 6 where
      // the request is repeated.
      await ask(app, 'address/add', { truename, mobile_phone, address, area_id: 10101, is_default: 1 });
      await open(app, 'user/address/list');
      await button(app, '+ 新建地址').click();
      const fields = { '收货人：': truename, '联系方式：': mobile_phone, '详细地址：': address };
      for (const [label, text] of Object.entries(fields)) await app.page.getByLabel(label).fill(text);
      await button(app, '请选择地区').click();
      await app.page.getByText('确定', { exact: true }).click();
    },
    send: app => last(app, '保存').click(),
    held: rows('address/list'),
    done: app => arrived(app, 'user/address/list'),
  },
  {
    does: 'an address is changed',
    path: 'address/edit',
    async open(app) {
      await open(app, 'user/address/list');
      await button(app, '编辑').first().click();
      await app.page.getByLabel('收货人：').fill('周雨');
    },
    send: app => last(app, '保存').click(),
    held: async app => (await addresses(app)).filter(address => address.truename === '周雨').length,
    done: app => arrived(app, 'user/address/list'),
  },
  {
    does: 'another address is the usual one',
    path: 'setDefault',
    open: app => open(app, 'user/address/list'),
    send: app => otherAddress(app).getByRole('checkbox').click(),
    // The position of the usual address serves as the count: moving from index 0 to 1 is a
    // difference of one.
    held: async app => (await addresses(app)).findIndex(address => address.is_default === 1),
    // One box offering 设为默认 has to be there, and the last box has to be the ticked one.
    async done(app) {
      await app.page.getByRole('checkbox', { name: '设为默认' }).waitFor();
      await app.page.getByRole('checkbox').last().and(app.page.locator('[aria-checked=true]')).waitFor();
    },
  },
  {
    does: 'an address is deleted',
    path: 'address/del',
    open: app => open(app, 'user/address/list'),
    send: app => otherAddress(app).getByRole('button', { name: '删除' }).click(),
    held: rows('address/list'),
    done: app => app.page.getByText('衡山路').waitFor({ state: 'detached' }),
  },
  {
    does: 'goods are kept among the favourites',
    path: 'goodsCollect/add',
    open: app => open(app, 'goods/detail', { id: 5 }),
    // Names match exactly, so 收藏 doesn't hit 取消收藏, which `done` waits for.
    send: app => last(app, '收藏').click(),
    held: rows('goodsCollect/mine'),
    done: app => last(app, '取消收藏').waitFor(),
  },
]);
