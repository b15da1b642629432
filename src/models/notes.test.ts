/*
 * Checks the phone's note cache and the likes that go through it, with the app's store on one side
 * and the studio on the other. Most cases compare the stored text, which `cached` parses, with
 * what `noteEvents` told, collected in `heard`. Text, events, faults and recorded calls are
 * cleared before each test, but the store and the set of ids loaded in this run live on through
 * the file. The last cases send the like of a comment, which depends on its payload alone.
 */
import { keyValue } from '@/platform/keyValue';
import { type MicroblogNote, microblogService } from '@/services/notes';
import { ensureAppStore } from '@/store/appStore';
import { signInSample } from '@/testing/signInSample';
import { succeeded } from '@/utils/apiResponse';
import { control } from '../../studio/control';
import { noteEvents, readNotes } from './shared/noteCache';

const studio = process.env.STUDIO_WORLD ?? '';
const store = ensureAppStore();

const note = (id: number, more: Partial<MicroblogNote> = {}) =>
  ({ id, content: `note ${id}`, ...more }) as MicroblogNote;
/**
 * Reads the stored text itself, so a change held only in memory does not show here.
 */
const cached = () => JSON.parse(localStorage.getItem('microblog') ?? '{}');
const add = (...notes: MicroblogNote[]) => store.dispatch({ type: 'microblogStorage/add', payload: notes });

/**
 * Edits and deletions are collected in the order they are told; additions are not listened to.
 */
const heard: [string, unknown][] = [];
noteEvents.edit.listen(told => heard.push(['edit', told]));
noteEvents.del.listen(told => heard.push(['del', told]));

beforeEach(async () => {
  localStorage.removeItem('microblog');
  heard.length = 0;
  await control(studio, { clearFaults: true, clearCalls: true });
});

describe('the note cache', () => {
  test('answers notes in the order asked, and starts anew when it can not be read', async () => {
    localStorage.setItem('microblog', 'broken');
    const answers: unknown[] = [];
    const callback = (answer: unknown) => answers.push(answer);
    await store.dispatch({ type: 'microblogStorage/get', callback });
    await add(note(3), note(4));
    // Note 9 is not held and is left out, while the text '3' finds the note whose id is the number
    // 3.
    await store.dispatch({ type: 'microblogStorage/byIds', payload: [4, 9, '3'], callback });
    await store.dispatch({ type: 'microblogStorage/get', payload: { id: 9 }, callback });
    expect(answers).toEqual([{}, [note(4), note(3)], null]);
  });

  test('an edit is written, then told, then called back; one of an unknown note does nothing', async () => {
    await add(note(3));
    // Reads the stored text at the moment of the event, which shows that the write came before the
    // telling.
    const stop = noteEvents.edit.listen(() => heard.push(['seen', cached()[3].is_favorit]));
    const callback = () => heard.push(['callback', undefined]);
    await store.dispatch({ type: 'microblogStorage/edit', payload: { id: 3, is_favorit: 1 }, callback });
    // Note 8 is not in the cache, so this one may add neither an event nor a callback to `heard`.
    await store.dispatch({ type: 'microblogStorage/edit', payload: { id: 8, is_favorit: 1 }, callback });
    stop();
    expect(heard).toEqual([
      ['edit', { ids: ['3'] }],
      ['seen', 1],
      ['callback', undefined],
    ]);
    expect(cached()).toEqual({ 3: note(3, { is_favorit: 1 }) });
  });

  test('stays small enough to be read back, without losing what the lists of this run show', async () => {
    // These notes are put straight into the storage, so they count as loaded in an earlier run and
    // are the first to go.
    const earlier = Array.from({ length: 520 }, (_, index) => [1000 + index, note(1000 + index)]);
    localStorage.setItem('microblog', JSON.stringify(Object.fromEntries(earlier)));
    await add(note(3));
    const ids = Object.keys(cached());
    // 520 notes and the new one make 521, so the 21 oldest of earlier runs go: 1000 to 1020. Note
    // 3 has the lowest id, yet stays because it was added in this run. Number-like keys are listed
    // in ascending order, hence '3' and then '1021'.
    expect([ids.length, ids[0], ids[1]]).toEqual([500, '3', '1021']);
    // All 600 belong to this run, so the limit on the count spares them and only the one on length
    // can remove any. Each takes 2024 letters as JSON, so 296 fit into 600,000.
    await add(
      ...Array.from({ length: 600 }, (_, index) => note(2000 + index, { content: '舞'.repeat(2000) })),
    );
    expect(new Blob([JSON.stringify(cached())]).size).toBeLessThan(2_000_000);
    // The highest id is counted first when the length is added up, so it is the last that would
    // go.
    expect(cached()[2599]).toBeDefined();
  });

  test('changes that overlap all last', async () => {
    await add(note(1), note(2));
    // None waits for another. If they all began from the same stored text, the last write would
    // undo the others.
    await Promise.all([
      add(note(3)),
      store.dispatch({ type: 'microblogStorage/edit', payload: { id: 1, is_favorit: 1 } }),
      store.dispatch({ type: 'microblogStorage/del', payload: { ids: [2, 7] } }),
      add(note(4)),
    ]);
    expect(cached()).toEqual({ 1: note(1, { is_favorit: 1 }), 3: note(3), 4: note(4) });
    // The event repeats the ids as they were given, with 7 among them though no such note was
    // held.
    expect(heard).toContainEqual(['del', { ids: [2, 7] }]);
  });
});

