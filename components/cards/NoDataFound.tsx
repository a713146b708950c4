import { StyleSheet, View } from 'react-native';

import { EmptyFolder } from '../pictures/EmptyFolder';
import { ZVText } from '../kit/ZVText';

/** An empty state: a picture and one message. */
export const NoDataFound = ({ message }: { message?: string }) => (
  <View style={styles.place}>
    <EmptyFolder size={200} />
    {!!message && (
      <ZVText fontType="bold" size="large" color="#F28021" style={styles.message}>
        {message}
      </ZVText>
    )}
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  message: { textAlign: 'center' },
});
