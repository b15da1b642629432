/*
 * Checks how seconds are split over the units of a format, and that `Countdown` reports its end a
 * single time.
 */
import { draw } from '@/testing/draw';
import { Countdown } from './Countdown';
import { countdownItems } from './countdownTime';

// Without `h`, the hours of 3725 seconds go into the minutes: 60 + 2, and 5 seconds remain. A
// negative time counts as 0.
test.each([
  [90061, 'dd天hh时mm分ss秒', '01天01时01分01秒'],
  [90061, 'dd天hh时mm分', '01天01时01分'],
  [90061, 'hh:mm:ss', '25:01:01'],
  [3725, 'mm分ss秒', '62分05秒'],
  [3600, 'mm分ss秒', '60分00秒'],
  [86400, 'hh时mm分ss秒', '24时00分00秒'],
  [360000, 'h:m', '100:0'],
  [-10, 'ss秒', '00秒'],
  [5, '：', ''],
])('%d seconds as %s', (seconds, format, drawn) =>
  expect(
    countdownItems(seconds, format)
      .map(({ num, symbol }) => num + symbol)
      .join(''),
  ).toBe(drawn),
);

test('its end is told once, however often the screen is drawn', () => {
  const ended = jest.fn();
  const { update } = draw(<Countdown endcount={() => ended()} />);
  // Each draw passes a new function, which must not make the end be told again.
  for (let times = 0; times < 2; times++) update(<Countdown endcount={() => ended()} />);
  expect(ended).toHaveBeenCalledTimes(1);
});
