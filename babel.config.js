const { readFileSync } = require('node:fs');
const path = require('node:path');

const PHONES = ['android', 'ios'];

/** The phones' bundle is whole: `lazyScreen(() => import('x'))` and its like take the module from it without waiting. */
const loadAtOnce = ({ types }) => ({
  visitor: {
    Import(path) {
      const caller = path.parentPath.parentPath.parent.callee?.name;
      if (/^lazy(Module|Part|Screen)$/.test(caller)) path.replaceWith(types.identifier('require'));
    },
  },
});

const KIT = '@/ui';
const kitIndex = readFileSync(path.join(__dirname, 'src/ui/index.ts'), 'utf8');
const kitFiles = new Map(
  [...kitIndex.matchAll(/export \{ (default as )?(\w+) \} from '([^']+)'/g)].map(([, whole, name, file]) => [
    name,
    { imported: whole ? 'default' : name, file: file.replace('./', `${KIT}/`) },
  ]),
);

/** What is taken from the component kit comes without the rest of it. */
const throughKitDoor = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      if (path.node.source.value !== KIT) return;
      path.replaceWithMultiple(
        path.node.specifiers.map(({ imported, local }) => {
          const member = kitFiles.get(imported.name);
          const specifier = types.importSpecifier(local, types.identifier(member.imported));
          return types.importDeclaration([specifier], types.stringLiteral(member.file));
        }),
      );
    },
  },
});

module.exports = api => {
  const onPhones = api.caller(caller => PHONES.includes(caller?.platform));
  return {
    presets: ['babel-preset-expo'],
    plugins: onPhones ? [throughKitDoor, loadAtOnce] : [throughKitDoor],
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
    overrides: [
      {
        // React's compiler does the memoising of the app's own components.
        test: file => /^src[\\/].*\.tsx?$/.test(path.relative(__dirname, file ?? '')),
        plugins: ['babel-plugin-react-compiler'],
      },
      {
        // A table of components costs nothing until one of them is drawn: each is loaded on its first use.
        test: file =>
          /[\\/](src[\\/].*[\\/](index|iconTable)\.ts|react-native-web[\\/]dist[\\/]index\.js)$/.test(
            file ?? '',
          ),
        plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
      },
    ],
  };
};
