import { StyleSheet, View } from 'react-native';

import { Line, Rule } from '../../../components/cards/ListCard';
import { TextLink } from '../../../components/kit/TextLink';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { downloadFile } from '../../../services/downloads';
import type { InsurerPreference } from '../slices/records';

type Props = { quote: InsurerPreference; onProceed: () => void };

/** An insurer's answer to a request for quotations. */
export function QuoteCard({ quote, onProceed }: Props) {
  const {
    insurer_name,
    attached_quote_copy: copy,
    insurer_quote_id: id,
    premium_amount,
    decline_quote,
  } = quote;
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <ZVText fontType="bold" style={styles.name}>
          {insurer_name}
        </ZVText>
        {!!copy && <TextLink label="Download" onPress={() => void downloadFile(copy)} />}
      </View>
      {!!id && <Line label="Insurer Quote ID :" value={decline_quote ? '' : String(id)} />}
      {!!premium_amount && <Line label="Premium :" value={decline_quote ? '' : `₹ ${premium_amount}`} />}
      <Rule />
      {decline_quote ? (
        <ZVText size="small" fontType="medium" color={colors.error} isWired style={styles.declined}>
          Declined
        </ZVText>
      ) : (
        <ZVTouchButton value="Proceed for payment" onPress={onProceed} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, borderWidth: 1, borderColor: '#D3DFFF', borderRadius: 14 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
  declined: { alignSelf: 'flex-start' },
});
