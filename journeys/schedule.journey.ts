/*
 * Tries the schedule tab in a browser: choosing a store, narrowing its classes, where a day opens,
 * what stays when requests fail, and the booking in the header. Tests open the tab through openTab
 * and change the store through chooseStore, which needs the name of the store shown at present. A
 * fault given to `control` has to be set before the tap that sends the request. Checks that
 * something is absent don't wait, so they come after something else has shown that the screen is
 * ready.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import {
  arrived,
  button,
  composeHello,
  currentRoute,
  goBack,
  open,
  signIn,
  signOut,
  tapBack,
} from './member.ts';

const openTab = (app: App) => button(app, '约课').click();

/** A row of an open sheet. */
const choice = ({ page }: App, name: string) => page.getByRole('radio', { name: new RegExp(`^${name}`) });

/**
 * `from` is the store that the button names now. The search gets the first two characters of `to`,
 * 徐汇 for 徐汇滨江店, and the row is then found by the whole name at its start.
 */
async function chooseStore(app: App, from: string, to: string) {
  await button(app, from).click();
  await app.page.getByPlaceholder('搜索门店').fill(to.slice(0, 2));
  await choice(app, to).click();
}

test('a member chooses a store, narrows its schedule and turns from page to page', () =>
  withApp(async app => {
    const { page, picture, errors } = app;
    await openTab(app);
    await button(app, '后一天').waitFor();
    await picture('schedule-day');
    await button(app, '全部课程').click();
    await choice(app, '成人芭蕾零基础').click();
    await button(app, '成人芭蕾零基础').waitFor();
    await chooseStore(app, '静安芭蕾中心', '徐汇滨江店');
    await page.getByText('6 节', { exact: true }).first().waitFor();

    await button(app, '全部老师').click();
    await composeHello(app, page.getByPlaceholder('搜索老师'));
    await page.getByPlaceholder('搜索老师').fill('王');
    await picture('schedule-teachers');
    await choice(app, '王雨桐').click();
    await button(app, '全部课程').click();
    await page.getByRole('tab', { name: '体态矫正' }).click();
    await choice(app, '把杆塑形').click();

    await page.getByText('周课表').click();
    await picture('schedule-week');
    // A time range such as 10:15 - 11:15 tells a class from the other buttons on the screen.
    const cards = page.getByRole('button').filter({ hasText: /\d\d:\d\d - \d\d:\d\d/ });
    for (const text of await cards.allTextContents()) assert.match(text, /把杆塑形.*王雨桐/);

    await page.getByText('老师', { exact: true }).click();
    await button(app, /^最近可约/)
      .first()
      .click();
    await arrived(app, 'appointment/detail');
    // The store chosen on the day's schedule has to come along through the list of teachers into
    // the booking.
    assert.equal((await currentRoute(app)).params?.storeId, 'xuhui');

    // A reload drops what the page held in memory, so the store's name can only come back from
    // what was kept outside it.
    await page.reload();
    await openTab(app);
    await button(app, '徐汇滨江店').waitFor();
    assert.deepEqual(errors, []);
  }));

test('a day far ahead is in view as soon as it is chosen', () =>
  withApp(async app => {
    const { page } = app;
    await openTab(app);
    const day = button(app, /03\/22/);
    await day.scrollIntoViewIfNeeded();
    // Starts before the tap and looks once a frame, so it measures the very first frame in which
    // 03/22 is the chosen day. Measured after the tap, a day that slid into view late would pass
    // as well.
    const place = page.evaluate(async () => {
      for (;;) {
        await new Promise(requestAnimationFrame);
        const chosen = [...document.querySelectorAll('[aria-current=true]')];
        const found = chosen.find(one => one.textContent?.includes('03/22'));
        if (found) return found.getBoundingClientRect().left;
      }
    });
    await day.click();
    const left = await place;
    assert(left > 0 && left < 390, `it stands at ${left}`);
  }));

