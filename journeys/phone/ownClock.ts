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

/** The app brings a clock of its own, which asks the page's. */
export const keepAppClock = (machine: object) => keepFirst(machine, 'performance');

/** The timers of animations stand on each other: one from elsewhere would turn them in a circle. */
export function keepAnimationClock(machine: object, now: () => number): void {
  keepFirst(machine, 'performance', { now, ...NOBODY_HEARS });
  for (const name of TIMERS) keepFirst(machine, name);
}
