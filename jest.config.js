module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/(src|ui|studio)/**/*.test.(ts|tsx)'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@ui/(.*)$': '<rootDir>/ui/src/$1',
    '^react-native$': 'react-native-web',
  },
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  globalSetup: '<rootDir>/scripts/jest/start.js',
  globalTeardown: '<rootDir>/scripts/jest/stop.js',
  setupFiles: ['<rootDir>/scripts/jest/world.js'],
};
