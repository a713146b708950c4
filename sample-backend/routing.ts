import settings from 'app-settings';

import { apiTable, type ApiEndpoint, type HostKey } from '../config/apiTable';

type Params = Record<string, string>;
type Route = {
  host: HostKey;
  api: string;
  method: string;
  pathname: RegExp;
  pathKeys: string[];
  /** Query values that belong to this call ("vehicle_type=1"). */
  fixed: [string, string][];
  /** Query keys whose value is a parameter, with the parameter's name. */
  free: [string, string][];
};
export type Match = {
  host: HostKey;
  api: string;
  /** Calls that look the same on the wire. */ twins: string[];
};

const escape = (text: string) => text.replace(/[.*+?^$()|[\]\\]/g, '\\$&');

function toRoute(host: HostKey, api: string, base: string, { method, path }: ApiEndpoint): Route {
  const [pathname, query = ''] = (base + path).split('?');
  const pathKeys: string[] = [];
  const pattern = escape(pathname).replace(/\{(\w+)\}/g, (_, key: string) => {
    pathKeys.push(key);
    return '([^/]*)';
  });
  const fixed: [string, string][] = [];
  const free: [string, string][] = [];
  for (const [key, value] of new URLSearchParams(query)) {
    const name = /^\{(\w+)\}/.exec(value)?.[1];
    if (name) free.push([key, name]);
    // Behind a fixed value a caller may add a ready piece of a query.
    else fixed.push([key, value.replace(/\{\w+\}$/, '')]);
  }
  return { host, api, method, pathname: new RegExp(`^${pattern}$`), pathKeys, fixed, free };
}

/** What the app sends without its table. */
const untabled = {
  life: { createVideo: { method: 'POST', path: 'life_v2/video_upload/create_video/' } },
} satisfies { [Host in HostKey]?: Record<string, ApiEndpoint> };
export type UntabledName<Host> = Host extends keyof typeof untabled ? keyof (typeof untabled)[Host] : never;

const routes = Object.entries(apiTable).flatMap(([key, { basePath, api }]) => {
  const host = key as HostKey;
  const base = new URL(settings.hosts[host].server).pathname + basePath;
  const all: Record<string, ApiEndpoint> = { ...api, ...untabled[host as keyof typeof untabled] };
  return Object.entries(all).map(([name, endpoint]) => toRoute(host, name, base, endpoint));
});

/** How well a request fits: the most fixed values, then the fewest keys that only one side knows. */
function fit(route: Route, url: URL) {
  if (!route.fixed.every(([key, value]) => url.searchParams.getAll(key).includes(value))) return -Infinity;
  const known = new Set([...route.fixed, ...route.free].map(([key]) => key));
  const given = new Set(url.searchParams.keys());
  const strangers = [...known].filter((key) => !given.has(key)).length;
  const unknown = [...given].filter((key) => !known.has(key)).length;
  return route.fixed.length * 10 - route.pathKeys.length * 100 - strangers - unknown;
}

/** The api name that a request stands for, and its parameters by the names of the app's table. */
export function findCall(method: string, address: string): (Match & { params: Params }) | undefined {
  const url = new URL(address);
  const found = routes
    .filter((route) => route.method === method && route.pathname.test(url.pathname))
    .map((route) => ({ route, score: fit(route, url) }))
    .filter(({ score }) => score > -Infinity)
    .sort((a, b) => b.score - a.score);
  if (!found.length) return undefined;
  const { route, score } = found[0];
  const values = route.pathname.exec(url.pathname)!.slice(1).map(decodeURIComponent);
  return {
    host: route.host,
    api: route.api,
    twins: found.filter((other) => other.score === score).map((other) => other.route.api),
    params: {
      ...Object.fromEntries(url.searchParams),
      ...Object.fromEntries(route.free.map(([key, name]) => [name, url.searchParams.get(key) ?? ''])),
      ...Object.fromEntries(route.pathKeys.map((key, i) => [key, values[i]])),
    },
  };
}
