/*
 * Plays a shop with an in-memory order list against two `placeOnce` checkouts to show how a lost
 * answer is resolved. The steps build on each other: every order made stays in `orders`, and the
 * pay numbers expected later depend on how many came before.
 */
import { type OrderRecord, orderService } from '@/services/order';
import { failure, NO_REPLY } from '@/utils/apiResponse';
import { placeOnce } from './placeOnce';

const orders: Pick<OrderRecord, 'id' | 'pay_sn' | 'amount'>[] = [{ id: 1, pay_sn: 'P1', amount: '10.00' }];

/** The shop makes the order and answers, or the answer gets lost. */
const create =
  (amount: string, { arrives = true, answered = true } = {}) =>
  async () => {
    // An order that doesn't arrive uses up no number: the first attempt would have been P2, and
    // the next checkout gets P2 again.
    const id = orders.length + 1;
    const order = { id, pay_sn: `P${id}`, amount };
    // Newest first, at the front of the list.
    if (arrives) orders.unshift(order);
    return answered ? { code: 0, msg: '', result: order } : failure(NO_REPLY, '网络连接失败');
  };

test('a lost order is found again, and no other is taken for it', async () => {
  jest.spyOn(orderService, 'list').mockImplementation(async () => ({
    code: 0,
    msg: '',
    result: { list: orders as OrderRecord[], total_number: orders.length },
  }));
  const onTwin = jest.fn();
  const [first, second] = [placeOnce(onTwin), placeOnce(onTwin)];
  expect(await first('20', create('20.00', { arrives: false, answered: false }))).toMatchObject({
    code: NO_REPLY,
  });
  expect(await second('20', create('20.00'))).toMatchObject({ result: { pay_sn: 'P2' } });
  // Bought on another phone.
  orders.unshift({ id: 3, pay_sn: 'P3', amount: '30.00' });
  // The answer is lost but P4 stands. P2 has the same amount yet was already placed by the other
  // checkout, and P3 costs 30.00, so only P4 matches; '20' and '20.00' are compared as numbers.
  expect(await first('20', create('20.00', { answered: false }))).toMatchObject({ result: { pay_sn: 'P4' } });
  expect(orders).toHaveLength(4);
  expect(onTwin).not.toHaveBeenCalled();

  // A broken request was repeated on the way.
  await second('40', async () => {
    // One submission leaves two orders of 40.00, which is what `onTwin` reports.
    await create('40.00')();
    return create('40.00')();
  });
  // Lets waiting promise callbacks run before the calls are counted.
  await new Promise(done => setTimeout(done));
  expect(onTwin).toHaveBeenCalledTimes(1);
});
