/*
 * Checks that autoplay keeps its rhythm while the parent draws anew each second.
 */
import { act } from 'react';
import { Text } from 'react-native';
import { draw } from '@/testing/draw';
import { Swiper } from './Swiper';

test('the pages turn though their owner draws anew all the time', async () => {
  jest.useFakeTimers();
  const onIndexChange = jest.fn();
  const at = (time: number) => (
    <Swiper autoplay width={300} height={100} onIndexChange={onIndexChange}>
      <Text>one {time}</Text>
      <Text>two</Text>
    </Swiper>
  );
  const { update } = draw(at(0));
  // Five seconds pass against the default interval of 3000 ms, so one turn falls at 3 s and the
  // next is not due before 6 s.
  for (let time = 1; time < 6; time++) {
    await act(async () => jest.advanceTimersByTime(1000));
    update(at(time));
  }
  expect(onIndexChange.mock.calls).toEqual([[1]]);
  // Unmounts first, so the interval is cleared under the fake timers that made it.
  update(null);
  jest.useRealTimers();
});
