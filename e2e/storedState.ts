import type { Page } from '@playwright/test';

/** Puts values into the app's encrypted storage, as an earlier run of the app would have left them. */
export async function store(page: Page, values: Record<string, unknown>) {
  // Any address of the app's origin that doesn't start the app.
  await page.goto('http://localhost:8081/metadata.json');
  // esbuild marks functions with a helper that a page doesn't have.
  await page.evaluate('globalThis.__name ??= (made) => made');
  await page.evaluate(async (entries) => {
    const open = (name: string, table: string) =>
      new Promise<IDBDatabase>((resolve, reject) => {
        const request = indexedDB.open(name);
        request.onupgradeneeded = () => request.result.createObjectStore(table);
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const put = (db: IDBDatabase, table: string, key: string, value: unknown) =>
      new Promise<void>((resolve, reject) => {
        const change = db.transaction(table, 'readwrite');
        change.objectStore(table).put(value, key);
        change.oncomplete = () => resolve();
        change.onerror = () => reject(change.error);
      });
    const secret = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    const secrets = await open('secrets', 'secrets');
    await put(secrets, 'secrets', 'storageKey', secret);
    const kept = await open('keyval-store', 'keyval');
    for (const [key, value] of Object.entries(entries)) {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const text = new TextEncoder().encode(JSON.stringify(value));
      const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, secret, text);
      await put(kept, 'keyval', key, { iv, data });
    }
    secrets.close();
    kept.close();
  }, values);
}

/** What the app has stored, decrypted as the app itself would; a damaged value is null. */
export const readStorage = (page: Page): Promise<Record<string, unknown>> =>
  page.evaluate(async () => {
    const open = (name: string) =>
      new Promise<IDBDatabase>((resolve) => {
        const request = indexedDB.open(name);
        request.onsuccess = () => resolve(request.result);
      });
    const done = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve) => (request.onsuccess = () => resolve(request.result)));
    const secrets = await open('secrets');
    const secret = await done(secrets.transaction('secrets').objectStore('secrets').get('storageKey'));
    secrets.close();
    const db = await open('keyval-store');
    const table = db.transaction('keyval').objectStore('keyval');
    const [keys, sealed] = await Promise.all([done(table.getAllKeys()), done(table.getAll())]);
    db.close();
    const values = await Promise.all(
      sealed.map(({ iv, data }) =>
        crypto.subtle.decrypt({ name: 'AES-GCM', iv }, secret, data).then(
          (text) => JSON.parse(new TextDecoder().decode(text)),
          () => null,
        ),
      ),
    );
    return Object.fromEntries(keys.map((key, at) => [String(key), values[at]]));
  });

/** Everything that the browser keeps for the app, as text: what is stored in the clear can be found in it. */
export const dumpStorage = (page: Page) =>
  page.evaluate(async () => {
    const done = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const asText = (_: string, value: unknown) =>
      value instanceof ArrayBuffer ? new TextDecoder('latin1').decode(value) : value;
    const kept: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie, location.href];
    for (const { name } of await indexedDB.databases()) {
      const db = await done(indexedDB.open(name ?? ''));
      for (const table of db.objectStoreNames) {
        const entries = db.transaction(table).objectStore(table);
        kept.push(await done(entries.getAllKeys()), await done(entries.getAll()));
      }
      db.close();
    }
    return JSON.stringify(kept, asText);
  });
