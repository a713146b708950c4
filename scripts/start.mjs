// npm start: the sample backend and the app's development server, side by side.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';

import { installMissing } from './install.mjs';

const isTaken = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(true));
    server.listen(port, () => server.close(() => resolve(false)));
  });
for (const port of [8081, 4000, 4001, 4002])
  if (await isTaken(port)) {
    console.error(`Port ${port} is taken, perhaps by an earlier "npm start".`);
    process.exit(1);
  }

installMissing();

const WEB = 'http://localhost:8081';
const children = [];
const run = (args, options) => {
  const child = spawn(process.execPath, args, { stdio: ['inherit', 'inherit', 'inherit'], ...options });
  child.on('exit', (code) => stop(code ?? 1));
  children.push(child);
};
function stop(code = 0) {
  for (const child of children) child.kill();
  process.exit(code);
}
process.on('SIGINT', () => stop());
process.on('SIGTERM', () => stop());

run(['--import', 'tsx', 'sample-backend/start.ts']);
run(['node_modules/expo/bin/cli', 'start', '--port', '8081', ...process.argv.slice(2)], {
  env: { ...process.env, BROWSER: 'none' },
});

/** Asks for the page and its script once, so that the first visitor doesn't wait for the bundler. */
async function warmUp() {
  for (;;) {
    try {
      const page = await (await fetch(WEB)).text();
      const script = /<script src="([^"]+)"/.exec(page)?.[1];
      if (script) await (await fetch(new URL(script.replaceAll('&amp;', '&'), WEB))).arrayBuffer();
      return;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 500));
    }
  }
}
await warmUp();
console.log(`\nThe app is ready: open ${WEB} in a browser. The sample partners' sign-ins stand above.\n`);
