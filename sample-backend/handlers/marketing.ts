/*
 * Serves marketing posters: the choices to pick them by, the posters for a choice, a QR code with
 * a partner's contact details, and the posters a partner has personalised. Posters are computed
 * from the chosen ids, so the same choice brings the same ones again. Personalised posters are the
 * only state, held through `keep` and shared by the handler that saves and the one that lists.
 */
import { toBuffer } from 'qrcode';

import { fail, type Call, type Handlers } from '../call';
import { FILES, poster } from '../data/files';

const CATEGORIES = [
  ...['Motor', 'Health', 'Life Insurance', 'Festival Greetings', 'Good Morning Wishes', 'Claims', 'Travel'],
  ...['Home', 'Crop', 'Two Wheeler', 'Loans', 'Credit Cards', 'Savings'],
];
const TAGS = ['All', 'New', 'Festive season', 'Monsoon'];
const LANGUAGES = ['English', 'Hindi', 'Marathi'];
const THUMBS = [FILES.banner, FILES.offer, FILES.contest];

type Fields = Record<string, any>;

/** These calls come in an envelope: the fields in `body`, and the method of the service behind this one. */
function unwrap({ body }: Call): Fields {
  // Throwing ends the request here, so callers can use the returned fields without a check of
  // their own.
  if (body.type !== 'POST' || typeof body.body !== 'object') throw fail(400, { detail: ['No envelope.'] });
  return body.body;
}

/** Each choice has posters of its own; the last tag has none. */
function posters({ collateralTypeID, tagID, languageID }: Fields) {
  // Category 5 gives 3 + 1 = 4 posters, and the count stays between 3 and 6. Tag ids start at 1,
  // so the id of the last tag equals the length of `TAGS`.
  const count = Number(tagID) === TAGS.length ? 0 : 3 + (Number(collateralTypeID) % 4);
  return Array.from({ length: count }, (_, i) => {
    // The digits are put side by side: category 5, tag 2, language 1 and place 3 give 5213. Tag,
    // language and place have one digit each, so two choices from the lists can't share an id.
    const id = Number(`${collateralTypeID}${tagID}${languageID}${i}`);
    return { collateralID: id, languageID, thumbPath: THUMBS[(id + i) % 3], imagePath: poster(id) };
  });
}

/**
 * Both users of this list depend on getting the same array back, because saving changes it in
 * place.
 */
const ownPosters = ({ keep }: Call) => keep('posters', (): Fields[] => []);

export const marketingHandlers: Handlers = {
  marketing: {
    getListTag(call) {
      // Called for its check alone; the lists don't depend on the fields.
      unwrap(call);
      return {
        status: 'success',
        data: {
          collateral: CATEGORIES.map((collaterlTypeName, i) => ({
            collateralTypeID: i + 1,
            collaterlTypeName,
          })),
          list_of_tags: TAGS.map((tagsName, i) => ({ tagsID: i + 1, tagsName })),
          list_of_languages: LANGUAGES.map((langName, i) => ({ languageID: i + 1, langName })),
        },
      };
    },
    getCollateral: (call) => ({ status: 'success', data: { data: posters(unwrap(call)) } }),
    async saveCollateralDownlaod(call) {
      const { name, phoneNumber } = unwrap(call);
      // `toBuffer` gives a PNG image, which is sent as base64 text because the answer is JSON.
      const byteData = (await toBuffer(`${name} ${phoneNumber}`)).toString('base64');
      return { status: 'success', data: { status: 'success', data: { byteData } } };
    },
    personalizeMarketingSave(call) {
      // This call comes without the envelope. Its `collateralId` and `languageId` are stored as
      // `collateralID` and `languageID`, the spelling that `posters` uses, and the newest poster
      // goes first.
      const { collateralId, languageId, imagePath, thumbPath, name, mobileNumber } = call.body;
      ownPosters(call).unshift({
        ...{ collateralID: collateralId, languageID: languageId },
        ...{ imagePath, thumbPath, name, mobileNumber },
      });
      return { status: 'success' };
    },
    personalizeMarketing: (call) => ({ status: 'success', data: { result: ownPosters(call) } }),
  },
};
