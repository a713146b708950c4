import { useAppSelector } from '../../../store';
import { toTitleCase } from '../../../utils/strings';
import { DetailsPage, Heading, Values } from './DetailsPage';
import { DocumentView } from './DocumentView';

const DOCUMENTS = [
  { title: 'Pan card', key: 'pan_card' },
  { title: 'Aadhaar card', key: 'adhar_card' },
  { title: 'Canceled\nCheque', key: 'cancel_cheque' },
  { title: 'Education\nCertificate', key: 'education_certificate' },
];

/** Leaves the first and the last two characters. */
function maskValue(value?: string) {
  const text = String(value ?? '');
  return text.slice(0, 2) + '*'.repeat(Math.max(0, text.length - 4)) + text.slice(-2);
}

export function KycDetails() {
  const account = useAppSelector((state) => state.app.ams.userProfile.data) ?? {};
  const partner = useAppSelector((state) => state.app.profile.user.data) ?? {};
  const { ams_cache_data: bank, userprofile, user_documents } = partner;
  const documents = DOCUMENTS.filter(({ key }) => user_documents?.[key]);
  return (
    <DetailsPage title="KYC Details">
      <Values
        values={{
          "Account Holder's Name": account.full_name,
          'Account Number': account.bank_account_number,
          IFSC: account.ifsc_code,
          'Bank Name': toTitleCase(bank?.bank_name),
          'Branch Name': toTitleCase(bank?.bank_branch),
          'PAN Card Number': account.pan_number || maskValue(userprofile?.pan_number),
          'Aadhaar Card Number': account.aadhaar_number || maskValue(userprofile?.aadhar_number),
        }}
      />
      {documents.length > 0 && <Heading>Documents</Heading>}
      {documents.map(({ title, key }) => (
        <DocumentView key={key} title={title} link={user_documents?.[key]?.file} />
      ))}
    </DetailsPage>
  );
}
