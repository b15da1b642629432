module.exports = {
  preset: 'jest-expo/web',
  testTimeout: 30000,
  testMatch: ['<rootDir>/(src|ui|studio)/**/*.test.(ts|tsx)'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@ui/(.*)$': '<rootDir>/ui/src/$1',
    '^@ant-design/icons-react-native$': '<rootDir>/src/ui/kitIcons.tsx',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
    '^react-native$': 'react-native-web',
    '^(rc-[^/]+)/es/(.*)$': '$1/lib/$2',
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
  },
  globalSetup: '<rootDir>/scripts/jest/start.js',
  globalTeardown: '<rootDir>/scripts/jest/stop.js',
  setupFiles: ['<rootDir>/scripts/jest/world.js'],
};
