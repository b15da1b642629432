import { page } from './page.ts';

const NOBODY_HEARS = { addEventListener() {}, removeEventListener() {}, dispatchEvent() {} };

const TIMERS = [
  'requestAnimationFrame',
  'cancelAnimationFrame',
  'setTimeout',
  'clearTimeout',
  'setInterval',
  'clearInterval',
];

/** A journey that moves the time on puts other clocks in their place: only the first one given is taken. */
function keepFirst(machine: object, name: string, own?: object): void {
  Object.defineProperty(machine, name, {
    configurable: true,
    get: () => own,
    set(given: object) {
      own ??= name === 'performance' ? Object.assign(given, NOBODY_HEARS) : given;
    },
  });
}

/** The app's time is the page's: moved on by itself, its machine may come out elsewhere. */
export function keepAppClock(machine: typeof globalThis): void {
  // The app brings this one, which asks the page's.
  keepFirst(machine, 'performance');
  keepFirst(
    machine,
    'Date',
    new Proxy(machine.Date, {
      apply: date => String(new date(page.Date.now())),
      construct: (date, given) => Reflect.construct(date, given.length > 0 ? given : [page.Date.now()]),
      get: (date, name) => (name === 'now' ? () => page.Date.now() : Reflect.get(date, name)),
    }),
  );
}

/** The timers of animations stand on each other: one from elsewhere would turn them in a circle. */
export function keepAnimationClock(machine: object, now: () => number): void {
  keepFirst(machine, 'performance', { now, ...NOBODY_HEARS });
  for (const name of TIMERS) keepFirst(machine, name);
}
