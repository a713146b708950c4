import { text } from '../../../utils/strings';
import type { ProfileUser } from '../../auth/slices/user';

type Partner = ProfileUser | undefined;

const HEADER_LENGTH = 20;

/** The first name as the narrow header has room for it. */
export const headerName = (partner: Partner) => {
  const name = text(partner?.first_name);
  return name.length > HEADER_LENGTH ? `${name.slice(0, HEADER_LENGTH)}...` : name;
};

/** The line with the partner's code; one who may sell insurance is a "POS". Nothing without a code. */
export function codeLine(partner: Partner) {
  if (!partner?.executive_code) return undefined;
  const isPos = partner.pos_certified !== '0' || partner.pos_life_certified === true;
  return `${isPos ? 'POS ' : ''}Code: ${partner.executive_code}`;
}

/** What the bell shows; nothing when all is read. */
export const badgeText = (unread = 0) => (unread >= 99 ? '99+' : unread > 0 ? String(unread) : undefined);
