/*
 * Drives the update gate from mount to install against the studio's server, with the network and
 * the phone's download service replaced by doubles. A test publishes a build, mounts a gate, calls
 * its actions as the member would, waits for a state and compares the states and calls noted. The
 * installed build is 100 throughout, so the published numbers decide what a check finds. What one
 * mount stores is there for the next mount in the same test, which plays a restart of the app.
 */
import type { DownloadStatus, TavikAppUpdate } from '@/platform/installedApp.types';
import { keyValue } from '@/platform/keyValue';
import type { NetworkState } from '@/platform/reachability.types';
import { control } from '../../studio/control';
import { openUpdateGate } from './gate';
import type { AppUpdateState } from './state';

const studio = process.env.STUDIO_WORLD ?? '';
const online = { connected: true, internetReachable: true, type: 'wifi', unmetered: true };
const offline = { connected: false, internetReachable: false, type: 'none', unmetered: false };

/**
 * Jest lifts its mock factories above these lines and lets them name variables of this module only
 * when they begin with mock. tell does nothing until a gate subscribes, and then reaches the
 * latest subscriber.
 */
const mockNetwork = { state: online as NetworkState, tell: (_: NetworkState) => {} };
jest.mock('@/platform/reachability', () => ({
  reachability: {
    fetch: async () => mockNetwork.state,
    subscribe(listener: (state: NetworkState) => void) {
      mockNetwork.tell = listener;
      // The current state is told at once on subscribing; a gate's first check starts from this
      // call.
      listener(mockNetwork.state);
      return () => {};
    },
  },
}));

// The phone's download service: every call is noted, the status is what the test says.
const calls: string[] = [];
let status: DownloadStatus;
let getStatus = async () => status;
let verify = async () => {};
const note = (text: string) => Promise.resolve(void calls.push(text));
const mockPackages: TavikAppUpdate = {
  startDownload: async (_, releaseId) => {
    await note(`start ${releaseId}`);
    // The number counts all calls noted so far, this start included: the first download is d1, and
    // one after a start and a removal is d3.
    return { downloadId: `d${calls.length}` };
  },
  getDownloadStatus: () => getStatus(),
  cancelDownload: id => note(`cancel ${id}`),
  removeDownloadedApk: id => note(`remove ${id}`),
  verifyDownloadedApk: () => verify(),
  canRequestPackageInstalls: async () => true,
  openUnknownAppSourcesSettings: () => note('settings'),
  requestInstall: id => note(`install ${id}`),
};
jest.mock('@/platform/installedApp', () => ({
  installedApp: {
    platform: 'android',
    buildNumber: '100',
    // A getter, since the module is loaded before mockPackages has its value.
    get packages() {
      return mockPackages;
    },
  },
}));

/**
 * With the default minimum of 1 a newer build is optional; publish(120, 110) makes it required, as
 * 100 is below 110; publish(100) leaves nothing to update to.
 */
const publish = (buildNumber: number, minSupportedBuildNumber = 1) =>
  new Promise((done, fail) => {
    const request = new XMLHttpRequest();
    request.open('POST', `${studio}/v3/app-updates/publish`);
    request.onload = done;
    request.onerror = fail;
    request.send(JSON.stringify({ buildNumber, minSupportedBuildNumber }));
  });
const fetches = async () =>
  (await control(studio)).calls.filter(call => call.path.endsWith('android.json')).length;

const open: { end(): void }[] = [];

/** A mount of the gate, with all that it has shown. */
function mount() {
  const seen: AppUpdateState[] = [];
  const settled: boolean[] = [];
  const gate = openUpdateGate({
    onState: state => seen.push(state),
    onInitialCheckSettled: required => settled.push(required),
  });
  open.push(gate);
  return { ...gate, seen, settled, types: () => seen.map(state => state.type) };
}

/**
 * Tries up to 300 times with 10 ms between, so about 3 seconds, and then fails the test if the
 * condition still does not hold.
 */
async function until(holds: () => unknown) {
  for (let tries = 0; tries < 300 && !holds(); tries++) await pause(10);
  expect(holds()).toBeTruthy();
}
const pause = (ms: number) => new Promise(done => setTimeout(done, ms));

beforeEach(async () => {
  localStorage.clear();
  calls.length = 0;
  mockNetwork.state = online;
  status = { state: 'running', bytesDownloaded: 1, totalBytes: 4 };
  getStatus = async () => status;
  verify = async () => {};
  await control(studio, { clearFaults: true, clearCalls: true });
});
// Ends what a test left open, so that no timer runs on into the next; a second end does nothing,
// as the gate has emptied its list.
afterEach(() => {
  for (const gate of open.splice(0)) gate.end();
});

