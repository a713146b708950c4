/*
 * Imitates two outside services for the training screens: a store that lists its brochures in XML
 * and hands them out as PDFs, and a video service that returns playlists as JSON. Paths, playlist
 * ids and the video key come from the settings, so the app and these routes agree on them.
 */
import settings from 'app-settings';
import { Hono } from 'hono';

import { FILES } from '../data/files';
import { makePdf } from './pdf';

const { training } = settings;

/**
 * The keys include a bare folder and names with '&', '#', '%' and '?', which have to be escaped in
 * XML and encoded in a URL.
 */
const BROCHURES = [
  'Motor/Car/Car cover in short.pdf',
  'Motor/Two Wheeler/Two wheeler.pdf',
  'Health/',
  'Health/Family/Care & Cure #1.pdf',
  'Health/Family/100% cover + more?.pdf',
  'Life/Term/007.pdf',
  'Internal/Plans/Price list.pdf',
];
/**
 * Only the ampersand is replaced, which is enough as long as no key contains '<'.
 */
const escape = (text: string) => text.replaceAll('&', '&amp;');

/**
 * The title's length is part of the id: 'Private video' with the video id 'private' gives
 * 'private-13'.
 */
const video = (title: string, videoId: string, thumbnails: object) => ({
  id: `${videoId}-${title.length}`,
  snippet: { title, thumbnails, resourceId: { videoId } },
});
const thumbnails = { default: { url: FILES.banner } };
const PLAYLISTS = {
  [training.playlists.en]: [
    video('How to issue a two wheeler policy in two minutes, from the quote to the payment', 'aqz-KE-bpKQ', {
      default: { url: FILES.offer },
    }),
    video('Private video', 'private', {}),
    video('How to renew', 'R6MlUcmOul8', thumbnails),
    ...Array.from({ length: 8 }, (_, i) => video(`Lesson ${i + 1}`, 'WhWc3b3KhnY', thumbnails)),
  ],
  [training.playlists.hi]: [video('पॉलिसी कैसे जारी करें', 'R6MlUcmOul8', thumbnails)],
};

/** The public store of brochures and the video service: neither belongs to the platform's backend. */
export function makeTraining() {
  const app = new Hono();
  const brochures = new URL(training.brochures).pathname;
  app.get(brochures, (context) =>
    context.body(
      `<?xml version="1.0" encoding="UTF-8"?><ListBucketResult><Name>brochures</Name>${BROCHURES.map(
        (key) => `<Contents><Key>${escape(key)}</Key><Size>1000</Size></Contents>`,
      ).join('')}</ListBucketResult>`,
      200,
      { 'Content-Type': 'application/xml' },
    ),
  );
  app.get(`${brochures}*`, (context) => {
    // The path is cut first and decoded after, so '%231.pdf' turns back into '#1.pdf' and matches
    // its key.
    const key = decodeURIComponent(new URL(context.req.url).pathname.slice(brochures.length));
    if (!BROCHURES.includes(key)) return context.notFound();
    const type = { 'Content-Type': 'application/pdf' };
    return new Response(new Uint8Array(makePdf(key.split('/').at(-1)!)), { headers: type });
  });
  app.get(`${new URL(training.videoService).pathname}/youtube/v3/playlistItems`, (context) => {
    const { key, playlistId, maxResults } = context.req.query();
    const found = PLAYLISTS[playlistId];
    if (key !== training.videoKey || !found) return context.json({ error: { code: 400 } }, 400);
    // A missing or unreadable maxResults gives five items, fewer than the eleven of the English
    // playlist.
    return context.json({ items: found.slice(0, Number(maxResults) || 5) });
  });
  return app;
}
