import { StyleSheet, View } from 'react-native';

import { CardView } from '../../../../components/cards/CardView';
import { Cells } from '../../../../components/cards/ListCard';
import { RetryNote } from '../../../../components/kit/RetryNote';
import { useLoad } from '../../../../components/kit/useLoad';
import { ZVImage } from '../../../../components/kit/ZVImage';
import { ZVText } from '../../../../components/kit/ZVText';
import { useAppDispatch, useAppSelector } from '../../../../store';
import { writeDay } from '../../../../utils/dates';
import { asList } from '../../../../utils/rows';
import { getAllInsurers } from '../../actions/leads';
import type { CrmLead, LeadInsurer } from '../../slices/leadsV2';
import { GENDER_DATA, getObjFromId, LINE_OF_BUSINESS } from '../vocabularies';

const addressOf = ({ address_line_1, address_line_2, city, state, pincode }: CrmLead) =>
  [...[address_line_1, address_line_2, city, state].map((part) => part && `${part},`), pincode]
    .filter(Boolean)
    .join(' ');

/** All that the lead book knows of a lead. */
export function LeadDetailCard({ lead }: { lead: CrmLead }) {
  const dispatch = useAppDispatch();
  const insurers = useAppSelector(({ app }) => app.leadsV2.insurers);
  const { hasFailed, reload } = useLoad(() => dispatch(getAllInsurers({ isBackground: true })));
  const insurer = getObjFromId(lead.insurer, asList<LeadInsurer>(insurers))?.insurer_name;
  const { probable_premium } = lead;
  return (
    <CardView image={<ZVImage name="assignment-ind" size={130} color="#F3F6FF" />}>
      <View style={styles.card}>
        <ZVText accessibilityRole="header" size="large" fontType="bold" style={styles.name}>
          {lead.customer_name}
        </ZVText>
        <Cells
          values={{
            Gender: getObjFromId(lead.gender, GENDER_DATA)?.label,
            'Contact No.': lead.mobile,
            Insurer: insurer,
            'Date of Birth': writeDay(lead.dob, 'DD MMM YYYY'),
            Email: lead.email,
            'Line of Business': getObjFromId(lead.line_of_business, LINE_OF_BUSINESS)?.label,
            Address: addressOf(lead),
            'Alternate No.': lead.alternate_number,
            Plan: lead.plan,
            'Probable Premium': Number(probable_premium) ? `₹ ${probable_premium}` : '',
            'Probable Sale': lead.probable_sale,
            'Payment Date (4W)': writeDay(lead.payment_date, 'DD-MMM-YYYY'),
          }}
        />
        {hasFailed && !!lead.insurer && !insurer && (
          <RetryNote text="The insurer's name did not load." onPress={reload} />
        )}
      </View>
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 14 },
  name: { textAlign: 'center' },
});
