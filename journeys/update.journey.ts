/*
 * Plays a phone with an older build and publishes releases to it, to check when the update dialog
 * comes, whether it can be put off, and what reaches the installer. `publish` reloads the page, so
 * the app meets a release at its start. The phone itself is played through `localStorage`: its
 * platform and build go in beforehand, and the build handed to the installer is read from there.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, CONSENT, withApp } from './app.ts';
import { button } from './member.ts';

/**
 * The phone has build 100, so the 120 published below is newer and a minimum of 110 makes it
 * compulsory. The consent is given beforehand, as its question would otherwise come first.
 */
const phone = (platform: string) => ({
  stored: { ...CONSENT, playedPhone: JSON.stringify({ platform, buildNumber: '100' }) },
});

/** Publishes a build and starts the app again. */
async function publish({ url, page }: App, release: object) {
  await fetch(`${url}/v3/app-updates/publish`, { method: 'POST', body: JSON.stringify(release) });
  await page.reload();
}

const started = ({ page }: App) => page.waitForFunction('globalThis.appNavigation?.getCurrentRoute()');
const dialog = ({ page }: App) => page.getByRole('alertdialog');
const stored = ({ page }: App, key: string) => page.evaluate(name => localStorage.getItem(name), key);

async function staysAway(app: App) {
  await started(app);
  // `count` answers at once. Without the pause it would find no dialog merely because none has had
  // time to open.
  await app.page.waitForTimeout(500);
  assert.equal(await dialog(app).count(), 0);
}

test('an optional update can be put off for a day', () =>
  withApp(async app => {
    const { page, picture } = app;
    await staysAway(app);
    await publish(app, { buildNumber: 120, versionName: '2.1.0' });
    await dialog(app).getByText('新版本 2.1.0 · 0.6 MB').waitFor();
    await page.waitForTimeout(500);
    await picture('update-optional');
    await button(app, '稍后更新').click();
    await dialog(app).waitFor({ state: 'detached' });
    await page.reload();
    await staysAway(app);

    await page.evaluate(() => {
      const key = 'app-update:v1:android:optional-dismissal';
      const dismissal = JSON.parse(localStorage.getItem(key) ?? '');
      // Instead of waiting, the dismissal is dated back by 86,400,000 ms, one day; its other
      // fields stay. Had nothing been stored, `JSON.parse('')` would throw and end the test.
      localStorage.setItem(
        key,
        JSON.stringify({ ...dismissal, dismissedAt: dismissal.dismissedAt - 86_400_000 }),
      );
    });
    await page.reload();
    await dialog(app).waitFor();
  }, phone('android')));

test('a required update cannot be passed, with or without a network', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await publish(app, { buildNumber: 120, minSupportedBuildNumber: 110 });
    await page.getByText('需要更新后继续使用').waitFor();
    await page.keyboard.press('Escape');
    await page.mouse.click(10, 10);
    await page.waitForTimeout(500);
    await picture('update-required');
    // The whole list is compared, so a button for putting the update off would be noticed.
    assert.deepEqual(await dialog(app).getByRole('button').allTextContents(), [
      '立即更新',
      '浏览器下载安装包',
    ]);
    // With the manifest out of reach, the app can know of the requirement only from what it kept
    // of the earlier start.
    await control({ fault: { path: 'app-updates', drop: true } });
    await page.reload();
    await page.getByText('需要更新后继续使用').waitFor();
  }, phone('android')));

test('a malformed or unreachable manifest leaves the app alone; the next network finds the update', () =>
  withApp(async app => {
    const { context, control } = app;
    await publish(app, { buildNumber: 120, wrong: { schemaVersion: 2 } });
    await staysAway(app);
    await control({ fault: { path: 'app-updates/v1', drop: true } });
    await publish(app, { wrong: {} });
    await staysAway(app);
    await control({ clearFaults: true });
    // The page is not reloaded here; going offline and back is what must make the app ask again.
    await context.setOffline(true);
    await context.setOffline(false);
    await dialog(app).waitFor();
  }, phone('android')));

