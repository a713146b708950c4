import { findProducts, type Replies } from './products';

const insurance = {
  bike: 'https://x/bike',
  car: '',
  health: 'https://x/health',
  life_term: 'https://x/life',
};
const trivona = { zv_health: 'https://x/zv', zv_loan: null };
const loans = { zv_loan: 'https://x/loan' };

const both = { isPos: true, isLife: true };
const life = { isPos: false, isLife: true };
const none = { isPos: false, isLife: false };

test.each<[string, Replies, typeof both, string | undefined]>([
  ['nothing before the first reply', {}, both, undefined],
  ['loans while they are all there is', { loans }, none, 'zv_loan'],
  ['health plans for who may not sell insurance', { insurance, trivona, loans }, none, 'zv_health'],
  ['health plans until the insurance links come', { trivona }, both, 'zv_health'],
  ['two-wheelers for a certified partner', { loans, trivona, insurance }, both, 'bike'],
  ['life for who is certified for it alone', { insurance, trivona }, life, 'life_term'],
  ['health plans where insurance has no links', { insurance: { bike: '' }, trivona }, both, 'zv_health'],
])('the card shows %s', (_, replies, certificates, key) =>
  expect(findProducts(replies, certificates).selected?.key).toBe(key),
);

test('a late reply leaves the picked product and brings its link; only what he may sell is offered', () => {
  expect(findProducts({ trivona }, both, 'zv_loan').selected?.link).toBeUndefined();
  const found = findProducts({ trivona, loans, insurance }, life, 'zv_loan');
  expect(found.selected?.link).toBe('https://x/loan');
  expect(found.insurance.map(({ key }) => key)).toEqual(['life_term']);
  expect(found.trivona.map(({ key }) => key)).toEqual(['zv_health', 'zv_loan']);
});
