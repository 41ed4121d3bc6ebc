// Jest keeps a `NODE_ENV` that is already set, and React's production build has no tools for tests.
process.env.NODE_ENV = 'test';

const common = {
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/scripts/jestSetup.ts'],
  moduleNameMapper: { '^#/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@noble|micro-rsa-dsa-dh))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};

/** Common settings of the tests that run with the presets for iOS and Android. */
const phone = { ...common, setupFilesAfterEnv: ['<rootDir>/scripts/jestPatience.ts'] };

/** Tests run as on iOS, `name.android.test.tsx` as on Android, and `service` in plain Node.js. */
module.exports = {
  // Milliseconds; only a test that hangs takes that long.
  testTimeout: 300_000,
  projects: [
    {
      ...phone,
      displayName: 'ios',
      preset: 'jest-expo/ios',
      testMatch: ['<rootDir>/src/**/*.test.ts?(x)'],
      testPathIgnorePatterns: ['\\.android\\.test\\.tsx?$'],
    },
    {
      ...phone,
      displayName: 'android',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/src/**/*.android.test.ts?(x)'],
    },
    {
      ...common,
      displayName: 'service',
      preset: 'jest-expo/node',
      testMatch: ['<rootDir>/service/**/*.test.ts'],
    },
  ],
};
