import { StyleSheet, View } from 'react-native';

import { Grid } from '../../../components/cards/Grid';
import { InsuranceList } from '../../../components/cards/InsuranceList';
import { BottomSheet } from '../../../components/dialogs/BottomSheet';
import { CloseCross } from '../../../components/dialogs/DialogCard';
import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { widthScale } from '../../../utils/scale';
import type { QrProduct } from './products';

type Props = {
  openModal: boolean;
  closeModal: () => void;
  insurance: QrProduct[];
  trivona: QrProduct[];
  onChangeProduct: (product: QrProduct) => void;
};

/** Lets the partner choose the product of his card. */
export function ProductModal({ openModal, closeModal, insurance, trivona, onChangeProduct }: Props) {
  const choose = (product: QrProduct) => {
    onChangeProduct(product);
    closeModal();
  };
  return (
    <BottomSheet show={openModal} onClose={closeModal} style={styles.sheet}>
      <CloseCross onPress={closeModal} style={styles.cross} />
      {insurance.length > 0 && <Section title="Insurance" products={insurance} onPress={choose} />}
      <Section title="Trivona" products={trivona} onPress={choose} />
    </BottomSheet>
  );
}

type SectionProps = { title: string; products: QrProduct[]; onPress: (product: QrProduct) => void };

const Section = ({ title, products, onPress }: SectionProps) => (
  <View style={styles.section}>
    <ZVText size="large" fontType="bold" color={colors.indigo}>
      {title}
    </ZVText>
    <Grid columns={4}>
      {products.map((product) => (
        <InsuranceList
          key={product.key}
          name={product.title}
          image={<IconDisc {...product} size={widthScale(50)} />}
          onClicked={() => onPress(product)}
        />
      ))}
    </Grid>
  </View>
);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16 },
  cross: { alignSelf: 'flex-end', marginTop: 8, marginRight: -8, marginBottom: -28, zIndex: 1 },
  section: { marginBottom: 20 },
});
