import { Platform } from 'react-native';
import { toBase64 } from '#/core/base64';
import { bytesToHex, cbc, pbkdf2, sha256, utf8ToBytes } from '#/core/cipherLibraries';
import type { DeviceInfo } from '#/core/platform/deviceInfo';
import { randomBytes } from '#/core/platform/randomBytes';
import { settings } from '#/core/settings';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';

/** Encrypts a password together with the service's random text, which prevents replays. */
function sealPassword(password: string, randomText: string) {
  const [salt, vector] = [randomBytes(16), randomBytes(16)];
  const key = pbkdf2(sha256, utf8ToBytes(settings.loginPassPhrase), salt, { c: 100, dkLen: 16 });
  const sealed = cbc(key, vector).encrypt(utf8ToBytes(randomText + password));
  return {
    password: randomText + toBase64(sealed),
    saltdId: bytesToHex(salt),
    ivId: bytesToHex(vector),
  };
}

interface Login {
  userId: string;
  password: string;
  /** The random text that the service has issued for this login. */
  randomText: string;
  sessionId: string;
  /** The password was released by the device's biometrics. */
  isBiometric?: boolean;
}

/** Builds the payload of a login, including the fields that this app never fills in. */
export function createFormData(login: Login, device: DeviceInfo) {
  const { password, ...cipher } = sealPassword(login.password, login.randomText);
  return {
    username: login.userId.toUpperCase(),
    password,
    instanceId: String(INSTANCE_ID_EUROPE),
    chanelCode: null,
    nriacc: null,
    contractAbility: null,
    ribChannel: login.isBiometric ? null : 'RIB',
    obj1: null,
    OBJ: null,
    ranstring: login.randomText,
    checkStep2: null,
    userAction: 'Register',
    REVAMPVALUE: null,
    goToStep: null,
    userActionToken: null,
    jumioRevamp: null,
    sessId: login.sessionId,
    banner: null,
    compRemit: null,
    ...cipher,
    mEnvironment: Platform.OS === 'web' ? '' : 'MOBILE',
    ...device,
    ...(!login.isBiometric && { tempUser: 'YES' }),
  };
}
