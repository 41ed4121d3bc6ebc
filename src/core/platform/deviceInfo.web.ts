import { bytesToHex } from '#/core/cipherLibraries';
import type { DeviceInfo } from './deviceInfo';
import { keyValueStore } from './keyValueStore';
import { randomBytes } from './randomBytes';

/** The first match counts, as browsers also name others in their user agent. */
const browsers = ['Edg', 'OPR', 'SamsungBrowser', 'Firefox', 'FxiOS', 'CriOS', 'Chrome', 'Safari'];

/** Describes the device or, on the web, the browser. */
export async function getNativeDeviceInfo(): Promise<DeviceInfo> {
  const { userAgent } = navigator;
  return {
    deviceId: await keptId(),
    deviceModel: browsers.find((name) => userAgent.includes(`${name}/`)) ?? 'Browser',
    osType: 'web',
    osVersion: /\(([^);]*)/.exec(userAgent)?.[1] ?? '',
    appVersion: '',
  };
}

/** Browsers have no device id, so a random one is stored in its place. */
async function keptId() {
  const kept = await keyValueStore.getItem('device_id').catch(() => null);
  if (kept) return kept;
  const id = bytesToHex(randomBytes(16));
  await keyValueStore.setItem('device_id', id).catch(() => {});
  return id;
}
