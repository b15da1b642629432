// Checks what imports what: no circles, no package that package.json lacks, nothing from a floor above, and nothing
// from inside another area of the app but its `shared` folder. Type-only imports count for nothing.
import { existsSync, globSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';

const FLOORS: [number, RegExp][] = [
  [2, /^src\/spare\/utils\//],
  [3, /^src\/spare\/models\//],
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

function resolve(from: string, name: string): string | undefined {
  const base = name.startsWith('@/')
    ? `src/${name.slice(2)}`
    : name.startsWith('@ui/')
      ? `ui/src/${name.slice(4)}`
      : path.join(path.dirname(from), name);
  return ENDINGS.map(ending => base + ending).find(file => existsSync(file) && statSync(file).isFile());
}

function importsOf(file: string): { name: string; later: boolean }[] {
  const code = readFileSync(file, 'utf8').replace(/^\s*\/\/.*$/gm, '');
  const now = code.matchAll(/^(?:import|export)\s+(?!type\b)(?:[^'";]*?\sfrom\s+)?'([^']+)'/gm);
  const later = code.matchAll(/(?<![.\w])(?:import|require)\(\s*'([^']+)'\s*\)/g);
  return [
    ...[...now]
      .filter(([text]) => !/\{\s*(type\s+\w+(\s+as\s+\w+)?\s*,?\s*)+\}\s*from/.test(text))
      .map(([, name = '']) => ({ name, later: false })),
    ...[...later].map(([, name = '']) => ({ name, later: true })),
  ];
}

const graph = new Map<string, string[]>();
for (const file of files) {
  const next: string[] = [];
  for (const { name, later } of importsOf(file)) {
    if (!/^(\.|@\/|@ui\/)/.test(name)) {
      const found = name
        .split('/')
        .slice(0, name.startsWith('@') ? 2 : 1)
        .join('/');
      if (!dependencies[found]) problems.push(`${file}: ${found} is not among the dependencies`);
      continue;
    }
    const target = resolve(file, name);
    if (!target) continue;
    if (!later) next.push(target);
    if (floor(target) > floor(file)) problems.push(`${file}: imports ${target} from a floor above`);
    const [mine, other] = [area(file), area(target)];
    if (mine && other && mine !== other && !target.includes('/shared/')) {
      problems.push(`${file}: reaches into ${target}`);
    }
  }
  graph.set(file, next);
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
