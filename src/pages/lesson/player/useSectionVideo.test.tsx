import { act } from 'react';
import { draw } from '@/testing/draw';
import { useSectionVideo } from './useSectionVideo';

/**
 * Holds one listener per event name, so those of the newest effect replace the older ones although
 * `remove` does nothing.
 */
const mockListeners = new Map<string, (event: object) => void>();
const mockPlayer = {
  status: 'readyToPlay',
  currentTime: 0,
  play: () => undefined,
  addListener(name: string, listener: (event: object) => void) {
    mockListeners.set(name, listener);
    return { remove: () => undefined };
  },
};
const mockKeepPlace = jest.fn();
let mockMember = 7;
jest.mock('@/components/video/useVideo', () => ({ useVideo: () => ({ player: mockPlayer }) }));
jest.mock('@/store/hooks', () => ({ useMemberId: () => mockMember }));
jest.mock('@/services/lesson', () => ({ lessonService: {} }));
jest.mock('./lessonPlaces', () => ({ keepPlace: (...place: unknown[]) => mockKeepPlace(...place) }));

const tell = (name: string, event: object) => act(() => mockListeners.get(name)?.(event));

function Playing() {
  useSectionVideo({ lessonId: 1, section: { id: 3, title: '' }, url: 'a.mp4', from: 600, onEnd: () => {} });
  return null;
}

test('a video that has loaded before it is drawn goes on where it was left; its place is kept while it plays', () => {
  const screen = draw(<Playing />);
  expect(mockPlayer.currentTime).toBe(600);

  mockPlayer.currentTime = 900;
  // Signs the member out and in again on the same player and section: the hook must not seek back
  // to 600.
  for (mockMember of [0, 7]) screen.update(<Playing />);
  tell('statusChange', { status: 'readyToPlay' });
  expect(mockPlayer.currentTime).toBe(900);
  const places = () => mockKeepPlace.mock.calls.map(([, , { second }]) => second);
  // The first update is kept as 901, since nothing was kept yet; 915 is only 13.5 seconds on, 932
  // is 30.5.
  for (const currentTime of [901.5, 915, 932]) tell('timeUpdate', { currentTime });
  expect(places()).toEqual([901, 932]);
  tell('timeUpdate', { currentTime: 940 });
  screen.update(null);
  expect(places()).toEqual([901, 932, 940]);
});
