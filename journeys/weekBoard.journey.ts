/*
 * Checks the timetable of a week in the running app. The first test drags it with a made-up finger
 * and compares where a day and its classes stand before and after each move. The second leafs
 * through the weeks and compares the counts of classes shown.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withApp } from './app.ts';
import { button } from './member.ts';

test('the days of the week and their classes move as one, whichever of them the finger moves', () =>
  withApp(async ({ page, context, errors }) => {
    await page.getByRole('button', { name: '约课', exact: true }).click();
    await page.getByRole('tab', { name: '周课表' }).click();
    await page.getByRole('button', { name: '下一周' }).click();
    const thursday = page.getByText('周四').last();
    const firstClasses = page.getByRole('button', { name: /09:00 - / });
    // The seventh class at nine stands only when the whole week is drawn; by the same count
    // `nth(3)` below is Thursday's, with Monday as 0.
    await firstClasses.nth(6).waitFor();

    // Gives the middle across and the top edge, so that a narrow day and a wide class can be
    // compared.
    const boxOf = async (place: typeof thursday) => {
      const box = await place.boundingBox();
      assert(box);
      return { x: box.x + box.width / 2, y: box.y };
    };
    /** Where Thursday stands, once its classes stand below it. */
    const settled = async () => {
      // Lets the movement run out, or the two places would be measured at different moments.
      await page.waitForTimeout(500);
      const [day, classes] = [await boxOf(thursday), await boxOf(firstClasses.nth(3))];
      assert(Math.abs(day.x - classes.x) < 2, `the day is at ${day.x}, its classes are at ${classes.x}`);
      return { x: day.x, classesTop: classes.y };
    };
    // Touches go through Chromium's own protocol, which can move a finger in steps.
    const browser = await context.newCDPSession(page);
    /** Moves a finger that comes to rest before it leaves. */
    const drag = async (y: number, dx: number, dy: number) => {
      const touch = (type: 'touchStart' | 'touchMove', part: number) =>
        browser.send('Input.dispatchTouchEvent', {
          type,
          touchPoints: [{ x: 200 + dx * part, y: y + dy * part }],
        });
      await touch('touchStart', 0);
      for (let step = 1; step <= 10; step++) await touch('touchMove', step / 10);
      // The rest takes the speed out of the finger, so the board isn't flung on after it lifts.
      await page.waitForTimeout(200);
      await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    };

    const dayRow = (await boxOf(thursday)).y;
    const start = await settled();
    await drag(dayRow, 120, 0);
    const byDays = await settled();
    // The finger goes 120 to the right; 80 is enough, as a gesture may start late.
    assert(byDays.x > start.x + 80, 'dragging the days moves both');
    await drag(dayRow + 200, -100, 0);
    const byClasses = await settled();
    assert(byClasses.x < byDays.x - 60, 'dragging the classes moves both');
    await drag(dayRow, 0, -100);
    const scrolled = await settled();
    assert(scrolled.classesTop < byClasses.classesTop - 60, 'dragging the days upwards scrolls the page');
    // An upward drag must not shift the days sideways at all.
    assert.equal(scrolled.x, byClasses.x);
    assert.deepEqual(errors, []);
  }));

test('weeks ahead the board has all classes, and on the way back too', () =>
  withApp(
    async app => {
      const { page, picture } = app;
      await button(app, '约课').click();
      await page.getByRole('tab', { name: '周课表' }).click();
      for (let week = 0; week < 5; week++) await button(app, '下一周').click();
      // Five weeks on and one back is four weeks after 8 March: the week from 5 April.
      await button(app, '上一周').click();
      await page.getByText('04/05 - 04/11').waitFor();
      // Nine classes a day.
      await page.getByText(/^可约 \d+\/63 节$/).waitFor();
      await picture('week-ahead');
      for (let week = 0; week < 4; week++) await button(app, '上一周').click();
      await page.getByText(/^可约 \d+\/65 节$/).waitFor();
      // `count` doesn't wait, so it comes after the full number has appeared.
      assert.equal(await page.getByText('暂无排课').count(), 0);
    },
    // A month from a Monday ends in the middle of a week.
    { begin: '2027-03-08T10:00+08:00' },
  ));