test('a package is downloaded, verified and handed to the installer once the member allows it', () =>
  withApp(async app => {
    const { page, picture } = app;
    // Init scripts run in pages loaded from now on, so this has to come before `publish`, which
    // reloads.
    await app.context.addInitScript(() => {
      Object.defineProperty(navigator, 'connection', { value: { type: 'cellular' } });
    });
    await publish(app, { buildNumber: 120, pace: 150 });
    const questions: string[] = [];
    page.on('dialog', question => {
      questions.push(question.message());
      // The first question is refused and the second accepted, which is why the button is tapped
      // twice. A dialog blocks the page until it is answered.
      void (questions.length === 1 ? question.dismiss() : question.accept());
    });
    await button(app, '立即更新').click();
    await button(app, '立即更新').click();
    await dialog(app)
      .getByText(/正在更新 [1-9]\d?%/)
      .waitFor();
    await picture('update-downloading');
    assert.equal(questions.length, 2);
    assert.match(questions[0] ?? '', /正在使用移动网络\s+下载安装包约 0.6 MB，是否继续？/);

    // The system goes on with the download while the app is started again.
    await page.reload();
    await button(app, '去授权').click();
    await picture('update-permission');
    assert.equal(await stored(app, 'playedInstaller'), null);
    await page.evaluate(() => {
      // Plays the member allowing the installation in the system's settings and returning: the app
      // learns of it when the page becomes visible again.
      localStorage.setItem('playedInstallPermission', 'yes');
      document.dispatchEvent(new Event('visibilitychange'));
    });
    await button(app, '继续安装').click();
    await page.waitForFunction(() => localStorage.getItem('playedInstaller') === '120');
  }, phone('android')));

test('a package of another size or digest never reaches the installer', () =>
  withApp(async app => {
    // Allowed in advance, so that a missing permission cannot be what keeps a wrong package from
    // the installer.
    await app.page.evaluate(() => localStorage.setItem('playedInstallPermission', 'yes'));
    // The sizes lie one byte above and one below 655,360, so a check in one direction would not
    // do. The digest has the 64 hexadecimal digits of a SHA-256, so it is wrong only in value.
    for (const [wrongDelivery, code] of [
      [{ sizeBytes: 655_361 }, 'PACKAGE_SIZE_MISMATCH'],
      [{ sizeBytes: 655_359 }, 'PACKAGE_SIZE_MISMATCH'],
      [{ sha256: 'ab'.repeat(32) }, 'PACKAGE_DIGEST_MISMATCH'],
    ]) {
      await publish(app, { buildNumber: 120, wrongDelivery });
      await button(app, '立即更新').click();
      await dialog(app).getByText(`错误代码：${code}`).waitFor();
      assert.equal(await stored(app, 'playedInstaller'), null);
    }
    await app.picture('update-failed');
    // The counterpart: with the delivery put right, the same steps reach the installer, so the
    // refusals above were due to the package.
    await publish(app, { wrongDelivery: {} });
    await button(app, '立即更新').click();
    await button(app, '继续安装').waitFor();
    assert.equal(await stored(app, 'playedInstaller'), '120');
  }, phone('android')));

test('on iOS the store page opens', () =>
  withApp(async app => {
    const { context } = app;
    // Answers in place of the store, so the test needs no outside network.
    await context.route('https://apps.apple.com/**', route => route.fulfill({ body: 'store' }));
    await publish(app, { buildNumber: 120, minSupportedBuildNumber: 110 });
    // Not awaited yet: the new page opens through the click, and waiting here would block the test
    // before it.
    const page = context.waitForEvent('page');
    await button(app, '立即更新').click();
    assert.equal((await page).url(), 'https://apps.apple.com/cn/app/orvelle/id1234567890');
    // A package to download is of use on Android only.
    assert.equal(await button(app, '浏览器下载安装包').count(), 0);
  }, phone('ios')));
