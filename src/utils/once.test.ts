import { type ApiResponse, failure, isUnsure, NO_REPLY, success } from './apiResponse';
import { addOnce, changeOnce, removeOnce } from './once';

const REFUSED = failure(1, '库存不足');
const OFFLINE = failure(NO_REPLY, '网络连接失败');

/** A studio that holds what was written; answers and looks get through or not. */
function studio() {
  const held: number[] = [];
  const send = changeOnce();
  return {
    held,
    // `arrives` is whether the write lands, `answer` what the caller hears of it, and `online`
    // whether the lookup gets through. With nothing held the lookup succeeds with undefined, which
    // counts as not found.
    order: (line: { arrives?: boolean; answer?: ApiResponse<never>; online?: boolean } = {}) =>
      send<number>(
        async () => {
          if (line.arrives !== false) held.push(1);
          return line.answer ?? success(1);
        },
        async () => (line.online === false ? OFFLINE : success(held[0])),
      ),
  };
}

test('a write stands once, and is told as what it is', async () => {
  const { held, order } = studio();
  expect(await order({ arrives: false, answer: REFUSED })).toBe(REFUSED);
  expect(await order({ arrives: false, answer: OFFLINE })).toBe(OFFLINE);
  // This write lands, but neither its answer nor the lookup comes through, so the guard stays
  // open. The next try fails at its opening lookup and writes nothing; the one after finds the 1
  // and returns it, so `held` keeps one entry.
  expect(isUnsure(await order({ answer: OFFLINE, online: false }))).toBe(true);
  expect(isUnsure(await order({ online: false }))).toBe(true);
  expect(await order()).toMatchObject({ code: 0, result: 1 });
  expect(held).toEqual([1]);
});

test('a refusal keeps its reason where nothing can be read after it', async () => {
  const { order } = studio();
  const refused = await order({ arrives: false, answer: REFUSED, online: false });
  expect([isUnsure(refused), refused.msg]).toEqual([true, REFUSED.msg]);
});

test('a lost answer is made up for at once where the studio can be asked', async () => {
  const { held, order } = studio();
  expect(await order({ answer: OFFLINE })).toMatchObject({ code: 0, result: 1 });
  expect(held).toEqual([1]);
});

// Each row gives the answer to the deletion, what the lookup says is left, and the code expected.
// `removeOnce` turns the lookup round: false for what is left becomes true for done, and so code
// 0.
test.each([
  ['gone already', REFUSED, success(false), 0],
  ['still there', REFUSED, success(true), REFUSED.code],
  ['not known', OFFLINE, OFFLINE, 998],
])('what is to be deleted is %s', async (_, answer, left, code) => {
  const reply = await removeOnce(
    async () => answer,
    async () => left,
  );
  expect(reply.code).toBe(code);
});

test('the same words are added once for each time that they are meant', async () => {
  const comments = ['好'];
  const add = addOnce();
  const say = (answer: ApiResponse<{ id: unknown }>, { arrives = true, online = true } = {}) =>
    add(
      { content: '好' },
      async ({ content }) => {
        if (arrives) comments.push(content);
        if (!online) line.broken = true;
        return answer;
      },
      async () => (line.broken ? OFFLINE : success(comments.map((_, id) => ({ id })))),
    );
  // `say` reads this only when it is called, so it may be declared after it.
  const line = { broken: false };
  expect(await say(REFUSED, { arrives: false })).toBe(REFUSED);
  expect(isUnsure(await say(OFFLINE, { online: false }))).toBe(true);
  line.broken = false;
  // The id 1 shows that the comment of the unsure try was found: had this one been written, there
  // would be three comments. That settles the try, so the next call with the same words adds
  // another.
  expect(await say(success({ id: 0 }))).toMatchObject({ code: 0, result: { id: 1 } });
  expect(comments).toHaveLength(2);
  await say(OFFLINE);
  expect(comments).toHaveLength(3);
});

test.each([REFUSED, OFFLINE])('nothing is added while the list from before fails: %j', async failed => {
  const write = jest.fn(async () => success({ id: 1 }));
  expect(await addOnce()({}, write, async () => failed)).toMatchObject({
    code: failed.code,
    msg: failed.msg,
  });
  expect(write).not.toHaveBeenCalled();
});

test('a slow list is waited for, and then knows the new one without an answer', async () => {
  const held = [{ id: 1 }];
  let come = () => {};
  const slow = new Promise<void>(done => {
    come = done;
  });
  const write = jest.fn(async (): Promise<ApiResponse<{ id: number }>> => {
    held.push({ id: 2 });
    return OFFLINE;
  });
  const added = addOnce()({}, write, async () => {
    // The list is copied before the wait, so the first one holds only id 1 however late it comes.
    // The second lookup then shows id 2 as new.
    const now = [...held];
    await slow;
    return success(now);
  });
  await new Promise(done => setTimeout(done, 1200));
  expect(write).not.toHaveBeenCalled();
  come();
  expect(await added).toMatchObject({ code: 0, result: { id: 2 } });
});
