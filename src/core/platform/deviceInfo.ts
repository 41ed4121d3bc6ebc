import { getAndroidId, getIosIdForVendorAsync, nativeBuildVersion } from 'expo-application';
import { modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

/** What the service wants to know about the device. */
export interface DeviceInfo {
  deviceId: string;
  deviceModel: string;
  osType: string;
  osVersion: string;
  /** The build number, not the version. */
  appVersion: string;
}

/** Describes the device or, on the web, the browser. */
export async function getNativeDeviceInfo(): Promise<DeviceInfo> {
  const deviceId =
    Platform.OS === 'ios' ? await getIosIdForVendorAsync().catch(() => null) : getAndroidId();
  return {
    deviceId: deviceId ?? '',
    deviceModel: modelName ?? '',
    osType: Platform.OS,
    osVersion: osVersion ?? '',
    appVersion: nativeBuildVersion ?? '',
  };
}
