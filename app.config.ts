import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withAndroidStyles } from 'expo/config-plugins';
import { createPublicKey } from 'node:crypto';
import { BlockList, isIP } from 'node:net';
import { existsSync } from 'node:fs';
import { version } from './package.json';

interface Rule {
  /** What the setting has to be, as the message says it. */
  text: string;
  holds: (value: string) => boolean;
  mayBeEmpty?: true;
}

/** A build with a missing or malformed setting stops here. */
const rules: Record<string, Rule> = {
  EXPO_PUBLIC_SERVICE_URL: {
    text: 'an address that begins with https: (or http: on this machine or a private network), or empty',
    holds: isServiceAddress,
    mayBeEmpty: true,
  },
  EXPO_PUBLIC_HOME_PAGE: {
    text: 'an address that begins with https: (or http: on this machine or a private network) and ends in "/", or empty',
    holds: (value) => isServiceAddress(value) && value.endsWith('/'),
    mayBeEmpty: true,
  },
  EXPO_PUBLIC_SERVICE_PUBLIC_KEY: {
    text: 'an RSA public key of at least 2048 bits, as PEM on one line, with \\n for line ends',
    holds: isRsaKey,
  },
  EXPO_PUBLIC_LETTER_ROTATION: {
    text: 'a whole number from 0 to 25',
    holds: (value) => /^\d+$/.test(value) && Number(value) < 26,
  },
  EXPO_PUBLIC_LOGIN_PASS_PHRASE: { text: 'a text', holds: () => true },
  EXPO_PUBLIC_STORE_KEY: {
    text: 'a text of 16 characters',
    holds: (value) => value.length === 16,
  },
  EXPO_PUBLIC_STORE_VECTOR: {
    text: 'a text of 16 ASCII characters',
    holds: (value) => /^[\x20-\x7e]{16}$/.test(value),
  },
  EXPO_PUBLIC_PROFILE_TOKEN: {
    text: 'a text of 32 capital letters and digits',
    holds: (value) => /^[A-Z0-9]{32}$/.test(value),
  },
  GATEWAY_ORIGIN: {
    text: 'an origin such as https://pay.example, or empty',
    holds: (value) =>
      /^https:/.test(value) && isWebAddress(value) && new URL(value).origin === value,
    mayBeEmpty: true,
  },
  GOOGLE_SERVICES_FILE: {
    text: "the path of the file with the app's settings for Android's push service, or empty",
    holds: existsSync,
    mayBeEmpty: true,
  },
};

/** This machine and private networks. */
const nearAddresses = new BlockList();
nearAddresses.addSubnet('127.0.0.0', 8);
nearAddresses.addSubnet('10.0.0.0', 8);
nearAddresses.addSubnet('172.16.0.0', 12);
nearAddresses.addSubnet('192.168.0.0', 16);
nearAddresses.addSubnet('169.254.0.0', 16);
nearAddresses.addAddress('::1', 'ipv6');
nearAddresses.addSubnet('fc00::', 7, 'ipv6');
nearAddresses.addSubnet('fe80::', 10, 'ipv6');

function isNear(hostname: string) {
  const address = hostname.replace(/^\[|\]$/g, '');
  const version = isIP(address);
  if (version) return nearAddresses.check(address, version === 6 ? 'ipv6' : 'ipv4');
  return hostname === 'localhost' || hostname.endsWith('.local');
}

/** Who listens on the way must not be able to change what a page loads. */
function isServiceAddress(value: string) {
  if (!isWebAddress(value)) return false;
  const { protocol, hostname } = new URL(value);
  return protocol === 'https:' || isNear(hostname);
}

function isWebAddress(value: string) {
  return URL.canParse(value) && /^https?:$/.test(new URL(value).protocol);
}

function isRsaKey(value: string) {
  try {
    const key = createPublicKey(value.replace(/\\n/g, '\n'));
    return (
      key.asymmetricKeyType === 'rsa' && Number(key.asymmetricKeyDetails?.modulusLength) >= 2048
    );
  } catch {
    return false;
  }
}

/** The pages outside the app that a deployment may change. */
const links = [
  ...['SITE_EUROPE', 'SITE_USA', 'BANKING_PORTAL', 'SOCIAL_PAGE', 'PLAY_STORE', 'APP_STORE'],
  ...['APP_STORE_NEW', 'APP_STORE_LOOKUP', 'NRI_SITE', 'CONSUMER_AGENCY', 'OLD_SITE'],
  ...['OLD_SITE_SINGAPORE', 'VIDEOS_PAGE', 'INQUIRY_SITE', 'COUNTRY_LOOKUP_URL'],
];
for (const name of links) {
  rules[`EXPO_PUBLIC_${name}`] = {
    text: 'an address that begins with http: or https:, or empty',
    holds: isWebAddress,
    mayBeEmpty: true,
  };
}

for (const [name, { text, holds, mayBeEmpty }] of Object.entries(rules)) {
  const value = process.env[name];
  if (!value && mayBeEmpty) continue;
  const fault = !value ? 'missing' : holds(value) ? undefined : 'malformed';
  if (fault) throw new Error(`The setting ${name} is ${fault}: it has to be ${text}.`);
}

const { EXPO_PUBLIC_SERVICE_URL, EXPO_PUBLIC_HOME_PAGE, EXPO_PUBLIC_REMOVE_ENCRYPTION } =
  process.env;
const isSafe = (address = '') => /^https:/i.test(address);
if (isSafe(EXPO_PUBLIC_SERVICE_URL) && EXPO_PUBLIC_HOME_PAGE && !isSafe(EXPO_PUBLIC_HOME_PAGE)) {
  throw new Error(
    'The setting EXPO_PUBLIC_HOME_PAGE has to begin with https:, as the service does.',
  );
}
if (
  EXPO_PUBLIC_REMOVE_ENCRYPTION === 'true' &&
  [EXPO_PUBLIC_SERVICE_URL, EXPO_PUBLIC_HOME_PAGE].some((address) => isSafe(address))
) {
  throw new Error('The setting EXPO_PUBLIC_REMOVE_ENCRYPTION is for local services alone.');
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
  ios: {
    bundleIdentifier: 'com.tarvelo.app',
    supportsTablet: true,
    // People find the receipts that they have saved in the Files app.
    infoPlist: {
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
      NSLocationWhenInUseUsageDescription:
        'Allow the pages on which you pay to see where you are, if they ask for it.',
    },
  },
  android: {
    package: 'com.tarvelo.app',
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
    allowBackup: false,
    // The download folder takes receipts only with this, before Android 13.
    // The pages on which a customer pays may ask for the position.
    permissions: [
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.ACCESS_FINE_LOCATION',
    ],
    // The toolkit asks for it, for its own tools.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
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

// On iOS `userInterfaceStyle` is enough for light dialogs.
const lightConfig = withAndroidStyles(config, (android) => {
  const theme = android.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
  if (theme) theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
  return android;
});

// Without this Android 10 keeps the app out of the download folder, whatever the customer allows.
export default withAndroidManifest(lightConfig, (android) => {
  const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
  application['android:requestLegacyExternalStorage'] = 'true';
  return android;
});
