import { draw } from '@/testing/draw';
import { CartItem } from './CartItem';

test.each([
  [undefined, 2, [3]],
  ['', 2, [3]],
  ['2', 2, []],
  [0, 1, []],
])('with a stock of %p a line of %i can grow to %j', async (goodsStock, number, told) => {
  const counts: number[] = [];
  const line = draw(
    <CartItem
      title="软鞋"
      price="89.00"
      number={number}
      goodsStock={goodsStock}
      onStepperChange={count => counts.push(count)}
    />,
  );
  await line.press('增加数量');
  expect(counts).toEqual(told);
});
