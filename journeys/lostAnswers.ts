import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { type App, withApp } from './app.ts';
import { acceptDialogs, ask, becomes, SAMPLE, signIn, told } from './member.ts';

/** Something that a member asks the studio for, and that it must do once. */
export interface Write {
  does: string;
  /** Where it goes, or the end of it. */
  path: string;
  member?: typeof SAMPLE;
  /** The studio holds the same already: a refusal then is one all the same. */
  twin?: true;
  /** The studio takes each request for another one, so that a repeated one is done twice. */
  doubles?: true;
  /** Opens the screen, and fills in what it asks for. */
  open(app: App): Promise<unknown>;
  /** The taps that send it, the same when the member tries again. */
  send(app: App): Promise<unknown>;
  /** Another try where the screen offers another tap for it. */
  sendAgain?(app: App): Promise<unknown>;
  /** What the member reads while nobody can tell. */
  unsure?: RegExp;
  /** False where the answer is that of a payment's own app, which has a journey of its own. */
  offline?: false;
  /** Counts what the studio holds: afterwards it is one more, or one less. */
  held(app: App): Promise<number>;
  /** Waits for what the member sees when it is done. */
  done(app: App): Promise<unknown>;
}

/** How many rows a list of the studio has for the member. */
export const rows = (path: string) => async (app: App) =>
  (await ask<{ total_number: number }>(app, path)).result.total_number;

const UNSURE = /没有收到回复/;

/**
 * The answer to each of these writes gets lost. A member who is still online sees what the studio holds. Over a connection
 * that breaks, phones and browsers send it a second time, which the studio may refuse. One who lost the network reads that
 * it isn't certain, and tries again later. Either way it is done once.
 */
export const playLostAnswers = (area: string, writes: Write[]) =>
  describe(`${area}: an answer gets lost`, { concurrency: 3 }, () => {
    for (const write of writes) {
      test(`${write.does}, online`, () =>
        play(write, async app => {
          await app.control({ fault: { path: write.path, lost: true, status: 504, times: 1 } });
          await write.send(app);
          await write.done(app);
          assert.equal(await app.page.getByText(/失败/).count(), 0, 'nothing is said to have failed');
        }));
      test(`${write.does}, over a connection that breaks`, () =>
        play({ ...write, count: write.doubles && 2 }, async app => {
          await app.control({ fault: { path: write.path, repeated: true, times: 1 } });
          await write.send(app);
          await write.done(app);
          assert.equal(await app.page.getByText(/失败/).count(), 0, 'nothing is said to have failed');
        }));
      if (write.twin) {
        test(`${write.does}, refused at first`, () =>
          play(write, async app => {
            await app.control({ fault: { path: write.path, code: 42, msg: '名额已满', times: 1 } });
            await write.send(app);
            await told(app, '名额已满');
            await write.send(app);
            await write.done(app);
          }));
      }
      if (write.offline === false) continue;
      test(`${write.does}, without a network for a while`, () =>
        play(write, async app => {
          await app.control({ fault: { path: write.path, lost: true, last: true } });
          await write.send(app);
          await app.page
            .getByText(write.unsure ?? UNSURE)
            .first()
            .waitFor();
          await app.control({ clearFaults: true });
          // Some screens look again by themselves once the network is back.
          const done = write.done(app);
          await Promise.any([done, (write.sendAgain ?? write.send)(app)]);
          await done;
        }));
    }
  });

const play = (
  { member = SAMPLE, open, held, count = 1 }: Write & { count?: number },
  send: (app: App) => Promise<void>,
) =>
  withApp(async app => {
    acceptDialogs(app);
    await signIn(app, member);
    await open(app);
    const before = await held(app);
    await send(app);
    // The studio has done it, and once. Where it does a repeated request again, the write says so: `doubles`.
    await becomes(async () => Math.abs((await held(app)) - before), count);
  });
