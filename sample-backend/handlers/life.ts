/*
 * Answers for life insurance: video requests, proposals, and plans from the catalogue. createVideo
 * checks the document and both uploads before it touches the list that lifeVideoList shows, so a
 * refused upload changes nothing. Plan handlers only read the catalogue, and proposals are fixed.
 */
import settings from 'app-settings';

import { fail, type Call, type Handlers } from '../call';
import { CATALOGUE, makeVideoRequest, planOf, QUESTIONS } from '../data/life';

const videos = ({ rows }: Call) => rows(makeVideoRequest, { list: 'lifeVideoList', count: 6 });

/** How pictures and films begin: JPEG and PNG; WebM and, behind its length, MP4. */
const PICTURE = /^(ffd8ff|89504e47)/;
const FILM = /^(1a45dfa3|.{8}66747970)/;
/**
 * Sixteen base64 characters give 12 bytes, enough for the longest pattern, which needs 8. The text
 * must be bare base64, without a data prefix. Anything but a text gives an empty string, which
 * fails both patterns.
 */
const startOf = (base64: unknown) =>
  typeof base64 === 'string' ? Buffer.from(base64.slice(0, 16), 'base64').toString('hex') : '';

function createVideo(call: Call) {
  const { document, media_type } = call.body;
  if (!document?.document_name || !document.document_number)
    return fail(400, { detail: ['The document is missing.'] });
  // Type 1 is the photo and type 2 the film, in whatever order they are sent.
  const [photo, film] = [1, 2].map((type) =>
    startOf(media_type?.find((media: { type: number }) => media.type === type)?.media_file),
  );
  if (!PICTURE.test(photo) || !FILM.test(film))
    return fail(400, { detail: ['The photo or the video can not be read.'] });

  const all = videos(call);
  const { uuid } = call.params;
  const known = all.find(({ document_detail }) => document_detail.uuid === uuid);
  // Without a uuid the request is new; with an unknown one it is refused.
  if (uuid && !known) return fail(404, { detail: ['There is no such request.'] });
  // Sending again resets only status and remarks.
  if (known) Object.assign(known.document_detail, { status: 3, remarks: '' });
  else {
    // Fields of the document win over these defaults, but uuid is set afterwards. With six
    // requests in the list, the next is video-7 with qc_id 7107.
    const detail = { created_at: new Date().toISOString(), remarks: '', status: 3, ...document };
    const number = all.length + 1;
    all.unshift({ qc_id: 7100 + number, document_detail: { ...detail, uuid: `video-${number}` } });
  }
  return document;
}

/**
 * The uuid stands both inside response and beside it, and the two must stay equal.
 */
const proposal = () => ({
  response: { url: `${settings.sites.lifePlatform}/quotes/41`, uuid: 'proposal-41' },
  uuid: 'proposal-41',
  proposal_id: 41,
});

export const lifeHandlers: Handlers = {
  life: {
    // A number that ends in 0 is unknown.
    lifeVedioSearch: ({ params }) => ({ response: params.document.endsWith('0') ? null : { ok: 1 } }),
    lifeVideoQuestion: () => ({ question_list: QUESTIONS }),
    lifeVideoList: (call) => ({ results: videos(call) }),
    createVideo,
    lifeCreateProposal: proposal,
    lifeSavingCreateProposal: proposal,
  },
  lifejourney: {
    allInsurance: () => ({ detail: { insurers: CATALOGUE } }),
    riderFeatures({ params }) {
      const plan = planOf(params.id);
      if (!plan) return fail(404, { detail: ['There is no such plan.'] });
      // Ids start at 1 in each list, so a rider and a feature can share one. Features get no
      // brochure.
      const named = (names: string[], product_brochure?: string) =>
        names.map((name, i) => ({ id: i + 1, name: `${name} of ${plan.product_name}`, product_brochure }));
      return {
        detail: {
          riders: named(['Accidental death cover', 'Waiver of premium'], plan.product_brochure),
          features: named(['Tax benefit', 'Loyalty additions', 'Loan']),
        },
      };
    },
    // Looks through the plans of all insurers for the same type and leaves out the plan itself.
    // Parameters are text, so both numbers are converted first.
    similarPlan: ({ params }) => ({
      detail: {
        similar_plan: CATALOGUE.flatMap(({ insurer_plan }) => insurer_plan).filter(
          (plan) => String(plan.product_type) === params.type && String(plan.product_id) !== params.id,
        ),
      },
    }),
  },
  zovimoV1: {
    cvcreateProposal: ({ partner }) => ({
      quotes_url: `${settings.sites.quotePlatform}/cv/quotes?partner=${partner.user.executive_code}`,
      vehicle_name: 'Bhima Trucks Urja Plus',
    }),
  },
};
