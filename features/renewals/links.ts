import { readTexts } from '../../utils/rows';
import type { RenewalLinks } from './slices/renewal';

/** Where a renewal can be bought. */
export const linkOf = ({ renewal_link, rollover_link }: RenewalLinks) =>
  renewal_link || rollover_link || undefined;

/** The document that announces a renewal; later ones in the list are older. */
export const noticeOf = ({ renewal_notice }: RenewalLinks) => readTexts(renewal_notice)[0] || undefined;
