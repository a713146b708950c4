import { Events } from '../../../config/events';
import type { PickedFile } from '../../../platform/pickers';
import type { Thunk } from '../../../store';
import type { ProfileUser } from '../../auth/slices/user';
import { uploadAadhar, uploadCheque, uploadEdCertificate, uploadPan, uploadPhoto } from '../actions/kyc';
import type { KycDocumentStatus } from '../slices/kyc';
import type { City } from './businessDetails';

type Upload = (form: object) => Thunk<Promise<ProfileUser | undefined>>;

/** A document beside the photo: its place in the partner's record, and the type code that goes out with it. */
const paper = (key: string, type: number, upload: Upload) => ({
  fileOf: (partner: ProfileUser | null) => partner?.user_documents?.[key]?.file,
  upload: (file: PickedFile) =>
    upload({ 'misp_kyc_documents[0]file': file, 'misp_kyc_documents[0]type': type }),
});

/** What a partner hands in to be certified, by the route of its tab. */
export const documents = {
  '1': {
    title: 'Selfie/Photo',
    status: 'profile_pic_status',
    progress: 'uploadPhotoProgress',
    event: Events.PT_PHOTO_SUBMIT,
    fileOf: (partner: ProfileUser | null) => partner?.userprofile?.image,
    upload: (file: PickedFile) => uploadPhoto({ 'userprofile.image': file }),
  },
  '2': {
    title: 'Pan Card',
    status: 'pan_status',
    progress: 'uploadPanProgress',
    event: Events.PT_PANCARD_SUBMIT,
    ...paper('pan_card', 2, uploadPan),
  },
  '3': {
    title: 'Aadhaar Card',
    status: 'aadhar_status',
    progress: 'uploadAadhaarProgress',
    event: Events.PT_AADHAR_SUBMIT,
    ...paper('adhar_card', 7, uploadAadhar),
  },
  '4': {
    title: 'Education certificate',
    status: 'education_cert_status',
    progress: 'uploadEdCertificateProgress',
    event: Events.PT_EDUCATION_SUBMIT,
    ...paper('education_certificate', 4, uploadEdCertificate),
  },
  '5': {
    title: 'Cancelled Cheque',
    status: 'cancel_cheque_status',
    progress: 'uploadChequeProgress',
    event: Events.PT_CHEQUE_SUBMIT,
    ...paper('cancel_cheque', 3, uploadCheque),
  },
} as const;

export type DocumentRoute = keyof typeof documents;
export const ROUTES = Object.keys(documents) as DocumentRoute[];
export type DocumentTabs = Record<DocumentRoute, undefined>;
/** What the tabs open on top of them. */
export type DocumentStack = {
  TermAndConditions: undefined;
  SearchCity: { selectedCity?: City; callback: (city: City) => void };
};

type Reviews = KycDocumentStatus | null;
const reviewOf = (status: Reviews, route: DocumentRoute) => status?.[documents[route].status];

/** What the reviews of all documents lead to; nothing if they leave things as they are. */
export function outcomeOf(status: Reviews) {
  const reviews = ROUTES.map((route) => reviewOf(status, route));
  if (reviews.every((review) => review === 'Accepted')) return 'accepted';
  if (reviews.every((review) => review === 'Accepted' || review === 'In Review')) return 'inReview';
  return reviews.includes('Rejected') ? 'open' : undefined;
}

/** The first document before the cheque that is still to be handed in. */
export const firstMissing = (status: Reviews) =>
  ROUTES.slice(0, 4).find((route) => {
    const review = reviewOf(status, route);
    return !review || review === 'Rejected';
  });

const GREEN = '#4BB543';
const PENDING = { label: 'Pending', color: '#808080' };
const LABELS = new Map([
  ['progress', { label: 'In progress', color: 'blue' }],
  ['completed', { label: 'Completed', color: GREEN }],
  ['rejected', { label: 'Rejected', color: 'red' }],
  ['verified', { label: 'Verified', color: GREEN }],
  ['accepted', { label: 'Accepted', color: GREEN }],
  ['in review', { label: 'In Review', color: 'blue' }],
]);
/** How a review is shown. */
export const labelOf = (review: unknown) => LABELS.get(String(review).toLowerCase()) ?? PENDING;
