import { useAppSelector } from '../../../store';
import { labels } from '../../../utils/labels';
import { DetailsPage, Values } from './DetailsPage';

const occupationName = labels(
  'Travel Agency',
  'Forex Agency',
  'Visa Consultant',
  'Online Travel Agent',
  'Travel Aggregator',
  'General Sales Agent',
  'Regional Sales Agent',
  'General Sales Agent',
  'Other',
  'Chemist',
  'Salaried',
  'Agriculture',
  'Professional',
  'Business Owner',
  'Self Employed',
  'Housewife',
  'Student',
  'Insurance Agent',
  'Car Dealer',
  'Dealer',
  'Max Agent',
  'Garage Workshop Owner',
  'Financial Service',
);
const insuranceName = labels(
  'Motor Insurance',
  'Life Insurance',
  'Health Insurance',
  'General Insurance',
  'Non Insurance',
);

export function BusinessDetails() {
  const profile = useAppSelector((state) => state.app.ams.userProfile.data) ?? {};
  const address = profile.gstin_address;
  return (
    <DetailsPage title="Business Details">
      <Values
        values={{
          'Agency Name': profile.agency_name,
          'Main Occupation': occupationName(Number(profile.occupation_type)),
          'Insurance Type': insuranceName(Number(profile.insurance_business)),
          'GSTIN Number': profile.gstin_number,
          'GSTIN Address': address?.address_line1,
          Pincode: address?.pincode,
          City: address?.city?.city,
        }}
      />
    </DetailsPage>
  );
}
