import { spawnSync } from 'node:child_process';
import { useLocalSettings } from './settings.mjs';

/** Runs the bundler to its end, and ends with it when it fails. A quiet one speaks only then. */
export function runExpo(args, { isQuiet = false } = {}) {
  useLocalSettings();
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
