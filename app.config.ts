import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withAndroidStyles } from 'expo/config-plugins';
import { createPublicKey } from 'node:crypto';
import { BlockList, isIP } from 'node:net';
import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { version } from './package.json';

interface Rule {
  /** What the setting must be, for the error message. */
  text: string;
  holds: (value: string) => boolean;
  mayBeEmpty?: true;
}

/** Required forms of the settings. A missing or malformed one stops the build. */
const rules: Record<string, Rule> = {
  EXPO_PUBLIC_SERVICE_URL: {
    text: 'an https: address (or http: on this machine or a private network) without "?", "#", "@" or spaces; or empty',
    holds: isBaseAddress,
    mayBeEmpty: true,
  },
  EXPO_PUBLIC_HOME_PAGE: {
    text: 'an https: address (or http: on this machine or a private network) that ends in "/", without "?", "#", "@" or spaces; or empty',
    holds: (value) => isBaseAddress(value) && value.endsWith('/'),
    mayBeEmpty: true,
  },
  EXPO_PUBLIC_SERVICE_PUBLIC_KEY: {
    text: 'an RSA public key of at least 2048 bits, as PEM on one line ("BEGIN PUBLIC KEY"), with \\n for line breaks',
    holds: isPublicKey,
  },
  EXPO_PUBLIC_LETTER_ROTATION: {
    text: 'a whole number from 0 to 25',
    holds: (value) => /^\d+$/.test(value) && Number(value) < 26,
  },
  EXPO_PUBLIC_LOGIN_PASS_PHRASE: { text: 'a text that is not empty', holds: () => true },
  EXPO_PUBLIC_STORE_KEY: {
    text: '16 characters long',
    holds: (value) => value.length === 16,
  },
  EXPO_PUBLIC_STORE_VECTOR: {
    text: '16 ASCII characters long',
    holds: (value) => /^[\x20-\x7e]{16}$/.test(value),
  },
  EXPO_PUBLIC_PROFILE_TOKEN: {
    text: '32 capital letters and digits',
    holds: (value) => /^[A-Z0-9]{32}$/.test(value),
  },
  EXPO_PUBLIC_MAIL_DOMAINS: {
    text: 'domains such as @mail.example,@post.example, or empty',
    holds: (value) => /^@[\w.-]+(,@[\w.-]+)*$/.test(value),
    mayBeEmpty: true,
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

/** A base address, to which paths are appended. */
function isBaseAddress(value: string) {
  return isSafeAddress(value) && !/[?#@]/.test(value);
}

/** Without https:, an eavesdropper could change what a page loads, or where its links lead. */
function isSafeAddress(value: string) {
  if (!isWebAddress(value)) return false;
  const { protocol, hostname } = new URL(value);
  return protocol === 'https:' || isNear(hostname);
}

/** `URL` accepts spaces and missing slashes, but the app can't use such addresses. */
function isWebAddress(value: string) {
  return /^https?:\/\/\S+$/i.test(value) && URL.canParse(value);
}

const withLineEnds = (value = '') => value.replace(/\\n/g, '\n');

/** `createPublicKey` also accepts a private key, which anybody could then read in the app. */
function isPublicKey(value: string) {
  const pem = withLineEnds(value).trim();
  if (!/^-----BEGIN PUBLIC KEY-----[\w+/=\s]+-----END PUBLIC KEY-----$/.test(pem)) return false;
  try {
    const key = createPublicKey(pem);
    return (
      key.asymmetricKeyType === 'rsa' && Number(key.asymmetricKeyDetails?.modulusLength) >= 2048
    );
  } catch {
    return false;
  }
}

/** Pages outside the app, whose addresses a deployment may change. */
const links = [
  ...['SITE_EUROPE', 'SITE_USA', 'BANKING_PORTAL', 'SOCIAL_PAGE', 'PLAY_STORE', 'APP_STORE'],
  ...['APP_STORE_NEW', 'APP_STORE_LOOKUP', 'NRI_SITE', 'CONSUMER_AGENCY', 'OLD_SITE'],
  ...['OLD_SITE_SINGAPORE', 'VIDEOS_PAGE', 'INQUIRY_SITE', 'COUNTRY_LOOKUP_URL', 'SAMPLE_PDF'],
];
for (const name of links) {
  rules[`EXPO_PUBLIC_${name}`] = {
    text: 'an https: address (or http: on this machine or a private network), or empty',
    holds: isSafeAddress,
    mayBeEmpty: true,
  };
}

const { EXPO_PUBLIC_SERVICE_URL, EXPO_PUBLIC_HOME_PAGE, EXPO_PUBLIC_REMOVE_ENCRYPTION } =
  process.env;
const isSafe = (address = '') => /^https:/i.test(address);
const isForRealService = isSafe(EXPO_PUBLIC_SERVICE_URL) || isSafe(EXPO_PUBLIC_HOME_PAGE);

/** This machine's settings for the local service. Expo puts them in every build by default. */
const localFile = `${__dirname}/.env.local`;
const madeUp = existsSync(localFile) ? parseEnv(readFileSync(localFile, 'utf8')) : {};
/** With only 26 possible values, a real service may well have the same one. */
delete madeUp.EXPO_PUBLIC_LETTER_ROTATION;

for (const [name, { text, holds, mayBeEmpty }] of Object.entries(rules)) {
  const value = process.env[name];
  if (!value && mayBeEmpty) continue;
  if (value && isForRealService && withLineEnds(value) === withLineEnds(madeUp[name])) {
    throw new Error(
      `The setting ${name} is missing: the one in .env.local is only for the local service.`,
    );
  }
  const fault = !value ? 'missing' : holds(value) ? undefined : 'malformed';
  if (fault) throw new Error(`The setting ${name} is ${fault}: it must be ${text}.`);
}

if (isSafe(EXPO_PUBLIC_SERVICE_URL) && EXPO_PUBLIC_HOME_PAGE && !isSafe(EXPO_PUBLIC_HOME_PAGE)) {
  throw new Error(
    'The setting EXPO_PUBLIC_HOME_PAGE must start with https:, as EXPO_PUBLIC_SERVICE_URL does.',
  );
}
if (EXPO_PUBLIC_REMOVE_ENCRYPTION === 'true' && isForRealService) {
  throw new Error('The setting EXPO_PUBLIC_REMOVE_ENCRYPTION is only for a local service.');
}

/** App stores accept only builds with a higher number than the last: 1.2.3 becomes 1002003. */
const buildNumber = version.split('.').reduce((sum, part) => sum * 1000 + Number(part), 0);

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
    buildNumber: String(buildNumber),
    supportsTablet: true,
    // The first two show saved receipts in the Files app.
    infoPlist: {
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
      NSLocationWhenInUseUsageDescription:
        'Allow payment pages to use your location, if they ask for it.',
    },
  },
  android: {
    package: 'com.tarvelo.app',
    versionCode: buildNumber,
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
    allowBackup: false,
    // Before Android 13, the app needs the first to save receipts and to pick files. The others are
    // for payment pages that ask for the customer's position.
    permissions: [
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.ACCESS_FINE_LOCATION',
    ],
    // React Native's developer tools request the first, and `expo-image-picker` the second.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.CAMERA'],
    adaptiveIcon: { foregroundImage: `${images}/adaptiveIcon.png`, backgroundColor: darkBlue },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${images}/favicon.png` },
  plugins: [
    ['expo-secure-store', { faceIDPermission }],
    ['expo-local-authentication', { faceIDPermission }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Allow Tarvelo to read the photos you choose to upload.',
        // The App Store requires a reason, as the code that picks photos could also use the camera.
        cameraPermission: 'Allow payment pages to take a photo, if they ask for it.',
        microphonePermission: false,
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

// Keeps Android's own dialogs light; on iOS, `userInterfaceStyle` is enough.
const lightConfig = withAndroidStyles(config, (android) => {
  const theme = android.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
  if (theme) {
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    // Keeps some phones in dark mode from inverting the app's colours.
    theme.item.push({ $: { name: 'android:forceDarkAllowed' }, _: 'false' });
  }
  return android;
});

export default withAndroidManifest(lightConfig, (android) => {
  const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
  // The app has no right-to-left layout.
  application['android:supportsRtl'] = 'false';
  // Without this, Android 10 blocks the download folder even if the customer grants the permission.
  application['android:requestLegacyExternalStorage'] = 'true';
  // Up to Android 10, an app that claims the same task could put its page in place of this app's.
  application['android:taskAffinity'] = '';
  return android;
});
