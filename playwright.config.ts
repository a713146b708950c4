import { execFileSync } from 'node:child_process';

import { defineConfig } from '@playwright/test';

// The workers take it over.
process.env.CHROMIUM ??= execFileSync('sh', ['scripts/browser.sh'], { stdio: ['ignore', 'pipe', 'inherit'] })
  .toString()
  .trim();

/** Browser journeys through the exported app. `npm test` builds it first. */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.journey.ts',
  fullyParallel: true,
  workers: 4,
  retries: process.env.CI ? 1 : 0,
  // Twice what the longest needs on a busy machine. A stuck one and its second try end within two minutes.
  timeout: 60_000,
  expect: { timeout: 20_000 },
  reporter: 'list',
  outputDir: 'test-results',
  use: { viewport: { width: 360, height: 740 }, screenshot: 'only-on-failure', trace: 'on-first-retry' },
});
