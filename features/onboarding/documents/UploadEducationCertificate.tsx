import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { DropDownCard } from '../../../components/kit/DropDownCard';
import { RetryNote } from '../../../components/kit/RetryNote';
import { TextArea } from '../../../components/kit/TextArea';
import { TextViewer } from '../../../components/kit/TextViewer';
import { useDraft } from '../../../components/kit/useDraft';
import { useLoad } from '../../../components/kit/useLoad';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import type { SearchListItem } from '../../../config/masterLists';
import { fetchCityList } from '../../../services/lists/fetchers';
import { useAppDispatch } from '../../../store';
import { readRows } from '../../../utils/rows';
import { uploadEducationData } from '../actions/kyc';
import {
  CHOICES,
  businessBody,
  type BusinessDetails,
  businessDetailsOf,
  isChanged,
  isComplete,
} from './businessDetails';
import { DocumentPage, ForwardButton } from './DocumentPage';
import type { DocumentStack, DocumentTabs } from './documents';
import { useDocument } from './useDocument';

/** The partner first tells of his education and business, then he hands in his certificate. */
export function UploadEducationCertificate() {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation<NavigationProp<DocumentTabs & DocumentStack>>();
  const certificate = useDocument('4');
  const saved = businessDetailsOf(certificate.partner?.userprofile);
  const { fields, change, forget } = useDraft<BusinessDetails>(saved);
  const isSaved = isComplete(saved);

  /** The record has only the number of a city. */
  const { reply: cities, hasFailed, reload } = useLoad(() => dispatch(fetchCityList()));
  const { city } = fields;
  const isChosen = ({ id }: SearchListItem) => String(id) === String(city?.id);
  const cityName = city?.name ?? readRows<SearchListItem>(cities).find(isChosen)?.name;

  const { submit, isSubmitting } = useSubmit(async () => {
    if (await dispatch(uploadEducationData(businessBody(fields)))) forget();
  });

  return (
    <DocumentPage
      document={certificate}
      hasCard={isSaved}
      isBusy={isSubmitting}
      isEditing={isChanged(fields, saved)}
      refreshMore={reload}
    >
      {CHOICES.map(({ field, header, placeholder, listData }) => (
        <DropDownCard
          key={field}
          header={header}
          isRequired
          placeholder={placeholder}
          listData={listData}
          valueField="value"
          value={fields[field]}
          onChangeData={({ value }) => change({ [field]: value })}
        />
      ))}
      <TextViewer
        header="Communication City"
        isRequired
        placeholder="Select City"
        value={cityName}
        hasChevron
        onPress={() =>
          navigate('SearchCity', {
            selectedCity: city && { id: city.id, name: cityName },
            callback: (chosen) => change({ city: chosen }),
          })
        }
      />
      {hasFailed && !!city && !cityName && (
        <RetryNote text="The name of your city did not load." onPress={reload} />
      )}
      <TextArea
        header="Business Address"
        isRequired
        maxLength={128}
        height={100}
        value={fields.address}
        onChangeText={(address) => change({ address })}
      />
      <View style={styles.buttons}>
        <View style={styles.button}>
          <ZVTouchButton
            value={isSaved ? 'Save' : 'Submit'}
            marginHorizontal={0}
            active={isComplete(fields) && (!isSaved || isChanged(fields, saved))}
            onPress={() => void submit()}
          />
        </View>
        {isSaved && (
          <View style={styles.button}>
            <ForwardButton
              document={certificate}
              value="Next"
              active={!!certificate.file && !certificate.isRejected}
              onPress={() => navigate('5')}
            />
          </View>
        )}
      </View>
    </DocumentPage>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 15 },
  button: { flex: 1 },
});
