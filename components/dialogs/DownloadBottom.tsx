import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { downloadFile } from '../../services/downloads';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { windowHight } from '../../utils/scale';
import { Icon } from '../kit/Icon';
import { ZVText } from '../kit/ZVText';
import { BottomSheet } from './BottomSheet';

type Document = { DOC_NAME?: string | null; NAME?: string | null; DOC_LINK?: string | null };

/** The documents of a policy, each with its download. */
export function DownloadBottom({ show, data }: { show: boolean; data?: Document[] }) {
  const dispatch = useAppDispatch();
  const close = () => dispatch(hideModal('DOWNLOADBOTTOM', { show: false, data }));
  return (
    <BottomSheet show={show} onClose={close} style={styles.sheet}>
      <FlatList
        data={data}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => {
          const label = item.DOC_NAME || item.NAME || '';
          return (
            <View style={styles.row}>
              <ZVText size="large" style={styles.label}>
                {label}
              </ZVText>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`Download ${label}`}
                style={styles.button}
                onPress={() => void downloadFile(item.DOC_LINK)}
              >
                <Icon name="file-download" size={26} color={colors.primary} />
              </Pressable>
            </View>
          );
        }}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: windowHight / 2, paddingTop: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderBottomColor: colors.smoke,
  },
  label: { flex: 1, fontFamily: fonts.montserratSemiBold },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
