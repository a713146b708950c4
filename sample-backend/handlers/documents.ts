import type { Handlers } from '../call';
import { merge } from '../data/merge';

/** By the type code that is sent with a file: its place in the partner's record, and its review. */
const DOCUMENTS = {
  2: ['pan_card', 'pan_status'],
  3: ['cancel_cheque', 'cancel_cheque_status'],
  4: ['education_certificate', 'education_cert_status'],
  7: ['adhar_card', 'aadhar_status'],
} as const;

export const documentHandlers: Handlers = {
  uploadDocument: {
    getDocumentStatus: ({ partner }) => partner.reviews,
    async uploadDoc({ db, partner, body }) {
      const { user, reviews } = partner;
      const photo = body['userprofile.image'];
      const file = body['misp_kyc_documents[0]file'];
      const known = DOCUMENTS[Number(body['misp_kyc_documents[0]type']) as keyof typeof DOCUMENTS];
      if (photo) {
        user.userprofile.image = await db.store(photo);
        reviews.profile_pic_status = 'In Review';
      } else if (file && known) {
        user.user_documents[known[0]] = { file: await db.store(file) };
        reviews[known[1]] = 'In Review';
      } else merge(user, body);
      return user;
    },
  },
  bankDetails: {
    getBankDetails: ({ partner: { bank } }) => ({
      account_holder_name: bank.ac_name,
      bank_account_number: bank.ac_number,
      bank_name: bank.ac_bank_name,
      bank_ifsc: bank.ac_ifsc_code,
      bank_branch: bank.ac_bank_branch,
    }),
  },
};
