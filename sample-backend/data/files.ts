/*
 * Builds the addresses of the sample pictures and papers from the sites in the settings, so that
 * the sample records share one spelling of each.
 */
import settings from 'app-settings';

const files = settings.sites.files;

/** Addresses that the files server answers. */
export const FILES = {
  portrait: `${files}/portrait.svg`,
  banner: `${files}/banner.svg`,
  contest: `${files}/contest.svg`,
  offer: `${files}/offer.svg`,
  icon: `${files}/icon.svg`,
  verification: `${settings.sites.publicSite}/verification/`,
  /** Its ending is written in capitals. */
  scan: `${files}/scan.PDF`,
  policy: `${files}/policy.pdf`,
  certificate: `${files}/certificate.pdf`,
  payInSlip: `${files}/pay-in-slip.pdf`,
  voucher: `${settings.sites.publicSite}/voucher/`,
};

/**
 * The id is put in as it stands: 3 gives "poster-3.png".
 */
export const poster = (id: number) => `${files}/poster-${id}.png`;
