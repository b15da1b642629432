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

const idle = () => new Promise<IdleDeadline>(done => requestIdleCallback(done));

/** Gets one screen after the other ready to be opened while the phone has nothing else to do, until it is told to end. */
export function prepareScreens(): () => void {
  let ended = false;
  const run = async () => {
    let time = await idle();
    for (const { prepare } of screens()) {
      if (time.timeRemaining() <= 0) time = await idle();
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
