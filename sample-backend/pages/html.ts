import { pageBridge } from '../../platform/pageBridge';

/** A whole page; `body` is markup of ours, never anything that came with a request. */
export const page = (title: string, body: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
body { font: 16px/1.5 sans-serif; margin: 16px; color: #22304a }
button, a.button { display: block; box-sizing: border-box; width: 100%; margin: 8px 0; padding: 12px;
  border: 1px solid #1458a8; border-radius: 8px; background: #fff; color: #1458a8; font: inherit;
  text-align: center; text-decoration: none }
td { padding: 4px 12px 4px 0; word-break: break-all; vertical-align: top }
</style>
<script>${pageBridge}</script></head>
<body><h1>${title}</h1>${body}</body></html>`;
