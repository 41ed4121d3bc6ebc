import type { ExpoConfig } from 'expo/config';
import { createPublicKey } from 'node:crypto';
import { version } from './package.json';

/** What each setting has to look like; a build with a missing or malformed one stops here. */
const required: Record<string, (value: string) => boolean> = {
  EXPO_PUBLIC_SERVICE_PUBLIC_KEY: (value) =>
    createPublicKey(value.replace(/\\n/g, '\n')).asymmetricKeyType === 'rsa',
  EXPO_PUBLIC_LETTER_ROTATION: (value) => /^\d+$/.test(value) && Number(value) < 26,
  EXPO_PUBLIC_LOGIN_PASS_PHRASE: (value) => value.length > 0,
  EXPO_PUBLIC_STORE_KEY: (value) => value.length === 16,
  EXPO_PUBLIC_STORE_VECTOR: (value) => value.length === 16,
};

const hints: Record<string, string> = {
  EXPO_PUBLIC_SERVICE_PUBLIC_KEY: 'an RSA public key as PEM on one line, with \\n for line ends',
  EXPO_PUBLIC_LETTER_ROTATION: 'a whole number from 0 to 25',
  EXPO_PUBLIC_LOGIN_PASS_PHRASE: 'a text',
  EXPO_PUBLIC_STORE_KEY: 'a text of 16 characters',
  EXPO_PUBLIC_STORE_VECTOR: 'a text of 16 characters',
};

function holds(check: (value: string) => boolean, value: string) {
  try {
    return check(value);
  } catch {
    return false;
  }
}

for (const [name, check] of Object.entries(required)) {
  const value = process.env[name];
  if (!value) throw new Error(`The setting ${name} is missing: it has to be ${hints[name]}.`);
  if (!holds(check, value)) {
    throw new Error(`The setting ${name} is malformed: it has to be ${hints[name]}.`);
  }
}
for (const name of ['EXPO_PUBLIC_SERVICE_URL', 'EXPO_PUBLIC_HOME_PAGE']) {
  const value = process.env[name];
  if (value && !URL.canParse(value)) {
    throw new Error(`The setting ${name} is malformed: it has to be an address or empty.`);
  }
}

const faceIDPermission = 'Allow Tarvelo to sign you in with Face ID.';

const images = './src/assets/images';
const iconFont = './src/assets/fonts/icomoon.ttf';
const darkBlue = '#182340';

const mulish = [
  [300, '300Light/Mulish_300Light'],
  [400, '400Regular/Mulish_400Regular'],
  [500, '500Medium/Mulish_500Medium'],
  [600, '600SemiBold/Mulish_600SemiBold'],
  [700, '700Bold/Mulish_700Bold'],
].map(([weight, file]) => ({
  path: `./node_modules/@expo-google-fonts/mulish/${file}.ttf`,
  weight: Number(weight),
}));

const config: ExpoConfig = {
  name: 'Tarvelo',
  slug: 'tarvelo',
  version,
  scheme: 'tarvelo',
  icon: `${images}/icon.png`,
  orientation: 'default',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  ios: { bundleIdentifier: 'com.tarvelo.app', supportsTablet: true },
  android: {
    package: 'com.tarvelo.app',
    adaptiveIcon: { foregroundImage: `${images}/adaptiveIcon.png`, backgroundColor: darkBlue },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${images}/favicon.png` },
  plugins: [
    ['expo-secure-store', { faceIDPermission }],
    ['expo-local-authentication', { faceIDPermission }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Allow Tarvelo to read the photos that you choose to upload.',
        // The photos need neither; the video identification does.
        cameraPermission: 'Allow Tarvelo to show you to the agent who identifies you.',
        microphonePermission: 'Allow Tarvelo to let you talk to the agent who identifies you.',
      },
    ],
    ['expo-notifications', { icon: `${images}/notificationIcon.png`, color: darkBlue }],
    ['expo-splash-screen', { image: `${images}/splash.png`, imageWidth: 240 }],
    [
      'expo-font',
      {
        ios: { fonts: [...mulish.map(({ path }) => path), iconFont] },
        android: {
          fonts: [
            { fontFamily: 'Mulish', fontDefinitions: mulish },
            { fontFamily: 'IcoMoon', fontDefinitions: [{ path: iconFont, weight: 400 }] },
          ],
        },
      },
    ],
  ],
};

export default config;
