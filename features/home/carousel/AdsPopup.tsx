import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseCross } from '../../../components/dialogs/DialogCard';
import { Icon } from '../../../components/kit/Icon';
import { ZVText } from '../../../components/kit/ZVText';
import { ModalContainer } from '../../../components/ModalContainer';
import { colors } from '../../../config/colors';
import { Gradient } from '../../../platform/Gradient';
import { Image } from '../../../platform/Image';
import { useAppDispatch, useAppSelector } from '../../../store';
import { usePartnerCode } from '../../../store/partner';
import { heightScale } from '../../../utils/scale';
import { submitCampaign } from '../actions/survey';

type Props = {
  show: boolean;
  hide: () => void;
  buttonText?: string;
  buttonBackgroundColor?: readonly [string, string];
};

/** A campaign's picture at the foot of the screen. */
export function AdsPopup({
  show,
  hide,
  buttonText = 'View Offer',
  buttonBackgroundColor = [colors.white, colors.white],
}: Props) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { Image: uri, Image_id } = useAppSelector((state) => state.survey.activeCampaign) ?? {};
  const executive_code = usePartnerCode();
  const answer = (viewStatus: boolean) => () => {
    void dispatch(submitCampaign({ image_id: Image_id, viewStatus, executive_code }));
    hide();
  };
  return (
    <ModalContainer
      isVisible={show}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      style={styles.place}
      onBackButtonPress={answer(false)}
    >
      <CloseCross color={colors.white} onPress={answer(false)} style={styles.cross} />
      <View style={[styles.picture, { paddingBottom: bottom + 16 }]}>
        {uri && <Image source={{ uri }} accessibilityLabel="Campaign" style={StyleSheet.absoluteFill} />}
        <Pressable accessibilityRole="button" accessibilityLabel={buttonText} onPress={answer(true)}>
          <Gradient colors={buttonBackgroundColor} style={styles.button}>
            <ZVText fontType="bold">{buttonText}</ZVText>
            <Icon name="arrow-forward" size={18} color={colors.textColor} />
          </Gradient>
        </Pressable>
      </View>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end' },
  cross: { alignSelf: 'center', marginBottom: 12, borderRadius: 22, backgroundColor: '#333333' },
  picture: {
    height: heightScale(300),
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: colors.white,
  },
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 24,
    borderRadius: 22,
  },
});
