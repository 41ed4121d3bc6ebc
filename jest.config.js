// Jest keeps what the machine has set, and a production build of React has no tools for tests.
process.env.NODE_ENV = 'test';

const ignored = '/(node_modules|dist|e2e|android|ios)/';
const common = {
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/scripts/jestSetup.ts'],
  moduleNameMapper: { '^#/(.*)$': '<rootDir>/src/$1' },
  testPathIgnorePatterns: [ignored],
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@noble|micro-rsa-dsa-dh))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};

/** Screens, under the presets of the phones. */
const phone = { ...common, setupFilesAfterEnv: ['<rootDir>/scripts/jestPatience.ts'] };

/** Tests run as on iOS; `name.android.test.tsx` runs as on Android, `service` as plain Node.js. */
module.exports = {
  // Only what hangs takes that long.
  testTimeout: 300_000,
  projects: [
    {
      ...phone,
      displayName: 'ios',
      preset: 'jest-expo/ios',
      testMatch: ['<rootDir>/src/**/*.test.ts?(x)'],
      testPathIgnorePatterns: [ignored, '\\.android\\.test\\.tsx?$'],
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
