/*
 * Draws a cart line, presses plus and then minus, and compares the counts told and the text shown.
 */
import type { CartRowRecord } from '@/services/cart';
import { draw } from '@/testing/draw';
import { CartItem } from './CartItem';

const nothing = () => undefined;

// The drawn count never changes, so both presses start from it: 2 tells 3 and 1. With 5 pieces and
// a stock of 2, plus tells nothing and minus goes straight to 2.
test.each([
  [undefined, 2, [3, 1], '2'],
  ['', 2, [3, 1], '2'],
  ['2', 2, [1], '2'],
  ['2', 5, [2], '仅剩 2 件'],
  [0, 5, [], '没有库存了'],
])(
  'with a stock of %p a line of %i goes by plus or minus to %j and says %s',
  async (goods_stock, goods_num, told, said) => {
    const counts: number[] = [];
    const line = { goods_title: '软鞋', goods_price: '89.00', goods_num, goods_stock } as CartRowRecord;
    const row = draw(
      <CartItem
        line={line}
        ruled
        checked
        onCheck={nothing}
        onOpen={nothing}
        onCount={count => counts.push(count)}
      />,
    );
    row.find(said);
    await row.press('增加数量');
    await row.press('减少数量');
    expect(counts).toEqual(told);
  },
);
