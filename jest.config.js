const common = {
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@ui/(.*)$': '<rootDir>/ui/src/$1',
    '^@ant-design/icons-react-native$': '<rootDir>/src/ui/kitIcons.tsx',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  globalSetup: '<rootDir>/scripts/jest/start.js',
  globalTeardown: '<rootDir>/scripts/jest/stop.js',
  setupFiles: ['<rootDir>/scripts/jest/world.js'],
};

const browser = {
  ...common,
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/(src|ui|studio)/**/*.test.(ts|tsx)'],
  testPathIgnorePatterns: ['/node_modules/', '\\.phone\\.test\\.tsx$'],
  moduleNameMapper: {
    ...common.moduleNameMapper,
    '^react-native$': 'react-native-web',
    '^(rc-[^/]+)/es/(.*)$': '$1/lib/$2',
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
  },
};

const phone = platform => ({
  ...common,
  preset: `jest-expo/${platform}`,
  testMatch: ['<rootDir>/src/**/*.phone.test.tsx'],
  // Most packages come for phones as modules, which Node would refuse.
  transformIgnorePatterns: [
    '/node_modules/(@babel/(core|types|traverse)|react|react-test-renderer|scheduler|lodash|lucide-react-native|moment|moment-timezone|ramda)/',
    // Whoever compiles them would have to compile the compiler first.
    '/scripts/jest/(start|stop)\\.js$',
  ],
  resolver: '<rootDir>/scripts/jest/phoneResolver.js',
  setupFilesAfterEnv: ['<rootDir>/scripts/jest/phone.js'],
});

module.exports = { testTimeout: 30000, projects: [browser, phone('ios'), phone('android')] };
