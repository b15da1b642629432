/*
 * Checks the colour helpers by worked values, and through AppointmentCover how a picture that
 * fails to load is replaced.
 */
import { act } from 'react';
import { draw } from '@/testing/draw';
import { AppointmentCover } from './AppointmentCover';
import { alphaColor, avatarColors, coverAccent, hashText } from './palette';

test('colours follow the sum of the key’s code units', () => {
  expect(hashText('abc')).toBe(294);
  // The letters add up to 732, and 732 % 5 = 2 picks the third avatar entry; 'course' gives 657
  // and so the third accent.
  expect(avatarColors('teacher').start).toBe('#0F3D3E');
  expect(coverAccent('course')).toBe('#D5E0FF');
  expect(alphaColor('#E8D5A5', 0.2)).toBe('rgba(232,213,165,0.2)');
  expect(alphaColor('red', 0.2)).toBe('red');
});

test('a picture that fails gives way to its stand-in, and another address is tried', async () => {
  const cover = (uri: string) => <AppointmentCover uri={uri} title="把杆塑形" />;
  const { update, text } = draw(cover('https://studio.test/a.png'));
  const picture = () => document.querySelector('img');
  expect(picture()?.src).toBe('https://studio.test/a.png');
  // The error sets state, so it is sent inside `act` to have the new drawing in place before the
  // next check.
  await act(async () => picture()?.dispatchEvent(new Event('error')));
  expect(picture()).toBeNull();
  expect(text()).toContain('门店课程');
  update(cover('https://studio.test/b.png'));
  expect(picture()?.src).toBe('https://studio.test/b.png');
});
