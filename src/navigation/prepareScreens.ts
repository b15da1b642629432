import { routeTable } from './routeTable';
import { tabs } from './tabs';

/** The tabs, the screens that members open from them every day, then all others. */
const screens = () => [
  ...tabs.map(({ screen }) => screen),
  routeTable['appointment/my'],
  routeTable['appointment/detail'],
  routeTable['appointment/booking'],
  routeTable['appointment/package'],
  routeTable['appointment/ledger'],
  ...Object.values(routeTable),
];

/** Milliseconds; more than there are between the frames of something that moves. */
const STILL = 17;
const LONGEST_WAIT = 3000;

/** Waits for a moment in which nothing moves, such as a list under the member's finger. */
async function idle(): Promise<IdleDeadline> {
  const start = Date.now();
  for (;;) {
    const time = await new Promise<IdleDeadline>(done => requestIdleCallback(done));
    if (time.timeRemaining() > STILL || Date.now() - start > LONGEST_WAIT) return time;
  }
}

/** Gets one screen after the other ready to be opened while the phone has nothing else to do, until it is told to end. */
export function prepareScreens(): () => void {
  let ended = false;
  const run = async () => {
    let time = await idle();
    for (const { prepare } of screens()) {
      if (time.timeRemaining() <= STILL) time = await idle();
      if (ended) return;
      await prepare();
    }
  };
  // The first tab draws and loads what it shows before.
  const timer = setTimeout(run, 500);
  return () => {
    ended = true;
    clearTimeout(timer);
  };
}
