import { type NavigationProp, useNavigation } from '@react-navigation/native';

import { DateBox } from '../../../components/kit/DateBox';
import { RadioFormCard } from '../../../components/kit/RadioFormCard';
import { useDraft } from '../../../components/kit/useDraft';
import { useSubmit } from '../../../components/kit/useSubmit';
import { useAppDispatch } from '../../../store';
import { readDay } from '../../../utils/dates';
import { uploadMaritalStatus } from '../actions/kyc';
import { DocumentPage, ForwardButton } from './DocumentPage';
import type { DocumentTabs } from './documents';
import { useDocument } from './useDocument';

const MARRIED = '2';
const CHOICES = [
  { label: 'Married', value: MARRIED },
  { label: 'Unmarried', value: '1' },
];

/** The partner first tells whether he is married, once and for all. Then he hands in his photo. */
export function UploadPhoto() {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation<NavigationProp<DocumentTabs>>();
  const photo = useDocument('1');
  const { marital_status: saved, doa } = photo.partner?.userprofile ?? {};
  const { fields, change } = useDraft({
    status: saved ? String(saved) : undefined,
    anniversary: readDay(doa)?.format('DD/MM/YYYY') ?? '',
  });
  const isMarried = fields.status === MARRIED;

  const { submit, isSubmitting } = useSubmit(async () => {
    const date = isMarried && { doa: readDay(fields.anniversary)?.format('YYYY-MM-DD') };
    const userprofile = { marital_status: fields.status, ...date };
    const reply = await dispatch(uploadMaritalStatus({ userprofile }));
    if (reply && photo.file) navigate('2');
  });

  return (
    <DocumentPage document={photo} hasCard={!!saved} isBusy={isSubmitting}>
      <RadioFormCard
        header="Marital Status"
        isRequired
        data={CHOICES}
        selected={fields.status}
        disabled={!!saved}
        onPress={(status) => change({ status })}
      />
      {isMarried && (
        <DateBox
          header="Anniversary Date"
          isRequired
          value={fields.anniversary}
          max={new Date()}
          disabled={!!saved}
          onChange={(anniversary) => change({ anniversary })}
        />
      )}
      {saved ? (
        <ForwardButton document={photo} value="Next" active={!!photo.file} onPress={() => navigate('2')} />
      ) : (
        <ForwardButton
          document={photo}
          value="Submit"
          active={isMarried ? !!fields.anniversary : !!fields.status}
          onPress={() => void submit()}
        />
      )}
    </DocumentPage>
  );
}