describe('a like', () => {
  beforeAll(signInSample);

  const like = async (payload: { id?: number; is_favorit?: number; favorit_number?: string }) => {
    const replies: unknown[] = [];
    const changes: unknown[] = [];
    // Notes the stored count at each call, so `changes` shows every step and not just the end.
    const cacheSuccess = () => changes.push(payload.id && cached()[payload.id]?.favorit_number);
    const callback = (reply: unknown) => replies.push(reply);
    await store.dispatch({ type: 'microblog/changeFavoritState', payload, callback, cacheSuccess });
    return { reply: replies[0], changes };
  };
  const onServer = async (id: number) => {
    const reply = await microblogService.info({ id });
    return succeeded(reply) ? reply.result : undefined;
  };

  test('changes the cached note and reaches the studio', async () => {
    // The studio's own count is compared with what it was before, as it need not equal the 12 put
    // into the cache.
    const before = await onServer(1);
    // The count is a text here: it must become the number 13, not '121'.
    await add(note(1, { is_favorit: 0, favorit_number: '12' }));
    expect(await like({ id: 1 })).toMatchObject({ reply: { code: 0 }, changes: [13] });
    expect(cached()[1]).toMatchObject({ is_favorit: 1, favorit_number: 13 });
    expect(await onServer(1)).toMatchObject({
      is_favorit: 1,
      favorit_number: Number(before?.favorit_number) + 1,
    });

    // The cached note is liked by now, so the same action takes the like back.
    await like({ id: 1 });
    expect(cached()[1]).toMatchObject({ is_favorit: 0, favorit_number: 12 });
    expect(await onServer(1)).toMatchObject({ is_favorit: 0 });
  });

  test('is taken back when the studio refuses', async () => {
    // Likes the note at the studio as well, so that both sides start from the same state.
    await microblogService.favorit({ id: 1 });
    await add(note(1, { is_favorit: 1, favorit_number: 1 }));
    await control(studio, { fault: { path: 'cancelFavorit', code: 42, msg: '操作太频繁' } });
    const refusal = { code: 42, msg: '操作太频繁', result: null };
    // The count drops to 0 before the answer is there, and the refusal brings it back to 1.
    expect(await like({ id: 1 })).toEqual({ reply: refusal, changes: [0, 1] });
    expect(cached()[1]).toMatchObject({ is_favorit: 1, favorit_number: 1 });
    // One edit for the change and one for taking it back.
    expect(heard).toHaveLength(2);
    expect(store.getState().microblog.cancelFavorit).toEqual(refusal);
  });

  test('counts on a full phone, too', async () => {
    // Each write fails from here on, so the changed note can only come from what is held in
    // memory.
    const full = jest.spyOn(keyValue, 'set').mockRejectedValue(new Error('no room'));
    await add(note(1, { is_favorit: 0, favorit_number: 1 }));
    expect(await like({ id: 1 })).toMatchObject({ reply: { code: 0 } });
    expect((await readNotes())[1]).toMatchObject({ is_favorit: 1, favorit_number: 2 });
    full.mockRestore();
    await add(note(2));
    // The first write that succeeds brings along note 1, which the phone had not taken before.
    expect(Object.keys(cached())).toEqual(['1', '2']);
  });

  test('of a note that is not cached is sent all the same; one without an id is not', async () => {
    expect(await like({ id: 2 })).toMatchObject({ reply: { code: 0 } });
    // No cached note was changed, so no edit is told.
    expect(heard).toEqual([]);
    expect(await like({})).toEqual({ reply: { code: 999, msg: '参数错误', result: null }, changes: [] });
    const { calls } = await control(studio);
    // Only the like of note 2 was sent; the one without an id was answered on the phone.
    expect(calls.map(call => call.path)).toEqual(['/server/microblog/favorit']);
  });
});

// The state in the payload chooses the call: 1 means liked already, so the like is cancelled.
test.each([
  [1, '/server/checkinMicroblogComment/cancelFavorit'],
  [0, '/server/checkinMicroblogComment/favorit'],
])('the heart of a comment with is_favorit %p calls %s', async (is_favorit, path) => {
  const payload = { id: 5002, is_favorit };
  // Waits for the callback itself; if it never came, the test would time out.
  const reply = await new Promise(callback => {
    void store.dispatch({ type: 'checkinMicroblogComment/onChangeCommentFavoritState', payload, callback });
  });
  expect(reply).toMatchObject({ msg: expect.any(String) });
  expect((await control(studio)).calls.map(call => call.path)).toEqual([path]);
});
