import { bytesToHex } from '#/core/cipherLibraries';
import type { DeviceInfo } from './deviceInfo';
import { keyValueStore } from './keyValueStore';
import { randomBytes } from './randomBytes';

/** Browsers name others beside themselves, so the first match counts. */
const browsers = ['Edg', 'OPR', 'SamsungBrowser', 'Firefox', 'FxiOS', 'CriOS', 'Chrome', 'Safari'];

/** Describes the device; in the browser, the browser. */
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

/** A browser has no id of its own; a random one is kept in its place. */
async function keptId() {
  const kept = await keyValueStore.getItem('device_id').catch(() => null);
  if (kept) return kept;
  const id = bytesToHex(randomBytes(16));
  await keyValueStore.setItem('device_id', id).catch(() => {});
  return id;
}
