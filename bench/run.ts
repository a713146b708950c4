// npm run bench [-- --no-build] [--runs 5]
// Measures the production build beside an empty Expo app, in one run, since machines and their load differ.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { chromium } from 'playwright-core';

import { appRoutes } from '../config/routes';
import { APP } from '../e2e/journey';
import { startBackend } from '../sample-backend/start';
import { firstDownload } from '../scripts/firstDownload.mjs';
import { androidSize, build, FOLDER } from './builds';
import { coldLoad, longList, reload, storedChange } from './measures';
import { emptyScreens, openScreens, slowest } from './screens';

const { values } = parseArgs({
  options: { 'no-build': { type: 'boolean' }, runs: { type: 'string', default: '5' } },
});

/** Opening every screen takes long; so many runs do it. */
const WALKS = 3;

/** `value` is a time in ms, a size in KB, a count, or how many times as much as the thing beside it. */
type Figure = {
  figure: string;
  value: number;
  unit: 'KB' | 'ms' | '' | 'times';
  budget?: number;
  about?: string;
};

async function measureTimes() {
  const serve = (name: string) =>
    startBackend({ ports: { web: 0, api: 0, journeys: 0, gateway: 0 }, web: join(FOLDER, name) });
  const sites = { app: await serve('app'), empty: await serve('empty'), change: await serve('storedChange') };
  const address = (site: keyof typeof sites) => `http://127.0.0.1:${sites[site].ports.web}`;
  const browser = await chromium.launch({
    executablePath: execFileSync('sh', ['scripts/browser.sh']).toString().trim(),
    args: [`--host-resolver-rules=${sites.app.resolverRules}`],
  });
  const routes = Object.keys(appRoutes).filter((route) => route !== 'Home');
  const runs = [];
  const walks = [];
  for (let run = 1; run <= Number(values.runs); run++) {
    console.log(`Measuring: ${run} of ${values.runs}`);
    runs.push({
      emptyCold: await coldLoad(browser, address('empty'), 'An empty app'),
      signIn: await coldLoad(browser, APP, 'Log In'),
      home: await reload(browser, sites.app, 'Payout Grid'),
      ...(await longList(browser, sites.app)),
      ...(await storedChange(browser, address('change'))),
    });
    if (run <= WALKS) walks.push(await openScreens(browser, sites.app, routes));
  }
  await browser.close();
  await Promise.all(Object.values(sites).map((site) => site.stop()));
  return { runs, walks };
}

async function measure(): Promise<Figure[]> {
  const { runs, walks } = await measureTimes();
  console.log(`Screens that showed nothing without parameters: ${emptyScreens(walks).join(', ')}`);
  type Timing = keyof (typeof runs)[number];
  // Whatever else a machine does only adds to a time.
  const best = (name: Timing) => Math.min(...runs.map((run) => run[name]));
  const beside = (name: Timing, other: Timing) => ({
    value: best(name) / best(other),
    unit: 'times' as const,
    about: `${best(name).toFixed(1)} beside ${best(other).toFixed(1)} ms`,
  });
  const download = (name: string) => firstDownload(join(FOLDER, name)).gzipped / 1000;
  return [
    {
      figure: 'First download, JavaScript, gzip',
      value: download('app'),
      unit: 'KB',
      budget: 390,
      about: `empty app: ${download('empty').toFixed()} KB`,
    },
    {
      figure: 'Cold load until the sign-in shows, beside an empty app',
      ...beside('signIn', 'emptyCold'),
      budget: 2.8,
    },
    {
      figure: 'Reload until home shows its tiles, beside the same',
      ...beside('home', 'emptyCold'),
      budget: 1.8,
    },
    { figure: '1,000 rows of the policy list', value: best('rows'), unit: 'ms', budget: 300 },
    {
      figure: 'Frames over 50 ms while scrolling them, of 180',
      value: best('slowFrames'),
      unit: '',
      budget: 5,
    },
    { figure: 'A stored change, with 5 MB beside it', ...beside('full', 'empty'), budget: 2 },
    { figure: 'The slowest screen until its first content', ...slowest(walks, 'content'), budget: 320 },
    { figure: 'The longest task while a screen opens', ...slowest(walks, 'task'), budget: 200 },
    { figure: 'Android bundle (Hermes)', value: androidSize() / 1000, unit: 'KB' },
  ];
}

const show = (value: number | undefined, unit: string) =>
  value === undefined ? '' : `${value.toFixed(unit === 'times' ? 1 : 0)} ${unit}`.trim();

/** As Markdown, for a note on the change that was measured. */
function printTable([head, ...rows]: string[][]) {
  const widths = head.map((_, column) => Math.max(...[head, ...rows].map((row) => row[column].length)));
  const line = (row: string[]) => `| ${row.map((cell, column) => cell.padEnd(widths[column])).join(' | ')} |`;
  console.log([line(head), line(widths.map((width) => '-'.repeat(width))), ...rows.map(line)].join('\n'));
}

async function main() {
  if (!values['no-build']) build();
  const file = join(FOLDER, 'figures.json');
  const last: Figure[] = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : [];
  const figures = await measure();
  writeFileSync(file, JSON.stringify(figures, null, 2));
  const rows = figures.map(({ figure, value, unit, budget, about = '' }) => [
    figure,
    show(value, unit),
    show(budget, unit),
    budget === undefined ? '' : value <= budget ? 'kept' : 'OVER',
    show(last.find((one) => one.figure === figure)?.value, unit),
    about,
  ]);
  printTable([['figure', 'measured', 'budget', '', 'last run', 'in detail'], ...rows]);
}
void main();
