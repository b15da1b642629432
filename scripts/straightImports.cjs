const { existsSync, readFileSync, statSync } = require('node:fs');
const path = require('node:path');
const { parse } = require('@babel/parser');

const ROOT = path.join(__dirname, '..');
const inPackage = file => path.join(ROOT, 'node_modules', file);

/** Where names are taken through: an index of files that may each stand alone. */
const DOORS = {
  '@/ui': path.join(ROOT, 'src/ui/index.ts'),
  '@gorhom/bottom-sheet': inPackage('@gorhom/bottom-sheet/src/index.ts'),
  '@sentry/browser': inPackage('@sentry/browser/build/npm/esm/prod/index.js'),
  '@sentry/browser-utils': inPackage('@sentry/browser-utils/build/esm/index.js'),
  '@sentry/conventions/attributes': inPackage('@sentry/conventions/dist/attributes.mjs'),
  '@sentry/core': inPackage('@sentry/core/build/esm/index.js'),
  '@sentry/core/browser': inPackage('@sentry/core/build/esm/browser.js'),
  '@sentry/react': inPackage('@sentry/react/build/esm/index.js'),
  '@sentry/react-native': inPackage('@sentry/react-native/dist/js/index.js'),
  entities: inPackage('entities/lib/esm/index.js'),
  'react-native-keyboard-controller': inPackage('react-native-keyboard-controller/src/index.ts'),
  ramda: inPackage('ramda/es/index.js'),
};
const PACKAGES =
  /[\\/]node_modules[\\/](@gorhom[\\/]bottom-sheet|@sentry[\\/][^\\/]+|ramda|react-native-keyboard-controller)[\\/]/;

const isFile = file => existsSync(file) && statSync(file).isFile();
const found = base =>
  ['', '.js', '.ts', '.tsx', '/index.js', '/index.ts', '/index.tsx'].map(end => base + end).find(isFile);
/** Each platform may have a file of its own in the place of this one. */
const hasTwins = file =>
  ['web', 'native', 'ios', 'android'].some(platform =>
    ['js', 'ts', 'tsx'].some(end => existsSync(file.replace(/\.\w+$/, `.${platform}.${end}`))),
  );
const nameOf = node => node.name ?? node.value;

const read = new Map();

/**
 * What a file exports: its own, what it takes `from` others, and texts that may stand where they are used. Nobody may
 * pass by a `final` one.
 */
function exportsOf(file) {
  if (!read.has(file)) read.set(file, readExports(file));
  return read.get(file);
}

function readExports(file) {
  const names = new Map();
  const stars = [];
  const locals = new Map();
  const plugins = file.endsWith('.ts') ? ['typescript'] : ['typescript', 'jsx'];
  const { body } = parse(readFileSync(file, 'utf8'), { sourceType: 'module', plugins }).program;
  for (const node of body) {
    const from = node.source?.value;
    const declared = node.type === 'ExportNamedDeclaration' ? node.declaration : node;
    if (node.type === 'ExportAllDeclaration') stars.push(from);
    for (const { id, init } of declared?.declarations ?? []) {
      if (declared.kind === 'const' && init?.type === 'StringLiteral')
        locals.set(id.name, { text: init.value });
      if (node !== declared) names.set(id.name, locals.get(id.name) ?? {});
    }
    if (node !== declared && declared?.id) names.set(declared.id.name, {});
    if (node.type === 'ExportDefaultDeclaration') names.set('default', {});
    if (node.type === 'ImportDeclaration') {
      for (const { local, imported } of node.specifiers) {
        if (imported) locals.set(local.name, { from, name: nameOf(imported) });
      }
    } else if (!declared) {
      for (const { type, local, exported } of node.specifiers) {
        const own = from ? { from, name: type === 'ExportSpecifier' ? nameOf(local) : '*' } : undefined;
        names.set(nameOf(exported), own ?? locals.get(local.name) ?? {});
      }
    }
  }
  // What such a file does when it runs must not be left out.
  const acts = body.some(node => node.type === 'ImportDeclaration' && node.specifiers.length === 0);
  return { names, stars, final: acts || hasTwins(file) };
}

/** Where the thing is that `file` knows as `name` of `from`; nothing where that can't be told. */
function follow(file, from, name) {
  const base = from.startsWith('.') ? path.join(path.dirname(file), from) : DOORS[from];
  const target = base && found(base);
  const here = from.startsWith('.') ? { file: base, name } : { package: from, name };
  if (!target || name === '*') return here;
  const { names, stars, final } = exportsOf(target);
  const known = names.get(name);
  if (known?.from && !final) return follow(target, known.from, known.name);
  if (known) return { ...here, text: final ? undefined : known.text };
  for (const star of final ? [] : stars) {
    const behind = (star.startsWith('.') || DOORS[star]) && follow(target, star, name);
    if (behind) return behind;
  }
}

/** The name by which another file's export is taken; none where all of them are. */
function takenBy({ type, imported, exported, local }) {
  if (type === 'ImportDefaultSpecifier') return 'default';
  return imported ? nameOf(imported) : exported && type === 'ExportSpecifier' ? nameOf(local) : undefined;
}

/** Names taken from an index come straight from their files: what nobody names stays out of the bundle. */
module.exports = ({ types }, { packages }) => {
  function straighten(path, state, declare) {
    const { source, specifiers } = path.node;
    const from = source?.value;
    if (!from || path.node.importKind === 'type' || path.node.exportKind === 'type') return;
    const { filename } = state;
    if (from !== '@/ui' && !(packages && (DOORS[from] || (from.startsWith('.') && PACKAGES.test(filename)))))
      return;
    const straight = specifiers.map(specifier => {
      const name = takenBy(specifier);
      const known = name && specifier.importKind !== 'type' && follow(filename, from, name);
      return known ? declare(specifier, known, types.stringLiteral(placeOf(known, filename))) : specifier;
    });
    const rest = straight.filter(one => specifiers.includes(one));
    if (rest.length === specifiers.length) return;
    const made = straight.filter(one => !rest.includes(one));
    if (rest.length > 0) made.push({ ...path.node, specifiers: rest });
    for (const one of path.replaceWithMultiple(made)) one.skip();
  }
  return {
    visitor: {
      ImportDeclaration(path, state) {
        straighten(path, state, ({ local }, { name, text }, source) => {
          if (text !== undefined) {
            return types.variableDeclaration('const', [
              types.variableDeclarator(local, types.stringLiteral(text)),
            ]);
          }
          const specifier =
            name === '*'
              ? types.importNamespaceSpecifier(local)
              : types.importSpecifier(local, types.identifier(name));
          return types.importDeclaration([specifier], source);
        });
      },
      ExportNamedDeclaration(path, state) {
        straighten(path, state, ({ exported }, { name }, source) => {
          const specifier =
            name === '*'
              ? types.exportNamespaceSpecifier(exported)
              : types.exportSpecifier(types.identifier(name), exported);
          return types.exportNamedDeclaration(null, [specifier], source);
        });
      },
    },
  };
};

function placeOf(known, filename) {
  if (known.package) return known.package;
  const place = path.relative(path.dirname(filename), known.file).replaceAll(path.sep, '/');
  return place.startsWith('.') ? place : `./${place}`;
}
