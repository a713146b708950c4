/*
 * Takes the scanned text from the route, has readPolicy interpret it, and shows one of three
 * results: the text itself, a table of labelled values, or an apology when nothing could be read.
 * The button then closes this screen and uncovers the scanner beneath it. Nothing is stored, so
 * the text is interpreted anew on each drawing.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { ZVFirebase } from '../../../utils/analytics';
import { useOwnScreen } from '../../../utils/navigation';
import { type PolicyDetails, readPolicy } from './readPolicy';

/**
 * A string is shown whole and can be selected for copying. A record becomes one row per entry, in
 * the order of its keys, and the labels serve as React keys because they can't repeat within an
 * object.
 */
const Details = ({ details }: { details: PolicyDetails }) =>
  typeof details === 'string' ? (
    <ZVText selectable>{details}</ZVText>
  ) : (
    <View style={styles.table}>
      {Object.entries(details).map(([label, value]) => (
        <View key={label} style={styles.row}>
          <ZVText color={colors.hintColor} style={styles.cell}>
            {label}
          </ZVText>
          <ZVText fontType="medium" style={styles.value}>
            {value}
          </ZVText>
        </View>
      ))}
    </View>
  );

/** Shows what the code on a policy says, for the partner to compare. */
export function QRCodeDetailedScreen() {
  const ownScreen = useOwnScreen();
  // The screen can be opened without parameters; the empty object keeps the destructuring from
  // throwing.
  const { newData } = useRoute<RouteProp<{ QRCodeDetailedScreen?: { newData?: string } }>>().params ?? {};
  // Both hooks stand above this return, so they run in the same order whether or not there is a
  // text.
  if (!newData) return <PlainEmptyMessage />;
  const details = readPolicy(newData);
  // Closing, instead of opening another scanner, keeps the stack from growing. The scanner is
  // mounted afresh when its screen regains focus, which makes it ready for one more code.
  const scanAnotherPolicy = () => {
    ZVFirebase.shootEvent(Events.QRCODE_DETAIL_SCREEN);
    ownScreen.close();
  };
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <CardView>
        <View style={styles.card}>
          <ZVText size="large" fontType="bold" color={colors.indigo} style={styles.text}>
            POLICY DETAILS
          </ZVText>
          {details === undefined ? (
            <ZVText style={styles.text}>{'Sorry! Unable to scan '}</ZVText>
          ) : (
            <>
              <Details details={details} />
              <ZVText style={styles.text}>If these details match the documents, it is genuine</ZVText>
            </>
          )}
          <ZVTouchButton value="SCAN ANOTHER POLICY" onPress={scanAnotherPolicy} />
        </View>
      </CardView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 14 },
  card: { paddingVertical: 20, paddingHorizontal: 14, gap: 20 },
  text: { textAlign: 'center' },
  table: { borderWidth: 1, borderRadius: 10, borderColor: '#D3DFFF' },
  row: { flexDirection: 'row', padding: 12, gap: 12 },
  cell: { flex: 2, minWidth: 0 },
  value: { flex: 3, minWidth: 0 },
});
