// Checks what imports what: no circles, no package that package.json lacks, nothing from a floor above, nothing from
// inside another area of the app but its `shared` folder, nothing past the door of a component kit, and no spare parts.
// What the app does not run stands in `src/spare/`.
import { existsSync, globSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';

const FLOORS: [number, RegExp][] = [
  [2, /^src\/spare\/utils\//],
  [3, /^src\/spare\/(models|services)\//],
  [4, /^src\/spare\//],
  [1, /^src\/(platform|config|i18n|images|assets)\//],
  [2, /^src\/(diagnostics|utils)\//],
  [3, /^src\/(store|services|models)\//],
  [4, /^(src\/(theme|ui|components)|ui)\//],
  [5, /^src\/(pages|music|appUpdate)\//],
  [6, /^(src\/|index\.ts)/],
];
const ENDINGS = ['', '.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '/index.ts', '/index.tsx'];

const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8')) as {
  dependencies: Record<string, string>;
};
const files = globSync('{index.ts,{src,ui}/**/*.{ts,tsx}}').filter(file => !/\.test\.tsx?$/.test(file));
const problems: string[] = [];

const floor = (file: string) => FLOORS.find(([, folder]) => folder.test(file))?.[0] ?? 0;
/** The screens of music in `src/pages/` belong to the area of the player. */
const area = (file: string) => /^src\/(?:pages\/(?=[^/]+\/)|(?=music|appUpdate))([^/]+)\//.exec(file)?.[1];

/** The component kits and the spare parts, each with those who may reach in. */
const DOORS: [inside: RegExp, door: RegExp][] = [
  [/^src\/ui\//, /^src\/ui\//],
  [/^ui\//, /^(ui\/|src\/theme\/appTheme\.ts)/],
  [/^src\/spare\//, /^src\/(spare\/|store\/registry\.ts)/],
];
const isPastDoor = (file: string, name: string, target: string) =>
  (file.startsWith('ui/') && !target.startsWith('ui/')) ||
  (name !== '@/ui' && DOORS.some(([inside, door]) => inside.test(target) && !door.test(file)));

function resolve(from: string, name: string): string | undefined {
  const base = name.startsWith('@/')
    ? `src/${name.slice(2)}`
    : name.startsWith('@ui/')
      ? `ui/src/${name.slice(4)}`
      : path.join(path.dirname(from), name);
  return ENDINGS.map(ending => base + ending).find(file => existsSync(file) && statSync(file).isFile());
}

type Kind = 'type' | 'now' | 'later';

function importsOf(file: string): { name: string; kind: Kind }[] {
  const code = readFileSync(file, 'utf8').replace(/^\s*\/\/.*$/gm, '');
  const now = code.matchAll(/^(?:import|export)\s+(?:[^'";]*?\sfrom\s+)?'([^']+)'/gm);
  const later = code.matchAll(/(?<![.\w])(?:import|require)\(\s*'([^']+)'\s*\)/g);
  const typesOnly = /^\w+\s+(type\b|\{\s*(type\s+\w+(\s+as\s+\w+)?\s*,?\s*)+\}\s*from)/;
  return [
    ...[...now].map(([text, name = '']) => ({ name, kind: typesOnly.test(text) ? 'type' : 'now' }) as const),
    ...[...later].map(([, name = '']) => ({ name, kind: 'later' }) as const),
  ];
}

/** A file of its own for phones and one for browsers are one module. */
const moduleOf = (file: string) => file.replace(/(\.web)?\.\w+$/, '');

const graph = new Map<string, string[]>();
const uses = new Map<string, string[]>();
for (const file of files) {
  const next: string[] = [];
  for (const { name, kind } of importsOf(file)) {
    const own = /^(\.|@\/|@ui\/)/.test(name);
    const target = own ? resolve(file, name) : undefined;
    if (target) uses.set(moduleOf(file), [...(uses.get(moduleOf(file)) ?? []), moduleOf(target)]);
    if (target && isPastDoor(file, name, target)) problems.push(`${file}: goes past the door to ${target}`);
    if (kind === 'type') continue;
    if (!own) {
      const found = name
        .split('/')
        .slice(0, name.startsWith('@') ? 2 : 1)
        .join('/');
      if (!dependencies[found]) problems.push(`${file}: ${found} is not among the dependencies`);
    }
    if (!target) continue;
    if (kind === 'now') next.push(target);
    if (floor(target) > floor(file)) problems.push(`${file}: imports ${target} from a floor above`);
    const [mine, other] = [area(file), area(target)];
    if (mine && other && mine !== other && !target.includes('/shared/')) {
      problems.push(`${file}: reaches into ${target}`);
    }
  }
  graph.set(file, next);
}

// The bundler leads imports past this file, to where the names come from: whatever else it did would never run.
const door = 'src/ui/index.ts';
const passesOn = /^export (type )?\{[^}]*\} from '[^']+';$/gm;
if (readFileSync(door, 'utf8').replace(passesOn, '').trim()) problems.push(`${door}: may only pass names on`);

// React's compiler would read a `.value` while drawing, and make gestures anew whenever it has changed.
for (const file of files) {
  const code = readFileSync(file, 'utf8');
  if (/\buseSharedValue\b/.test(code) && /\.value\b/.test(code)) {
    problems.push(`${file}: a shared value is read by get() and written by set()`);
  }
}

// The bundler puts the icons in the place of a package.
const reached = new Set(['index', 'src/ui/kitIcons']);
for (const module of reached) {
  // What only spare parts need is one of them.
  if (module.startsWith('src/spare/')) continue;
  for (const next of uses.get(module) ?? []) reached.add(next);
}
for (const file of files) {
  if (!/^(ui|src\/(spare|testing))\//.test(file) && !reached.has(moduleOf(file))) {
    problems.push(`${file}: nothing leads there from index.ts`);
  }
}

const done = new Set<string>();
function walk(file: string, trail: string[]) {
  const at = trail.indexOf(file);
  if (at >= 0) problems.push(`circle: ${[...trail.slice(at), file].join(' -> ')}`);
  if (at >= 0 || done.has(file)) return;
  for (const next of graph.get(file) ?? []) walk(next, [...trail, file]);
  done.add(file);
}
for (const file of files) walk(file, []);

for (const problem of problems) console.error(problem);
process.exit(problems.length > 0 ? 1 : 0);
