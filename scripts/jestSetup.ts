// Fixed settings, so that a test can name the text that a cipher gives.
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

// The dialogs of an iPhone wait for each other, which only the tests of the whole app have to see.
jest.mock('#/ui/DialogWindow', () => ({
  DialogWindow: jest.requireActual<typeof import('react-native')>('react-native').Modal,
}));

// A phone whose own bars reach into the window.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 390, height: 800 },
    insets: { top: 47, right: 0, bottom: 34, left: 0 },
  },
}));

// What libraries say of each other at their start; nothing here can change it.
const libraryNotes =
  /^InteractionManager has been deprecated|^expo-notifications: Android Push notifications/;
const { warn } = console;
console.warn = (...values: unknown[]) => {
  if (!libraryNotes.test(String(values[0]))) warn(...values);
};
