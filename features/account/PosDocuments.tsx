import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { CardView } from '../../components/cards/CardView';
import { NoDataFound } from '../../components/cards/NoDataFound';
import { usePullToRefresh } from '../../components/kit/usePullToRefresh';
import { ZVImage } from '../../components/kit/ZVImage';
import { ZVText } from '../../components/kit/ZVText';
import { colors } from '../../config/colors';
import { downloadFile } from '../../services/downloads';
import { useAppDispatch } from '../../store';
import { usePartner } from '../../store/partner';
import { GetUserDetails } from './actions/profile';

const DOCUMENTS = [
  { key: 'general_pos_certificate', title: 'POS Certificate' },
  { key: 'pos_agreement', title: 'POS Agreement' },
  { key: 'pos_life_agreement', title: 'POS Life Agreement' },
  { key: 'life_pos_certificate', title: 'Life POS Certificate' },
];

const isLink = (file: unknown): file is string => typeof file === 'string' && file !== '';

/** The certificates and agreements that the partner has been given. */
export function PosDocuments() {
  const dispatch = useAppDispatch();
  const issued = usePartner()?.user_documents;
  const { refreshControl } = usePullToRefresh(() => dispatch(GetUserDetails()));
  const documents = DOCUMENTS.filter(({ key }) => issued?.[key]);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content} refreshControl={refreshControl}>
      {documents.map(({ key, title }) => (
        <DocumentRow key={key} title={title} file={issued?.[key]?.file} />
      ))}
      {!documents.length && <NoDataFound message="You don't have any POS documents to download." />}
    </ScrollView>
  );
}

const DocumentRow = ({ title, file }: { title: string; file?: unknown }) => (
  <CardView>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Download ${title}`}
      disabled={!isLink(file)}
      onPress={() => isLink(file) && void downloadFile(file)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.title}>
        <ZVText fontType="medium">{title}</ZVText>
      </View>
      <ZVImage name="download-for-offline" color={isLink(file) ? colors.primary : colors.lightgray} />
    </Pressable>
  </CardView>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: '#F1F5FB' },
  content: { flexGrow: 1, padding: 14, gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 18 },
  title: { flex: 1 },
  pressed: { opacity: 0.5 },
});
