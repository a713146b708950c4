import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Cells, ListCard, Rule } from '../../../components/cards/ListCard';
import { NewCheckBox } from '../../../components/kit/NewCheckBox';
import { ZVImage, type GlyphName } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import type { RowContext } from '../../../components/list/TransactionListScreen';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { alert } from '../../../platform/alert';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { text } from '../../../utils/strings';
import { downloadRecommendations, shareRecommendations } from '../actions/leads';
import type { CrmLead } from '../slices/leadsV2';
import { adviceOf, hasPlans } from './recommendations';
import { getObjFromId, LINE_OF_BUSINESS, SOURCE_DATA, STATUS_DATA } from './vocabularies';

type Props = Pick<RowContext<CrmLead, unknown>, 'tick' | 'untickAll'> & {
  lead: CrmLead;
  isChecked: boolean;
};

type ActionProps = { icon: GlyphName; label: string; onPress: () => void };

const Action = ({ icon, label, onPress }: ActionProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
  >
    <ZVImage name={icon} size={20} color={colors.primary} />
  </Pressable>
);

const NoAction = () => (
  <View style={styles.action}>
    <ZVText>-</ZVText>
  </View>
);

/** A lead of the lead book, with what the partner can do for him. */
export const LeadsCardV3 = memo(function LeadsCardV3(props: Props) {
  const { lead, isChecked, tick, untickAll } = props;
  const { recommendation_data } = lead;
  const customer_name = text(lead.customer_name);
  const { potential, telwa_id } = adviceOf(recommendation_data);
  const dispatch = useAppDispatch();

  const share = () => {
    void dispatch(shareRecommendations(telwa_id!, customer_name));
    reportEvent(Events.LEADS_WHATSAPP_ICON);
  };
  const download = () => {
    void dispatch(downloadRecommendations(telwa_id!));
    reportEvent(Events.LEADS_DOWNLOAD_ICON);
  };
  const edit = () => {
    untickAll();
    navigate('AddLead', { title: 'Edit Lead Info', data: lead });
    reportEvent(Events.LEADS_EDIT_DETAILS);
  };
  const showDetails = () => {
    untickAll();
    reportEvent(Events.LEADS_ViewDetails);
    if (!hasPlans(recommendation_data)) return alert('Error', 'No recommendation available');
    navigate('LeadRecommendations', { lead, customerName: customer_name });
  };

  return (
    <Pressable accessible={false} tabIndex={-1} onLongPress={() => tick(lead, !isChecked)}>
      <ListCard style={isChecked && styles.marked}>
        <View style={styles.row}>
          <NewCheckBox
            accessibilityLabel={`Select ${customer_name}`}
            value={isChecked}
            onChange={(isOn) => tick(lead, isOn)}
          />
          <View style={styles.fill}>
            <Cells values={{ 'Customer Name': customer_name, 'Contact Number': lead.mobile }} />
          </View>
        </View>
        <Rule />
        <Cells
          values={{
            'Interested Insurance':
              getObjFromId(lead.line_of_business, LINE_OF_BUSINESS)?.label ?? 'Health, Life',
            Interest: potential,
            Source: getObjFromId(lead.source, SOURCE_DATA)?.label,
            Status: getObjFromId(lead.status, STATUS_DATA)?.label,
          }}
        />
        <Rule />
        <View style={styles.row}>
          <View style={styles.fill}>
            <ZVText size="small" fontType="medium" color={colors.hintColor}>
              Actions
            </ZVText>
            <View style={styles.actions}>
              {telwa_id ? (
                <>
                  <Action icon="share" label={`Share the report of ${customer_name}`} onPress={share} />
                  <Action
                    icon="file-download"
                    label={`Download the report of ${customer_name}`}
                    onPress={download}
                  />
                </>
              ) : (
                <>
                  <NoAction />
                  <NoAction />
                </>
              )}
              <Action icon="edit" label={`Edit ${customer_name}`} onPress={edit} />
            </View>
          </View>
          <View>
            <ZVText size="small" fontType="medium" color={colors.hintColor}>
              Recommendation
            </ZVText>
            <ZVTouchButton
              value="View Details"
              buttonSize="inline"
              marginHorizontal={0}
              onPress={showDetails}
            />
          </View>
        </View>
      </ListCard>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  marked: { borderWidth: 1, borderColor: colors.primary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  actions: { flexDirection: 'row' },
  action: { width: 44, height: 55, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
