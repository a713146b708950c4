// npm run look -- ROUTE [PARAMS as JSON] [--as PARTNER] [--width 360] [--height 740] [--long] [--no-build]
// Opens a screen as a signed-in sample partner and leaves a picture in screenshots/.
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';

import { chromium } from 'playwright-core';

import { openScreen, openSignedIn } from '../e2e/journey';
import { startBackend } from '../sample-backend/start';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string', default: 'certified' },
    width: { type: 'string', default: '360' },
    height: { type: 'string', default: '740' },
    long: { type: 'boolean' },
    'no-build': { type: 'boolean' },
  },
});
const [route = 'Home', params = '{}'] = positionals;

async function main() {
  if (!values['no-build'] || !existsSync('dist-look'))
    // No development build: in it, parts of the app whose files have one name overwrite each other.
    execFileSync('npx', ['expo', 'export', '-p', 'web', '--no-minify', '--output-dir', 'dist-look'], {
      stdio: 'ignore',
      env: { ...process.env, NODE_ENV: 'production' },
    });
  const backend = await startBackend({
    ports: { web: 0, api: 0, journeys: 0, gateway: 0 },
    web: 'dist-look',
  });
  const executablePath = execFileSync('sh', ['scripts/browser.sh']).toString().trim();
  const browser = await chromium.launch({
    executablePath,
    args: [`--host-resolver-rules=${backend.resolverRules}`],
  });
  const height = Number(values.height) * (values.long ? 4 : 1);
  const page = await browser.newPage({ viewport: { width: Number(values.width), height } });
  page.on('pageerror', (error) => console.log('Page error:', error.message));
  page.on('console', (line) => line.type() === 'error' && console.log(line.text()));
  await openSignedIn(page, backend, values.as);
  await openScreen(page, route, JSON.parse(params));
  await page.waitForTimeout(2000);
  mkdirSync('screenshots', { recursive: true });
  const picture = `screenshots/${route}.png`;
  await page.screenshot({ path: picture });
  console.log(picture);
  await browser.close();
  await backend.stop();
}
void main();