test("another store's day opens at its next class, and its free classes at the next of them", () =>
  withApp(async app => {
    // Holds once a button whose text starts with the time has its top between 180 and 300 pixels,
    // the place of the first class in view.
    const onTop = (time: string) =>
      app.page.waitForFunction(start => {
        const all = [...document.querySelectorAll('button, [role=button]')];
        return all.some(one => {
          const { top, left } = one.getBoundingClientRect();
          // The other pages stand beside this one.
          const inView = top > 180 && top < 300 && left > 0 && left < innerWidth;
          return inView && one.textContent?.startsWith(start);
        });
      }, time);
    await openTab(app);
    // Listens before the store is chosen, or a quick answer would be missed.
    const itsClasses = app.page.waitForResponse(/session\/list\?.*storeKey=academy/);
    await chooseStore(app, '静安芭蕾中心', '虹桥舞蹈学院');
    await itsClasses;
    await app.page.getByText('正在读取课表').waitFor({ state: 'detached' });
    // It is ten o'clock, and seven classes have begun.
    await onTop('10:15');
    await choice(app, '可预约').click();
    // 10:15 was on top already, so without this pause the check could pass before the filter has
    // changed the list.
    await app.page.waitForTimeout(700);
    await onTop('10:15');
  }));

test('while another store is on its way nothing of the one before can be booked, and it is the member’s from then on', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    const classes = page.getByRole('button', { name: /课时/ });
    await signIn(app);
    await openTab(app);
    await classes.first().waitFor();
    // Without `times` it holds for later requests too. Three seconds leave room to look at the
    // screen between the two stores.
    await control({ fault: { path: 'session/list', delay: 3000 } });
    await chooseStore(app, '静安芭蕾中心', '徐汇滨江店');
    await page.getByText('正在读取课表').waitFor();
    // count() doesn't wait, so it is the notice above that places this moment within the delay.
    assert.equal(await classes.count(), 0);
    await picture('schedule-coming');
    await classes.first().waitFor();

    await button(app, '我的').click();
    await button(app, '实体约课').click();
    await page.getByText('个课时包').waitFor();
    await page.getByText('徐汇滨江店').last().waitFor();
    await picture('my-store');
    await open(app, 'appointment');
    await tapBack(app);
    await arrived(app, 'appointment/my');
  }));

test('failures are told, and what is there stays', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await control({ fault: { path: 'store/options', status: 500, times: 1 } });
    await openTab(app);
    await page.getByText('预约安排暂未更新').waitFor();
    await picture('schedule-failed');
    // Set before the refresh, and used up by the first request for the courses: 重试 then succeeds.
    await control({ fault: { path: 'course/list', status: 500, times: 1 } });
    await button(app, '刷新').click();
    await page.getByRole('tab', { name: '课程' }).click();
    await page.getByText('网络恢复后会自动更新，也可点击重试').waitFor();
    await picture('schedule-courses-failed');
    await button(app, '重试').click();
    await button(app, '查看最近课次').first().waitFor();
    await page.getByRole('tab', { name: '日课表' }).click();

    await button(app, '文章').click();
    // The schedule was read before this, so the classes stay and only a notice joins them.
    await control({ fault: { path: 'session/list', status: 500 } });
    await openTab(app);
    await page.getByText('课表暂未更新').waitFor();
    await page.getByText('成人芭蕾零基础').first().waitFor();
    await picture('schedule-stale');

    // Nothing of this store has been read yet, so here the failure takes the place of the
    // schedule.
    await chooseStore(app, '静安芭蕾中心', '纽约林肯中心店');
    await page.getByText('预约安排暂未更新').waitFor();
    await control({ clearFaults: true });
    await button(app, '刷新').click();
    // By the store's clock, though the phone's is half a day ahead.
    await page.getByText('09:00').first().waitFor();
    await picture('schedule-newyork');
  }));

test('the member’s next booking stands in the header until they sign out', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await openTab(app);
    await button(app, '我的预约').click();
    await arrived(app, 'login');
    await goBack(app);
    await signIn(app);
    await button(app, '待确认改期').waitFor();
    await page.getByText('已预约').first().waitFor();
    await picture('schedule-reminder');
    // What can't be read anew stays as it was.
    await control({ fault: { path: 'appointment/context', status: 500 } });
    await button(app, '后一天').click();
    // Gives the failing request time to come back; checked at once, the booking would be there in
    // any case.
    await page.waitForTimeout(1000);
    await button(app, '前一天').click();
    await page.getByText('已预约').first().waitFor();
    await button(app, '待确认改期').waitFor();
    await button(app, '文章').click();
    await signOut(app);
    await openTab(app);
    // The day's buttons show that the tab is drawn, so that a count of none means something.
    await button(app, '后一天').waitFor();
    assert.equal(await button(app, '待确认改期').count(), 0);
  }));
