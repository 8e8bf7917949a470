const common = {
  // Packages whose files for phones are modules that Node.js cannot read as they are.
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|@react-native-community|expo|@expo|@react-navigation|standard-navigation|immer|@reduxjs|react-redux|redux))',
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/app/$1', '^~/(.*)$': '<rootDir>/$1' },
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
};

// What is drawn behaves as on either phone; rules, tasks and clients are the same on both and run once.
module.exports = {
  // The first test of a file also waits for what the file loads, and a small machine runs several files at once.
  testTimeout: 30_000,
  projects: [
    { ...common, displayName: 'ios', preset: 'jest-expo/ios', testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'] },
    { ...common, displayName: 'android', preset: 'jest-expo/android', testMatch: ['<rootDir>/src/**/*.test.tsx'] },
    {
      displayName: 'node',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{demo-centre,assets,scripts}/**/*.test.{js,mjs,ts}'],
      transform: {
        '\\.[jt]sx?$|\\.mjs$': ['babel-jest', { caller: { name: 'jest', bundler: 'metro', platform: 'web' } }],
      },
    },
  ],
};
