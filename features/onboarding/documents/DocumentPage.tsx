import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Disclaimer } from '../../../components/kit/Disclaimer';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { KeyboardScroll } from '../../../platform/KeyboardScroll';
import { RefreshControl } from '../../../platform/RefreshControl';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import { text } from '../../../utils/strings';
import { getProfile } from '../actions/kyc';
import { documents } from './documents';
import { FolderCard } from './FolderCard';
import type { Document } from './useDocument';

type Props = {
  document: Document;
  /** The photo waits until the details above it are known. */
  hasCard?: boolean;
  /** Why the card takes no photo now. */
  disableError?: string;
  /** Something that the partner has sent is on its way. */
  isBusy?: boolean;
  /** He has typed what isn't sent yet: until then his tab stays, whatever the reviews say. */
  isEditing?: boolean;
  /** What a pull reads anew beside the partner's record and the reviews. */
  refreshMore?: () => void;
  children: ReactNode;
};

/** The frame of a document's tab: the card for its photo, then the tab's own fields and buttons. */
export function DocumentPage(props: Props) {
  const { document, hasCard = true, disableError, isBusy, isEditing, refreshMore, children } = props;
  const { setOptions } = useNavigation();
  useEffect(() => setOptions({ isEditing }), [isEditing, setOptions]);
  const dispatch = useAppDispatch();
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    refreshMore?.();
    await dispatch(getProfile());
    setRefreshing(false);
  };
  return (
    <KeyboardScroll
      style={styles.page}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={() => void refresh()}
          colors={[colors.primary]}
          tintColor={colors.primary}
        />
      }
    >
      <ZVActivityIndicator isLoading={isBusy} />
      {hasCard && (
        <FolderCard
          preFilledImage={document.isRejected ? undefined : document.file}
          uploadImage={document.upload}
          progressValue={document.progress}
          isDisable={!!disableError}
          disableError={disableError}
        />
      )}
      {children}
      <View style={styles.footer}>
        <Disclaimer />
      </View>
    </KeyboardScroll>
  );
}

type ForwardProps = { document: Document; value: string; active: boolean; onPress: () => void };

/** The button that ends a tab. */
export const ForwardButton = ({ document, value, active, onPress }: ForwardProps) => (
  <ZVTouchButton
    value={value}
    marginHorizontal={0}
    active={active}
    onPress={() => {
      const { executive_code, mobile } = partner() ?? {};
      ZVFirebase.shootEvent(documents[document.route].event, { userId: executive_code, phoneNo: mobile });
      onPress();
    }}
  />
);

/** A value that is only shown. */
export const Board = ({ label, value }: { label: string; value: unknown }) => (
  <ZVText color={colors.hintColor}>
    {label}: <ZVText>{text(value)}</ZVText>
  </ZVText>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { padding: 20, gap: 14 },
  footer: { paddingVertical: 5 },
});
