// Installs the packages in package-lock.json, unless that has been done.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const lock = readFileSync('package-lock.json', 'utf8');
const installed = 'node_modules/.installed-lock';

if (!existsSync(installed) || readFileSync(installed, 'utf8') !== lock) {
  // With NODE_ENV=production, npm would leave out the build tools.
  execSync('npm ci --include=dev --no-audit --no-fund --loglevel=error', { stdio: 'inherit' });
  writeFileSync(installed, lock);
}
