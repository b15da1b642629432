// A machine's window can't be rid of its page: to the app these names mean nothing.
const NO_PAGE = ['document', 'location', 'top', 'parent'];

/**
 * Runs the app's bundle. Phones have it compiled, so that what the app doesn't use of it costs no time: here each module
 * is read when the app first asks for it.
 */
export function runBundle(code: string): void {
  const withoutPage = new Proxy(globalThis, {
    get: (machine, name) => (NO_PAGE.includes(String(name)) ? undefined : Reflect.get(machine, name)),
  });
  const run = (source: string, name = '') =>
    new Function('window', ...NO_PAGE, `${source}\n//# sourceURL=/index.bundle/${name}`).call(
      globalThis,
      withoutPage,
    );

  const [begin = '', ...parts] = code.split(/\n(?=__[dr]\()/);
  const modules = new Map(parts.map(part => [/,(\d+),\[[^\]]*\]\);$/.exec(part)?.[1], part]));
  Object.assign(globalThis, {
    __DEV__: false,
    process: {},
    __METRO_GLOBAL_PREFIX__: '',
    nativeRequire: (id: number) => run(modules.get(`${id}`) ?? '', `${id}`),
  });
  run(begin);
  for (const part of parts) if (part.startsWith('__r(')) run(part);
}
