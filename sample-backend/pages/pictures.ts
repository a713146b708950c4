/**
 * Draws the app's pictures as SVG text, so no image files are needed. Two templates, a wide banner
 * with a gradient and a logo with a name below it, fill most of a table keyed by file name, from
 * which the pages' server answers requests for .svg files. Colours and texts are put into the
 * markup unescaped, so they must be valid inside XML. The banner gives up its aspect ratio and
 * stretches to whatever box it is shown in.
 */
const banner = (from: string, to: string, text: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="280" viewBox="0 0 720 280" preserveAspectRatio="none">
<defs><linearGradient id="g"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
<rect width="720" height="280" fill="url(#g)"/><circle cx="600" cy="90" r="150" fill="#fff" opacity=".12"/>
<text x="40" y="155" font-family="sans-serif" font-size="40" font-weight="700" fill="#fff">${text}</text></svg>`;

/**
 * The one colour serves the faint disc, the diamond and the name.
 */
const logo = (color: string, name: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="260" height="140" viewBox="0 0 260 140">
<circle cx="130" cy="46" r="30" fill="${color}" opacity=".2"/><path d="M130 22l22 24-22 24-22-24z" fill="${color}"/>
<text x="130" y="112" text-anchor="middle" font-family="sans-serif" font-size="24" font-weight="700" fill="${color}">${name}</text></svg>`;

/** By file name. */
export const PICTURES: Record<string, string> = {
  'banner.svg': banner('#1458a8', '#35a7d9', 'Insure the whole family'),
  'contest.svg': banner('#ff7a05', '#ffb347', 'Monsoon contest'),
  'offer.svg': banner('#0b7a4b', '#5cc28e', 'Renew early, earn more'),
  'jeevan-setu.svg': logo('#b3541e', 'Jeevan Setu Life'),
  'ashray.svg': logo('#1458a8', 'Ashray Life'),
  'nayi-disha.svg': logo('#0b7a4b', 'Nayi Disha Life'),
  'sanchay.svg': logo('#7a3fb0', 'Sanchay Life'),
  'portrait.svg': `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200">
<rect width="200" height="200" fill="#cfe3f7"/><circle cx="100" cy="80" r="38" fill="#1458a8"/>
<path d="M30 200a70 70 0 0 1 140 0z" fill="#1458a8"/></svg>`,
  'icon.svg': `<svg xmlns="http://www.w3.org/2000/svg" width="80" height="80">
<circle cx="40" cy="40" r="40" fill="#ff7a05"/><path d="M40 16l20 8v14c0 14-9 22-20 26-11-4-20-12-20-26V24z" fill="#fff"/></svg>`,
};
