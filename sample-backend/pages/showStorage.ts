import { OWNER_KEY } from '../../utils/script';

/** Fills the page's table with what is found in its storage; tokens are told of, not shown. */
export const SHOW_STORAGE = `
const show = () => {
  const rows = [localStorage, sessionStorage].flatMap((storage) => Object.entries(storage))
    .filter(([key]) => key !== '${OWNER_KEY}');
  document.getElementById('state').textContent = rows.length ? 'Session found' : 'No session';
  document.getElementById('found').replaceChildren(...rows.map(([key, value]) => {
    const row = document.createElement('tr');
    const shown = /token|SSO_user_motor/.test(key) ? '(held)' : value.replace(/"token":"[^"]*"/, '"token":"(held)"');
    row.append(...[key, shown].map((text) => Object.assign(document.createElement('td'), { textContent: text })));
    return row;
  }));
};
show();
setInterval(show, 300);
`;
