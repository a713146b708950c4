import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** What a browser fetches before an exported app starts: its JavaScript in bytes, as it is and gzipped. */
export function firstDownload(folder) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) =>
    readFileSync(join(folder, path)),
  );
  const sum = (sizes) => sizes.reduce((all, size) => all + size, 0);
  return {
    plain: sum(scripts.map((script) => script.length)),
    gzipped: sum(scripts.map((script) => gzipSync(script).length)),
    files: readdirSync(join(folder, '_expo/static/js/web')).length,
  };
}
