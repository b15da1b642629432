import { appState } from '@/platform/appState';

/** An answer comes as the member does; without one they left the other app by the phone's own switch. */
const PATIENCE = 3000;

/** What another app answers, or nothing when the member comes back from it without an answer. */
export function answerOf<Answer>(asked: Promise<Answer>): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  let stop = () => {};
  const returned = new Promise<undefined>(done => {
    stop = appState.subscribe(active => {
      clearTimeout(timer);
      if (active) timer = setTimeout(() => done(undefined), PATIENCE);
    });
  });
  return Promise.race([asked, returned]).finally(() => {
    clearTimeout(timer);
    stop();
  });
}
