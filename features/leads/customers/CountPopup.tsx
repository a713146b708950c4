import { ScrollView, StyleSheet, View } from 'react-native';

import { CloseCross, DialogCard } from '../../../components/dialogs/DialogCard';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';

export type ShownCounts = { isVisible: boolean; title: string; data: { title: string; count: number }[] };
type Props = Partial<ShownCounts> & { closeModal: () => void };

/** How many policies a customer has of each product. */
export const CountPopup = ({ isVisible = false, closeModal, title = '', data = [] }: Props) => (
  <DialogCard show={isVisible} onCancel={closeModal} animationOut="slideOutDown" style={styles.card}>
    <View style={styles.head}>
      <ZVText size="large" fontType="bold" color={colors.primary}>
        {title}
      </ZVText>
      <CloseCross onPress={closeModal} />
    </View>
    <ScrollView>
      {data.map((product) => (
        <View key={product.title} style={styles.line}>
          <View style={styles.dot} />
          <ZVText fontType="medium" style={styles.product}>
            {`${product.title} - `}
            <ZVText fontType="bold" color={colors.primary}>
              {product.count}
            </ZVText>
          </ZVText>
        </View>
      ))}
    </ScrollView>
  </DialogCard>
);

const styles = StyleSheet.create({
  card: { width: '86%', paddingTop: 8, alignItems: 'stretch' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginRight: -12 },
  line: { flexDirection: 'row', alignItems: 'center', paddingVertical: 5, gap: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.textColor },
  product: { flexShrink: 1 },
});
