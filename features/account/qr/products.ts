import { blue, green, orange, violet } from '../../../components/cards/Tiles';
import type { IconName } from '../../../components/pictures/IconDisc';
import { Events } from '../../../config/events';
import type { QRLinks } from '../slices/qrCode';

type Product = {
  /** In the services' replies. */
  key: string;
  /** A line break in it counts. */
  title: string;
  icon: IconName;
  color: string;
  background: string;
  event: string;
};
export type QrProduct = Product & { link?: string };

const TWO_WHEELER: Product = {
  key: 'bike',
  title: 'Two\nWheeler',
  icon: 'two-wheeler',
  ...orange,
  event: Events.QR_2W,
};
const LIFE: Product = { key: 'life_term', title: 'Life', icon: 'umbrella', ...blue, event: Events.QR_LIFE };
const INSURANCE: Product[] = [
  TWO_WHEELER,
  { key: 'car', title: 'Private\nCar', icon: 'directions-car', ...blue, event: Events.QR_4W },
  { key: 'cv', title: 'Commercial\nVehicle', icon: 'local-shipping', ...violet, event: Events.QR_CV },
  { key: 'health', title: 'Health', icon: 'favorite', ...green, event: Events.QR_HEALTH },
  LIFE,
];

const ZV_HEALTH: Product = {
  key: 'zv_health',
  title: 'ZV\nHealth',
  icon: 'health-and-safety',
  ...green,
  event: Events.QR_ZV_HEALTH,
};
const ZV_LOANS: Product = {
  key: 'zv_loan',
  title: 'ZV\nLoans',
  icon: 'payments',
  ...orange,
  event: Events.QR_ZV_LOAN,
};
const TRIVONA: Product[] = [
  ZV_HEALTH,
  { key: 'zv_card', title: 'ZV\nCards', icon: 'credit-card', ...violet, event: Events.QR_ZV_CARD },
  ZV_LOANS,
];

/** What the three services have answered so far. */
export type Replies = { insurance?: QRLinks; trivona?: QRLinks; loans?: QRLinks };
export type Certificates = { isPos: boolean; isLife: boolean };

const hasLink = ({ link }: QrProduct) => !!link;

/** The products that the partner can share, and the one that his card shows: his own pick, else the first for him. */
export function findProducts(replies: Replies, { isPos, isLife }: Certificates, picked?: string) {
  const linked =
    (...from: (QRLinks | undefined)[]) =>
    (product: Product): QrProduct => {
      const links = from.map((reply) => reply?.[product.key]);
      return { ...product, link: links.find((link) => link && typeof link === 'string') ?? undefined };
    };
  const insurance = INSURANCE.map(linked(replies.insurance));
  const trivona = TRIVONA.map(linked(replies.loans, replies.trivona));

  const sellsInsurance = (isPos || isLife) && replies.insurance;
  const findFirst = () => {
    if (sellsInsurance && (insurance.some(hasLink) || !replies.trivona)) return isPos ? TWO_WHEELER : LIFE;
    if (replies.trivona) return ZV_HEALTH;
    return replies.loans && ZV_LOANS;
  };
  const shown = picked ?? findFirst()?.key;
  return {
    selected: [...insurance, ...trivona].find(({ key }) => key === shown),
    insurance: insurance.filter((product) => hasLink(product) && (product.key === LIFE.key ? isLife : isPos)),
    trivona: trivona.filter(hasLink),
  };
}
