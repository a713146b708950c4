import { execFileSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

/** Installs the packages on a fresh clone and after the lock file has changed. */
export function installMissing() {
  const installed = 'node_modules/.package-lock.json';
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  console.log('Installing packages…');
  execFileSync('npm', [existsSync(installed) ? 'install' : 'ci', '--no-audit', '--no-fund'], {
    stdio: 'inherit',
  });
}
