import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { createAdaptorServer } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import { createBackend } from './app';

/** Where the settings say that the app and its three servers are. */
const KNOWN_PORTS = { web: 8081, api: 4000, journeys: 4001, gateway: 4002 };
type Name = keyof typeof KNOWN_PORTS;
type Options = {
  /** 0 takes any free port. */
  ports?: Partial<Record<Name, number>>;
  /** A folder with the exported app, served too if given. */
  web?: string;
  print?: (line: string) => void;
};

function makeWeb(folder: string) {
  const app = new Hono();
  app.use(serveStatic({ root: folder }));
  // The app has one page; every address of it shows that.
  app.get('*', serveStatic({ path: join(folder, 'index.html') }));
  return app;
}

const listen = (app: Hono, port: number) =>
  new Promise<Server>((resolve, reject) => {
    const server = createAdaptorServer({ fetch: app.fetch }) as Server;
    server.once('error', reject);
    server.listen(port, () => resolve(server));
  });

/** The backend as real servers. `stop` ends them at once, calls on their way included. */
export async function startBackend({ ports = {}, web, print }: Options = {}) {
  if (web && !existsSync(web)) throw new Error(`There is no folder ${web}`);
  const backend = createBackend(print);
  const { api, journeys, gateway } = backend;
  const apps: Partial<Record<Name, Hono>> = { api, journeys, gateway, ...(web && { web: makeWeb(web) }) };
  const servers: Server[] = [];
  const taken: Partial<Record<Name, number>> = {};
  const stop = async () => {
    await Promise.all(
      servers.map((server) => {
        const closed = new Promise((resolve) => server.close(resolve));
        server.closeAllConnections();
        return closed;
      }),
    );
  };
  try {
    for (const [name, app] of Object.entries(apps) as [Name, Hono][]) {
      const server = await listen(app, ports[name] ?? KNOWN_PORTS[name]);
      servers.push(server);
      taken[name] = (server.address() as AddressInfo).port;
    }
  } catch (error) {
    await stop();
    throw error;
  }
  return {
    ...backend,
    ports: taken,
    /** For Chromium's --host-resolver-rules: the app goes on using the addresses of its settings. */
    resolverRules: (Object.keys(taken) as Name[])
      .map((name) => `MAP localhost:${KNOWN_PORTS[name]} 127.0.0.1:${taken[name]}`)
      .join(','),
    stop,
  };
}

async function main() {
  const { db, ports } = await startBackend({ print: console.log, web: process.argv[2] });
  console.log('\nSample backend');
  for (const [name, port] of Object.entries(ports))
    console.log(`  ${name.padEnd(9)} http://localhost:${port}`);
  console.log(`\nSign in with the password ${db.secrets.password}`);
  console.log(`or a mobile number and the one-time code ${db.secrets.code}:`);
  for (const { user, about } of db.partners)
    console.log(`  ${(user.email ?? '').padEnd(27)} ${user.mobile}  ${about}`);
  console.log('  Any other number can sign up.\n');
}

if (require.main === module) void main();
