import type { LeadRecommendation } from '../slices/leadsV2';

type Given = LeadRecommendation['recommendation_data'];

/** What the service advises; many leads have nothing, an empty text or only a rating. */
export const adviceOf = (data: Given) => (typeof data === 'object' && data) || {};

/** Whether there is a plan to show. The keys alone count. */
export function hasPlans(data: Given) {
  const advice = adviceOf(data);
  return ['health', 'saving', 'term'].some((line) => line in advice);
}

/** The insurers that have a mark, by the names that the service uses, blanks at the end included. */
export const RECOMMEND_INSURER_ICONS: Record<string, string> = {
  'niva bupa ': 'Niva Bupa',
  'star health insurance': 'Star Health Insurance',
  'icici lombard': 'ICICI Lombard',
  'manipal cigna ': 'Manipal Cigna',
  'ICICI Pru': 'ICICI Pru',
  'Max Life Insurance': 'Max Life Insurance',
  'HDFC Life': 'HDFC Life',
  'tata aia life': 'Tata AIA Life',
  'bajaj allianz life': 'Bajaj Allianz Life',
  'digit life': 'Digit Life',
};
