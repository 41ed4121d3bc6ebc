// Hot reload: the local service on one address, the bundler on another.
import { spawn } from 'node:child_process';
import { useLocalSettings } from './settings.mjs';

const port = '4000';

useLocalSettings();
process.env.EXPO_PUBLIC_SERVICE_URL ||= `http://localhost:${port}`;

const run = (command, args) => {
  const child = spawn(process.execPath, [command, ...args], { stdio: 'inherit' });
  child.on('exit', (code) => process.exit(code ?? 0));
};
run('node_modules/tsx/dist/cli.mjs', ['service/index.ts', '--port', port]);
run('node_modules/expo/bin/cli', ['start', '--web', ...process.argv.slice(2)]);
