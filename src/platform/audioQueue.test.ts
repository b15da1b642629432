/*
 * Runs the queue against a fake device on a fake clock. The tests start from `playing`, then act
 * as the app, by calling the queue, or as the phone, by `device.happens`. What the queue reads is
 * compared with what the device sounds, holds or shows. Where a silence may have several causes,
 * the queue decides at its next look 400 ms later, so those tests advance the clock by 500.
 */
import { FakeDevice } from '@/testing/fakeDevice';
import { AudioQueue } from './audioQueue';

const tracks = (...names: number[]) => names.map(name => ({ url: `${name}.mp3`, title: `Track ${name}` }));

/**
 * `title` is a function because each change replaces the object that `read` returns.
 */
function playing(...names: number[]) {
  const device = new FakeDevice();
  const queue = new AudioQueue<ReturnType<typeof tracks>[number]>(device);
  queue.set(tracks(...names));
  queue.play();
  return { device, queue, title: () => queue.read().track?.title };
}

// The fake clock rules `Date.now` too, by which the queue measures how long a track has been
// loading.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the queue is filled around a track without touching its sound', () => {
  const { device, queue } = playing(3);
  queue.add(tracks(4, 5));
  // Two tracks put in front move the active one from index 0 to 2; on the device only the places
  // behind it change.
  queue.add(tracks(1, 2), 0);
  expect(queue.read()).toMatchObject({ index: 2, state: 'playing' });
  expect(device).toMatchObject({ cuts: 0, sounding: '3.mp3' });
  const order = Array.from({ length: 6 }, () => {
    queue.next();
    return device.sounding;
  });
  expect(order).toEqual(['4.mp3', '5.mp3', '1.mp3', '2.mp3', '3.mp3', '4.mp3']);
  expect(device.cuts).toBe(0);
  // Going back makes the list anew as 3, 4, 2; going on to 4 then exchanges the 2 behind it for 5.
  queue.previous();
  queue.next();
  expect(device).toMatchObject({ sounding: '4.mp3', uris: ['3.mp3', '4.mp3', '5.mp3'] });
});

test("the phone goes on at a track's end, and both ways by the buttons of its lock screen", () => {
  const { device, queue, title } = playing(1, 2, 3, 4);
  // The device holds 1, 2, 4, so place 2 is a step back from the first track to the last, not two
  // steps on.
  device.happens({ currentIndex: 2 });
  expect([title(), device.sounding, device.onLockScreen]).toEqual(['Track 4', '4.mp3', 'Track 4']);
  device.happens({ currentIndex: 0 });
  expect([title(), device.sounding]).toEqual(['Track 1', '1.mp3']);
  for (const next of ['2', '3', '4', '1', '2']) {
    device.happens({ currentIndex: device.status.currentIndex + 1 });
    expect([title(), device.sounding]).toEqual([`Track ${next}`, `${next}.mp3`]);
  }
  device.happens({ currentIndex: device.status.currentIndex - 1 });
  expect([title(), device.sounding]).toEqual(['Track 1', '1.mp3']);
  expect(queue.read().index).toBe(0);
});

test('the next track plays at the speed that the member has chosen', () => {
  const { device, queue } = playing(1, 2, 3);
  queue.setRate(1.2);
  queue.next();
  expect([device.sounding, device.speed]).toEqual(['2.mp3', 1.2]);
  queue.setRate(0.8);
  device.happens({ currentIndex: device.status.currentIndex + 1 });
  expect([device.sounding, device.speed]).toEqual(['3.mp3', 0.8]);
});

test('a call stops the music, and it comes back after it', () => {
  const { device, queue } = playing(1, 2);
  device.happens({ playing: false });
  // Until this look the state is only 'loading'; a loaded track that neither plays nor buffers
  // then counts as stopped.
  jest.advanceTimersByTime(500);
  expect(queue.read()).toMatchObject({ state: 'paused', interrupted: true, wanted: false });
  device.happens({ playing: true });
  expect(queue.read()).toMatchObject({ state: 'playing', interrupted: false, wanted: true });
});

test('a pause from the lock screen is known at once, and holds however late the app looks', () => {
  const { device, queue } = playing(1, 2);
  device.happens({ playing: false, stopped: true });
  expect(queue.read()).toMatchObject({ state: 'paused', interrupted: true, wanted: false });
  device.happens({ playing: true, stopped: false });
  device.happens({ playing: false });
  // A minute exceeds the 30 seconds allowed for loading, but a loaded, idle track is taken as
  // stopped before that limit is checked.
  jest.setSystemTime(Date.now() + 60_000);
  jest.advanceTimersByTime(500);
  expect(queue.read()).toMatchObject({ state: 'paused', interrupted: true });
});

test('after a long pause the sound has time to load again', () => {
  const { device, queue } = playing(1, 2);
  queue.pause();
  jest.setSystemTime(Date.now() + 60_000);
  device.happens({ isBuffering: true });
  // `play` starts the 30 seconds anew: 20 seconds on it still loads, at 40 it has failed.
  queue.play();
  jest.advanceTimersByTime(20_000);
  expect(queue.read().state).toBe('loading');
  jest.advanceTimersByTime(20_000);
  expect(queue.read().state).toBe('failed');
});

test('another address of the playing track goes on from where it was', async () => {
  const { device, queue } = playing(1, 2);
  device.happens({ currentTime: 42 });
  queue.replace(0, { url: 'renewed.mp3', title: 'Track 1' });
  // Lets the device's seek settle, since the new address plays only after it.
  await jest.advanceTimersByTimeAsync(0);
  expect(device).toMatchObject({ sounding: 'renewed.mp3', status: { currentTime: 42 } });
});

test('a track that cannot be loaded is told, and tried again in a new list', async () => {
  const { device, queue } = playing(1, 2);
  device.happens({ currentTime: 7 });
  device.happens({ playing: false, isLoaded: false });
  jest.advanceTimersByTime(500);
  expect(queue.read()).toMatchObject({ state: 'failed', position: 7 });
  // Playing after a failure closes the old list and opens a second one, at the position kept.
  queue.play();
  await jest.advanceTimersByTimeAsync(0);
  expect(device).toMatchObject({ opened: 2, sounding: '1.mp3', status: { currentTime: 7 } });
  expect(queue.read().state).toBe('playing');
});
