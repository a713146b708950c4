// npm test: everything that has to hold before a change lands.
import { execFileSync, spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { installMissing } from './install.mjs';

installMissing();
const chromium = execFileSync('sh', ['scripts/browser.sh'], { stdio: ['ignore', 'pipe', 'inherit'] })
  .toString()
  .trim();

const steps = [
  ['Types', ['tsc', '--noEmit', '-p', '.']],
  ['Lint', ['eslint', '.']],
  ['Unit and store tests', ['jest']],
  ['Web build', ['expo', 'export', '-p', 'web', '--output-dir', 'dist']],
  ['Browser journeys', ['playwright', 'test']],
];
for (const [title, args] of steps) {
  console.log(`\n— ${title}`);
  const { status } = spawnSync('npx', args, {
    stdio: 'inherit',
    env: {
      ...process.env,
      CHROMIUM: chromium,
      NODE_ENV: title === 'Web build' ? 'production' : process.env.NODE_ENV,
      EXPO_PUBLIC_OPENS_SCREENS: '1',
    },
  });
  if (status !== 0) {
    console.error(`\n${title}: failed`);
    process.exit(status ?? 1);
  }
}

const page = readFileSync('dist/index.html', 'utf8');
const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => join('dist', path));
const sum = (sizes) => Math.round(sizes.reduce((all, size) => all + size, 0) / 1000);
const files = readdirSync('dist/_expo/static/js/web').length;
console.log(
  `\nFirst download: ${sum(scripts.map((file) => statSync(file).size))} KB of JavaScript, ` +
    `${sum(scripts.map((file) => gzipSync(readFileSync(file)).length))} KB gzipped (${files} files in all)`,
);
