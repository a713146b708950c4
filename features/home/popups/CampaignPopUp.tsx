import { Pressable, StyleSheet, View } from 'react-native';

import { DialogCard } from '../../../components/dialogs/DialogCard';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { Image } from '../../../platform/Image';
import { useAppDispatch, useAppSelector } from '../../../store';
import { usePartnerCode } from '../../../store/partner';
import { navigate } from '../../../utils/navigation';
import { submitCampaign } from '../actions/survey';

type Props = { show: boolean; hide: () => void };

/** The advertisement that runs for the partner. Whatever becomes of the report on his choice, it goes with the tap. */
export function CampaignPopUp({ show, hide }: Props) {
  const dispatch = useAppDispatch();
  const { Image: uri, Image_id, View: page } = useAppSelector((state) => state.survey.activeCampaign) ?? {};
  const executive_code = usePartnerCode();

  const answer = (viewStatus: boolean) => {
    hide();
    void dispatch(submitCampaign({ image_id: Image_id, viewStatus, executive_code }));
    if (viewStatus && page) navigate('WebView', { title: '', url: page, showMenu: false });
  };
  return (
    <DialogCard show={show}>
      <View style={styles.head}>
        <ZVText accessibilityRole="header" size="xLarge" fontType="bold" color={colors.indigo}>
          Campaign
        </ZVText>
        <IconDisc icon="campaign" size={32} color={colors.primary} background="#FFF1E2" />
      </View>
      {uri && (
        <Image source={{ uri }} accessibilityLabel="Campaign" resizeMode="contain" style={styles.picture} />
      )}
      <View style={styles.buttons}>
        <View style={styles.button}>
          <ZVTouchButton value="View" marginHorizontal={0} onPress={() => answer(true)} />
        </View>
        <Pressable
          accessibilityRole="button"
          onPress={() => answer(false)}
          style={({ pressed }) => [styles.button, styles.skip, pressed && styles.pressed]}
        >
          <ZVText fontType="bold" color="#FFB171">
            Skip
          </ZVText>
        </Pressable>
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 200, height: 200, marginVertical: 16 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: { flex: 1 },
  skip: {
    height: 47,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 24,
    borderColor: '#FFB171',
  },
  pressed: { opacity: 0.7 },
});
