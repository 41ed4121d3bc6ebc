// Fixed settings, so that tests can expect exact ciphertexts.
Object.assign(process.env, {
  EXPO_PUBLIC_SERVICE_URL: 'http://service.test',
  EXPO_PUBLIC_HOME_PAGE: 'http://app.test/',
  EXPO_PUBLIC_LETTER_ROTATION: '13',
  EXPO_PUBLIC_LOGIN_PASS_PHRASE: 'test pass phrase!',
  EXPO_PUBLIC_STORE_KEY: '0123456789abcdef',
  EXPO_PUBLIC_STORE_VECTOR: 'fedcba9876543210',
  EXPO_PUBLIC_PROFILE_TOKEN: 'TESTTOKEN0TESTTOKEN0TESTTOKEN000',
});

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Their native parts exist only on a device.
jest.mock('react-native-worklets', () =>
  jest.requireActual('react-native-worklets/lib/module/mock'),
);
jest.mock('react-native-reanimated', () => jest.requireActual('react-native-reanimated/mock'));

// An iPhone's dialogs wait for each other, which only the tests of the whole app need.
jest.mock('#/ui/DialogWindow', () => ({
  DialogWindow: jest.requireActual<typeof import('react-native')>('react-native').Modal,
}));

// A phone whose system bars overlap the window.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 390, height: 800 },
    insets: { top: 47, right: 0, bottom: 34, left: 0 },
  },
}));

// Warnings that libraries print when they load, and that this project can't fix.
const libraryNotes =
  /^InteractionManager has been deprecated|^expo-notifications: Android Push notifications/;
const { warn } = console;
console.warn = (...values: unknown[]) => {
  if (!libraryNotes.test(String(values[0]))) warn(...values);
};