test('a required update holds without a network, until a check finds it no longer needed', async () => {
  await publish(120, 110);
  const first = mount();
  await until(() => first.seen.length > 0);
  // A required update cannot be postponed: the call adds no state, and one AVAILABLE is all that
  // was seen.
  first.actions.onDismiss();
  expect(first.seen).toMatchObject([{ type: 'AVAILABLE', required: true }]);
  first.end();

  mockNetwork.state = offline;
  const second = mount();
  await until(() => second.settled.length > 0 && second.seen.length > 0);
  expect([second.settled, second.types()]).toEqual([[true], ['AVAILABLE']]);
  await publish(100);
  mockNetwork.tell(online);
  await until(() => second.types().at(-1) === 'HIDDEN');
  // The stored requirement goes with the update; if it stayed, the next start without a network
  // would hold the app again.
  expect(Object.keys(localStorage)).toEqual([]);
});

test('a store that cannot be read does not keep the update from being found', async () => {
  await publish(120, 110);
  const read = jest.spyOn(keyValue, 'get').mockRejectedValueOnce(new Error('locked'));
  const gate = mount();
  await until(() => gate.settled.length > 0);
  expect(gate.settled).toEqual([true]);
  read.mockRestore();
});

test('a failed check shows nothing and does not hold back the next; a good one does for 30 seconds', async () => {
  await publish(120);
  await control(studio, { fault: { path: 'android.json', status: 503, times: 1 } });
  const gate = mount();
  await until(() => gate.settled.length > 0);
  expect([gate.settled, gate.seen]).toEqual([[false], []]);
  mockNetwork.tell(online);
  // These two lead to one request between them, and the third call below comes within 30 seconds
  // of a good check: with the failed request that makes 2.
  mockNetwork.tell(online);
  await until(() => gate.seen.length > 0);
  mockNetwork.tell(online);
  await pause(30);
  expect(await fetches()).toBe(2);
});

test('a postponed build stays hidden for a day, a newer one shows', async () => {
  await publish(120);
  const first = mount();
  await until(() => first.seen.length > 0);
  first.actions.onDismiss();
  first.end();
  const second = mount();
  await until(() => second.settled.length > 0);
  expect(second.types()).toEqual(['HIDDEN']);
  second.end();
  await publish(121);
  const third = mount();
  await until(() => third.seen.length > 0);
  expect(third.seen).toMatchObject([{ type: 'AVAILABLE', required: false }]);
});

test('a package that fails the check is not installed; the next try removes it and starts anew', async () => {
  await publish(120);
  status = { ...status, state: 'successful' };
  verify = async () => {
    throw Object.assign(new Error('size'), { code: 'PACKAGE_SIZE_MISMATCH' });
  };
  const gate = mount();
  await until(() => gate.seen.length > 0);
  gate.actions.onUpdate();
  // The second press comes while the first is still looking up the network and is dropped, so the
  // calls show one start.
  gate.actions.onUpdate();
  await until(() => gate.types().includes('FAILED'));
  expect(gate.seen.at(-1)).toMatchObject({ stage: 'verify', code: 'PACKAGE_SIZE_MISMATCH' });
  expect(calls).toEqual(['start android-120', 'remove d1']);
  verify = async () => {};
  gate.actions.onRetry();
  await until(() => gate.types().includes('READY_TO_INSTALL'));
  expect(calls.slice(2)).toEqual(['start android-120', 'install d3']);
});

test('an answer that was under way when the member cancelled does not reopen the dialog', async () => {
  await publish(120);
  const gate = mount();
  await until(() => gate.seen.length > 0);
  let answer = (_: DownloadStatus) => {};
  getStatus = () =>
    new Promise(done => {
      answer = done;
    });
  gate.actions.onUpdate();
  await until(() => gate.types().includes('DOWNLOADING'));
  gate.actions.onCancelDownload();
  await until(() => gate.types().includes('HIDDEN'));
  answer(status);
  // Gives the late answer time to show a state, which the comparison below would catch.
  await pause(20);
  expect(gate.types()).toEqual(['AVAILABLE', 'DOWNLOADING', 'HIDDEN']);
  expect(calls).toEqual(['start android-120', 'cancel d1']);
});

test('after a restart a download of the same release goes on, one of another release is removed', async () => {
  await publish(120);
  const first = mount();
  await until(() => first.seen.length > 0);
  first.actions.onUpdate();
  await until(() => first.types().includes('DOWNLOADING'));
  first.end();
  const second = mount();
  await until(() => second.seen.length > 0);
  expect(second.seen[0]).toMatchObject({ type: 'DOWNLOADING', downloadId: 'd1', bytesDownloaded: 1 });
  second.end();
  await publish(121);
  const third = mount();
  await until(() => third.seen.length > 0);
  expect(third.types()).toEqual(['AVAILABLE']);
  // Ending the first gate noted no cancel, so the download outlived it; d1 belongs to build 120
  // and is removed once 121 is published.
  expect(calls).toEqual(['start android-120', 'remove d1']);
});
