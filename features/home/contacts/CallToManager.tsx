import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { appConfig } from '../../../config/appConfig';
import { dedicatedCall } from '../../../services/common';
import { useAppDispatch, useAppSelector } from '../../../store';
import { openURL } from '../../../utils/links';
import { ManagerCallView, ManagerViewSave, type ManagerContact } from './ContactCard';

/** The people who support this partner, and the line that always answers. */
export function CallToManager() {
  const dispatch = useAppDispatch();
  const data: unknown = useAppSelector((state) => state.common.managerData);
  const [isRunning, setRunning] = useState(true);
  useEffect(() => {
    void dispatch(dedicatedCall()).then(() => setRunning(false));
  }, [dispatch]);
  const contacts = Array.isArray(data) ? (data as ManagerContact[]) : [];
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {contacts.map((contact, index) => (
        <ManagerCallView
          key={index}
          {...contact}
          onPressCall={() => void openURL(`tel:${contact.mobile_no}`)}
          onPress={() => void openURL(`mailto:${contact.email}`)}
        />
      ))}
      <ManagerViewSave onPressCall={() => void openURL(`tel:${appConfig.tollFree}`)} />
      <ZVActivityIndicator isLoading={isRunning} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { padding: 16, gap: 14 } });
