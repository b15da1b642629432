/*
 * Presses an end of the stepper where no step can be taken, and checks what is said and that the
 * count stays.
 */
import { draw } from '@/testing/draw';
import { toasts } from '@/utils/toasts';
import { GoodsStepper } from './GoodsStepper';

// In the third row 3 passes the limit of 2 but not the stock of 5, hence no toast.
test.each([
  ['增加数量', 5, 5, undefined, '超出库存'],
  ['减少数量', 1, 5, 2, '至少一件'],
  ['增加数量', 2, 5, 2, undefined],
  ['增加数量', 2, 2, 2, '超出库存'],
])('%s at %i, with a stock of %i and a limit of %p, says %p', async (button, value, stock, most, told) => {
  const said = jest.spyOn(toasts, 'info').mockReset();
  const change = jest.fn();
  await draw(<GoodsStepper stock={stock} most={most} value={value} onChange={change} />).press(button);
  expect(said.mock.calls).toEqual(told ? [[told]] : []);
  expect(change).not.toHaveBeenCalled();
});
