import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PillButton } from '../../../components/kit/PillButton';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { TextBox } from '../../../components/kit/TextBox';
import { useSubmit } from '../../../components/kit/useSubmit';
import { type Check, findFault } from '../../../components/kit/validation';
import { colors } from '../../../config/colors';
import { alert } from '../../../platform/alert';
import { KeyboardScroll } from '../../../platform/KeyboardScroll';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { useOwnScreen } from '../../../utils/navigation';
import { text } from '../../../utils/strings';
import { mobile } from '../../../utils/typing';
import { personalizeSaveApi, saveDownload } from '../actions/marketing';
import type { CollateralItem, MarketingLanguage } from '../slices/marketing';
import { ChildItem } from './ChildItem';
import { drawnPoster } from './picture';

type Params = { item?: CollateralItem | null; languageId?: MarketingLanguage['languageID'] };
type Printed = { userName: string; userMobile: string };

const checks: Check<Printed>[] = [
  [({ userName }) => !userName.trim(), 'Please enter Name'],
  [({ userMobile }) => !userMobile, 'Please enter Mobile No'],
];

function PosterForm({ item, languageId = '' }: { item: CollateralItem; languageId: Params['languageId'] }) {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const [user] = useState(() => partner());
  const [printed, setPrinted] = useState<Printed>({
    userName: user?.first_name ?? '',
    userMobile: user?.mobile ?? '',
  });

  const { submit, isSubmitting } = useSubmit(async () => {
    const fault = findFault(printed, checks);
    if (fault) return alert('', fault);
    const { collateralID = '', imagePath, thumbPath } = item;
    const { userName: name, userMobile } = printed;
    const text = { name, phoneNumber: userMobile, collateralID, languageID: languageId, type: 2 as const };
    const poster = await dispatch(saveDownload({ body: text, type: 'POST' }));
    if (!poster) return;
    const record = {
      partnerId: user?.executive_code,
      tagId: 0,
      collateralId: collateralID,
      languageId,
      ...{ imagePath, thumbPath, name },
      mobileNumber: userMobile,
      categoryId: 0,
    };
    if (!(await dispatch(personalizeSaveApi(record)))) return;
    const picture = drawnPoster(poster.data);
    if (picture) ownScreen.open('ViewPoster', { queryParams: { thumbPath: picture } });
    else alert('Please try again');
  });

  return (
    <KeyboardScroll
      style={styles.page}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <ChildItem uri={item.thumbPath} />
      <TextBox
        header="Your Name"
        headerStyle={styles.header}
        placeholder="User Name"
        value={printed.userName}
        onChangeText={(userName) => setPrinted((now) => ({ ...now, userName }))}
      />
      <TextBox
        header="Your Phone Number"
        headerStyle={styles.header}
        placeholder={text(user?.mobile)}
        value={printed.userMobile}
        onChangeText={(typed) => setPrinted((now) => ({ ...now, userMobile: mobile(typed) }))}
        textinputProps={{ keyboardType: 'numeric' }}
      />
      <View style={styles.row}>
        <View style={styles.half}>
          <PillButton
            value="Cancel"
            onPress={() => ownScreen.close()}
            {...look}
            style={[styles.button, { backgroundColor: colors.white }]}
          />
        </View>
        <View style={styles.half}>
          <PillButton
            value="Save"
            onPress={() => void submit()}
            isLoading={isSubmitting}
            {...look}
            style={[styles.button, { backgroundColor: colors.primary }]}
          />
        </View>
      </View>
    </KeyboardScroll>
  );
}

/** Puts the partner's name and number on a poster. */
export function EditPoster() {
  const { item, languageId } =
    useRoute<RouteProp<{ EditPoster: { queryParams?: Params } | undefined }>>().params?.queryParams ?? {};
  return item ? <PosterForm item={item} languageId={languageId} /> : <PlainEmptyMessage />;
}

const look = { labelColor: colors.black, fontType: 'medium', feedback: true, marginHorizontal: 0 } as const;

const styles = StyleSheet.create({
  page: { backgroundColor: '#282828' },
  content: { gap: 14, paddingHorizontal: '3.5%', paddingTop: 14, paddingBottom: 200 },
  header: { fontSize: 15, color: colors.white },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  half: { width: '48%' },
  button: { height: 50, borderRadius: 10 },
});
