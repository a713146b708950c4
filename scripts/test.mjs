// npm test: everything that has to hold before a change lands.
import { spawnSync } from 'node:child_process';

import { firstDownload } from './firstDownload.mjs';
import { installMissing } from './install.mjs';

installMissing();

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
      NODE_ENV: title === 'Web build' ? 'production' : process.env.NODE_ENV,
    },
  });
  if (status !== 0) {
    console.error(`\n${title}: failed`);
    process.exit(status ?? 1);
  }
}

const { plain, gzipped, files } = firstDownload('dist');
const toKB = (size) => Math.round(size / 1000);
console.log(
  `\nFirst download: ${toKB(plain)} KB of JavaScript, ${toKB(gzipped)} KB gzipped (${files} files in all)`,
);
