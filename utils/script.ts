import { sessionOrigins } from '../config/origins';

const textForm = (value: unknown) =>
  typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value);

/**
 * A value as a text literal of a page's script; a record becomes its JSON text. Every value in a script goes through
 * here, so that none can end its literal, the script or its line.
 */
export const lit = (value: unknown) =>
  JSON.stringify(textForm(value)).replace(
    /[<\u2028\u2029]/g,
    (mark) => `\\u${mark.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/** A hostile page can redefine what a check calls, but not `===`. */
const isOn = (origins: readonly string[]) =>
  `(${origins.map((origin) => `location.origin === ${lit(origin)}`).join(' || ') || false})`;

/** A script that does nothing on other sites. */
const onlyOn = (origins: readonly string[], lines: string[]) =>
  ['(() => {', `if (!${isOn(origins)}) return;`, ...lines, '})();'].join('\n');

/** Where a page of ours keeps whose storage it has. */
export const OWNER_KEY = 'appPartner';

/** Tells sessions apart. Every page may see it: it is far too short to find the token by. */
function markOf(token = '') {
  let mark = 0;
  for (let at = 0; at < token.length; at++) mark = (Math.imul(mark, 31) + token.charCodeAt(at)) | 0;
  return mark;
}

/**
 * Empties the storage of a page of ours when another partner, or one who has signed out, has left it there, and starts
 * the page again without it.
 */
export const ownerScript = (token: string | undefined, origins = sessionOrigins) =>
  onlyOn(origins, [
    `const [key, owner] = [${lit(OWNER_KEY)}, ${lit(markOf(token))}];`,
    // A new window has no mark yet in its session storage, and nothing of others.
    'const isOwn = localStorage.getItem(key) === owner && (sessionStorage.getItem(key) || owner) === owner;',
    'const wasEmpty = !localStorage.length && !sessionStorage.length;',
    'for (const storage of [localStorage, sessionStorage]) {',
    'if (!isOwn) storage.clear();',
    'storage.setItem(key, owner);',
    '}',
    'if (!isOwn && !wasEmpty) location.reload();',
  ]);

/**
 * Keeps camera and microphone to our own sites: Android's web view grants them to any page once the app itself may use
 * them.
 */
export const cameraScript = [
  `if (!${isOn(sessionOrigins)}) {`,
  "const refusal = () => new DOMException('Permission denied', 'NotAllowedError');",
  'if (window.MediaDevices) MediaDevices.prototype.getUserMedia = () => Promise.reject(refusal());',
  "for (const old of ['getUserMedia', 'webkitGetUserMedia'])",
  'if (window.Navigator?.prototype[old])',
  'Navigator.prototype[old] = (_wish, _done, failed) => failed(refusal());',
  '}',
].join('\n');

type SessionScript = {
  storage?: 'localStorage' | 'sessionStorage';
  /** What the page is to find in its storage. The first entry holds the token: when it is there already, nothing is done. */
  entries: Record<string, unknown>;
  /** Starts the page again with the session in place. */
  reload?: boolean;
};

/** Hands the partner's session to a page of ours. On any other site the script does nothing. */
export function sessionScript({ storage = 'localStorage', entries, reload }: SessionScript): string {
  const [[guard, token]] = Object.entries(entries);
  return onlyOn(sessionOrigins, [
    `if (${storage}.getItem(${lit(guard)}) === ${lit(token)}) return;`,
    ...Object.entries(entries).map(([key, value]) => `${storage}.setItem(${lit(key)}, ${lit(value)});`),
    reload ? 'location.reload();' : '',
  ]);
}
