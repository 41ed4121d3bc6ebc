// Hot reload: Expo serves the app, and the local service runs on a port of its own.
import { spawn } from 'node:child_process';
import { useLocalSettings } from './settings.mjs';

const port = '4000';

useLocalSettings();
// With `CI` set, Expo wouldn't watch for changes.
delete process.env.CI;
process.env.EXPO_PUBLIC_SERVICE_URL ||= `http://localhost:${port}`;

const app = ['--app', 'http://localhost:8081'];
const children = [
  ['node_modules/tsx/dist/cli.mjs', 'service/index.ts', '--port', port, ...app],
  ['node_modules/expo/bin/cli', 'start', '--web', ...process.argv.slice(2)],
].map((command) => spawn(process.execPath, command, { stdio: 'inherit' }));

/** Stops both processes, as neither is of use without the other. */
function stop(code) {
  process.exitCode ??= code ?? 0;
  children.forEach((child) => child.kill());
}
children.forEach((child) => child.on('exit', stop));
process.on('SIGTERM', () => stop(0));
