import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { appConfig } from '../../../config/appConfig';
import { colors } from '../../../config/colors';
import { Gradient } from '../../../platform/Gradient';
import { passbookMonths, passbookYears } from '../../../services/lists/generated';
import { useAppDispatch } from '../../../store';
import { reset } from '../actions/passbook';
import { StatementPicker } from './StatementPicker';

/** The partner's earnings of one month as a document. */
export function PassbookScreen() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(reset()), [dispatch]);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <StatementPicker
        years={passbookYears()}
        monthsOf={passbookMonths}
        address={(code, { month, year }) =>
          `${appConfig.staticUrl.passbookDownload}/?code=${code}&month=${month}&year=${year}`
        }
      >
        {(actionPassbook) => (
          <Gradient colors={['#D3E9FF', '#F1F8FF']} to="right" style={styles.line}>
            <ZVImage name="verified-user" size={28} color={colors.accent} />
            <ZVText size="large" fontType="medium" style={styles.label}>
              Insurance
            </ZVText>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Download the statement"
              onPress={actionPassbook}
              style={({ pressed }) => [styles.download, pressed && styles.pressed]}
            >
              <ZVImage name="file-download" size={28} color={colors.primary} />
            </Pressable>
          </Gradient>
        )}
      </StatementPicker>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 15 },
  line: {
    marginTop: 20,
    paddingLeft: 15,
    paddingRight: 8,
    minHeight: 60,
    borderRadius: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  label: { flex: 1 },
  download: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
