import { ScrollView, StyleSheet } from 'react-native';

import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { appConfig } from '../../../config/appConfig';
import { dedicatedCall } from '../../../services/common';
import { useAppDispatch, useAppSelector } from '../../../store';
import { openURL } from '../../../utils/links';
import { readRows } from '../../../utils/rows';
import { ManagerCallView, ManagerViewSave, type ManagerContact } from './ContactCard';

/** The people who support this partner, and the line that always answers. */
export function CallToManager() {
  const dispatch = useAppDispatch();
  const data: unknown = useAppSelector((state) => state.common.managerData);
  const { isLoading, hasFailed, reload } = useLoad(() => dispatch(dedicatedCall()));
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {readRows<ManagerContact>(data).map((contact, index) => (
        <ManagerCallView
          key={index}
          {...contact}
          onPressCall={() => void openURL(`tel:${contact.mobile_no}`)}
          onPress={() => void openURL(`mailto:${contact.email}`)}
        />
      ))}
      {hasFailed && <RetryNote text="Your contacts did not load." onPress={reload} />}
      <ManagerViewSave onPressCall={() => void openURL(`tel:${appConfig.tollFree}`)} />
      <ZVActivityIndicator isLoading={isLoading} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { padding: 16, gap: 14 } });
