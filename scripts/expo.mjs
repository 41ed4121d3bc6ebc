import { spawnSync } from 'node:child_process';
import { useLocalSettings } from './settings.mjs';

// This machine's settings are only for the local service: a build for a real one stops if any is
// missing. They load on import, before anything checks whether the last build is out of date.
const { EXPO_PUBLIC_SERVICE_URL = '', EXPO_PUBLIC_HOME_PAGE = '' } = process.env;
const isForRealService = [EXPO_PUBLIC_SERVICE_URL, EXPO_PUBLIC_HOME_PAGE].some((address) =>
  /^https:/i.test(address),
);
if (isForRealService) process.env.EXPO_NO_DOTENV = '1';
else useLocalSettings();

/** Runs the Expo CLI, and exits if it fails. With `isQuiet`, prints its output only then. */
export function runExpo(args, { isQuiet = false } = {}) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', ...args],
    {
      stdio: isQuiet ? 'pipe' : 'inherit',
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    },
  );
  if (status === 0) return;
  if (isQuiet) console.error(`${stdout}${stderr}`);
  process.exit(1);
}
