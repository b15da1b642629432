/*
 * Checks that plain calls reach the right overlay host and that a notification's timer closes it,
 * reading the result from the drawn text.
 */
import { act } from 'react';
import { draw } from '@/testing/draw';
import { Modal, ModalPortalHost } from './Modal';
import { Notification } from './Notification';
import { Provider } from './Provider';

test('a modal opens in the host that came last and is still there', () => {
  // No host is mounted yet, so this call is dropped, not kept for the first host to come.
  Modal.show({ title: 'nobody' });
  const hosts = (second: boolean) => (
    <Provider>
      <section>{second && <ModalPortalHost />}</section>
    </Provider>
  );
  const { update, text } = draw(hosts(false));
  update(hosts(true));
  const inSecond = () => document.querySelector('section')?.textContent;

  act(() => Modal.show({ title: 'second' }));
  expect(inSecond()).toBe('second');
  // Unmounting the second host takes its controller off the list, so the next `show` reaches the
  // provider's modal again.
  update(hosts(false));
  act(() => Modal.show({ title: 'first' }));
  expect(text()).toBe('first');
  act(() => Modal.hide());
  expect(text()).toBe('');
});

test('a notification closes by itself', () => {
  jest.useFakeTimers();
  const { text } = draw(<Provider />);
  act(() => Notification.show({ title: '付款失败', type: 'fail', duration: 3000 }));
  act(() => jest.advanceTimersByTime(2900));
  expect(text()).toContain('付款失败');
  // That makes 3900 ms in all, well past the 3000 asked for.
  act(() => jest.advanceTimersByTime(1000));
  expect(text()).not.toContain('付款失败');
  jest.useRealTimers();
});
