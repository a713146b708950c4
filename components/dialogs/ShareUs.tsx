import { Pressable, StyleSheet, View } from 'react-native';

import { appConfig } from '../../config/appConfig';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { Image } from '../../platform/Image';
import { share } from '../../platform/share';
import { useAppDispatch, useAppSelector } from '../../store';
import { usePartner } from '../../store/partner';
import { hideModal } from '../../store/common/plain';
import { ZVFirebase } from '../../utils/analytics';
import { isIOS } from '../../utils/platform';
import { invitation, useShareTap } from '../invitation';
import { Icon } from '../kit/Icon';
import { ZVText } from '../kit/ZVText';
import { DialogCard } from './DialogCard';

/** Shares the partner's own link, by which customers reach him. */
export function ShareUs({ show }: { show: boolean }) {
  const dispatch = useAppDispatch();
  const user = usePartner();
  const picture = useAppSelector((state) => state.app.profile.user?.data?.userprofile?.image);
  const isNewTap = useShareTap();
  const close = () => dispatch(hideModal('SHAREUS', { show: false }));

  const press = () => {
    if (!isNewTap()) return;
    ZVFirebase.shootEvent(Events.SHARE_LINK_SHARED);
    if (!isIOS) close();
    const message = invitation(`${appConfig.url}/cse/${user?.executive_code ?? ''}`);
    void share({ message });
  };

  return (
    <DialogCard show={show} onCancel={close} onCross={close}>
      {picture ? (
        <Image source={{ uri: picture }} style={styles.portrait} />
      ) : (
        <View style={[styles.portrait, styles.placeholder]}>
          <Icon name="person" size={64} color={colors.white} />
        </View>
      )}
      <ZVText size="xLarge" fontType="bold" style={styles.text}>
        {[user?.first_name, user?.last_name].filter(Boolean).join(' ')}
      </ZVText>
      <ZVText style={styles.text}>{user?.email}</ZVText>
      <ZVText fontType="medium" style={[styles.text, styles.advice]}>
        Share your Advisor Link with your friends & family to earn extra
      </ZVText>
      <Pressable accessibilityRole="button" style={styles.button} onPress={press}>
        <Icon name="share" size={20} color={colors.white} />
        <ZVText size="large" fontType="bold" color={colors.white}>
          Share
        </ZVText>
      </Pressable>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  portrait: { width: 96, height: 96, borderRadius: 48, marginBottom: 12 },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.lightgray },
  text: { alignSelf: 'stretch', textAlign: 'center' },
  advice: { marginVertical: 16 },
  button: {
    flexDirection: 'row',
    gap: 8,
    minHeight: 44,
    alignItems: 'center',
    paddingHorizontal: 28,
    borderRadius: 22,
    backgroundColor: colors.primary,
  },
});
