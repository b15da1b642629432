/*
 * Drives `useLoad` through a small screen and answers its questions by hand, so that each test
 * decides when and in which order the replies arrive. `setUp` collects the questions, and what the
 * screen then says shows what became of a reply. The last test draws a screen of its own, because
 * it needs `show` and `last`, which the shared one doesn't use.
 */
import { act } from 'react';
import { Provider } from 'react-redux';
import { ensureAppStore } from '@/store/appStore';
import type { AppStore } from '@/store/types';
import { draw } from '@/testing/draw';
import { type ApiResponse, failure } from '@/utils/apiResponse';
import { Loaded } from './Loaded';
import { type Load, useLoad } from './useLoad';

type Answer = (reply: ApiResponse<string>) => Promise<void>;

/** A screen that shows the goods of an id; each question waits for its answer. */
function setUp() {
  const store = ensureAppStore();
  // In the order of asking: a reload, another id or another member adds an entry, so `asked[1]` is
  // the second question.
  const asked: { id: number; signal: AbortSignal; answer: Answer }[] = [];
  let load: Load<string>;
  function Screen({ id }: { id: number }) {
    load = useLoad<string>(
      signal =>
        new Promise(done => asked.push({ id, signal, answer: reply => act(async () => done(reply)) })),
      { subject: id },
    );
    return <Loaded load={load}>{title => title}</Loaded>;
  }
  const page = (id: number) => (
    <Provider store={store as never}>
      <Screen id={id} />
    </Provider>
  );
  const screen = draw(page(1));
  return { store, asked, screen, open: (id: number) => screen.update(page(id)), load: () => load };
}

/**
 * `useLoad` tells members apart by this token alone; null stands for a guest.
 */
const signInAs = (store: AppStore, access_token: string | null) =>
  act(async () => {
    await store.dispatch({
      type: 'user/_userToken',
      payload: access_token ? ({ access_token } as never) : null,
    });
  });

const found = (result: string) => ({ code: 0, msg: '', result });

test('a record that the studio no longer has is said to be gone', async () => {
  const { asked, screen } = setUp();
  await asked[0]?.answer({ code: 0, msg: '', result: null });
  expect(screen.text()).toContain('页面不存在');
});

test('a failure says why and can be tried again; a failed refresh keeps what is there', async () => {
  const { asked, screen, load } = setUp();
  await asked[0]?.answer(failure(1, '商品已下架'));
  expect(screen.text()).toBe('商品已下架重新加载');
  await screen.press('重新加载');
  await asked[1]?.answer(found('舞鞋'));
  expect(screen.text()).toBe('舞鞋');
  // `void` keeps `act` from waiting for the reload, which can't end before `asked[2]` is answered
  // below.
  act(() => void load().reload());
  await asked[2]?.answer(failure(999, '网络连接失败'));
  expect([screen.text(), load().failed]).toEqual(['舞鞋', '网络连接失败']);
});

test('another subject starts anew, and the answer for the former one is dropped', async () => {
  const { asked, screen, open } = setUp();
  await asked[0]?.answer(found('舞鞋'));
  open(2);
  expect(screen.text()).toBe('正在获取数据');
  open(3);
  // Opening 3 cancels the question about 2. Its answer is given last on purpose: without the check
  // of the signal it would replace 舞裙.
  expect(asked[1]?.signal.aborted).toBe(true);
  await asked[2]?.answer(found('舞裙'));
  await asked[1]?.answer(found('发网'));
  expect(screen.text()).toBe('舞裙');
});

test('a member sees what a guest saw until it is read again, but nothing of another member', async () => {
  const { store, asked, screen } = setUp();
  await asked[0]?.answer(found('游客价'));
  await signInAs(store, 'a');
  // The value was read with no member, so it still counts as current for member a while `asked[1]`
  // is open.
  expect(screen.text()).toBe('游客价');
  await asked[1]?.answer(found('会员价'));
  // What is in view now belongs to member a, so it no longer fits once the token is gone.
  await signInAs(store, null);
  expect(screen.text()).toBe('正在获取数据');
});

test('what was read before a failure is shown, and a part that can’t be read anew stays', async () => {
  // The second read brings no course, so the screen takes 课程 from `last`, the value in view.
  const replies = [['老师', '课程'], ['新老师']];
  const loads: Load<string[]>[] = [];
  function Screen() {
    const load = useLoad<string[]>(async (_signal, show, last) => {
      const [teacher = '', course] = replies.shift() ?? [];
      show([teacher, course ?? last?.[1] ?? '']);
      return failure(1, '还没读完');
    });
    loads.push(load);
    return <Loaded load={load}>{texts => texts.join()}</Loaded>;
  }
  const screen = draw(
    <Provider store={ensureAppStore() as never}>
      <Screen />
    </Provider>,
  );
  // Lets the first read, which starts in an effect, run to its end before the text is looked at.
  await act(async () => {});
  expect(screen.text()).toBe('老师,课程');
  await act(async () => void (await loads.at(-1)?.reload()));
  expect([screen.text(), loads.at(-1)?.failed]).toEqual(['新老师,课程', '还没读完']);
});
