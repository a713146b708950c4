import { Pressable, StyleSheet, View } from 'react-native';

import { appConfig } from '../../config/appConfig';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { healthInstanceMeeting, lifeInstanceMeeting } from '../../features/account/actions/ams';
import { store, useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { ZVFirebase } from '../../utils/analytics';
import { navigate } from '../../utils/navigation';
import { ZVText } from '../kit/ZVText';
import { Logo } from '../pictures/Logo';
import { DialogCard } from './DialogCard';

const open = (url: string) =>
  navigate('WebView', { url, title: 'MyMeeting', showMenu: true, selectOption: false });

/** The way to audio and video meetings with the platform's experts. */
export function MeetingBook({ show }: { show: boolean }) {
  const dispatch = useAppDispatch();
  const close = () => dispatch(hideModal('MEETING', { show: false }));

  const openPage = (event: string, url: string) => () => {
    const token = store.getState().app.user.auth.data?.token ?? '';
    ZVFirebase.shootEvent(event);
    close();
    open(`${url}&token=${encodeURIComponent(token)}`);
  };

  const meetNow = (create: typeof healthInstanceMeeting, group_type: number) => async () => {
    close();
    const meeting = await dispatch(create({ group_type }));
    // The partner may have turned to something else meanwhile.
    if (!meeting?.id || store.getState().common.modals.dialog?.type !== 'MEETING') return;
    open(appConfig.create_instance_meeting + meeting.id);
    close();
  };

  const choices: [label: string, onPress: () => void, color: string][] = [
    ['Create Meeting', openPage(Events.IMEETING_CREATEMEETING, appConfig.av_booking_url), colors.primary],
    ['Instant Health Meeting', meetNow(healthInstanceMeeting, 1), colors.primary],
    ['Instant Life Meeting', meetNow(lifeInstanceMeeting, 2), colors.primary],
    [
      'My Booked Meeting',
      openPage(Events.IMEETING_BOOKMEETING, appConfig.av_creating_meting_url),
      colors.accent,
    ],
  ];
  return (
    <DialogCard show={show} onCancel={close} onCross={close}>
      <Logo />
      <View style={styles.rule} />
      <ZVText color={colors.hintColor} style={styles.text}>
        Digitally connect with best Health & Life Expert to solve your customer queries
      </ZVText>
      {choices.map(([label, onPress, color]) => (
        <Pressable
          key={label}
          accessibilityRole="button"
          style={[styles.button, { borderColor: color }]}
          onPress={onPress}
        >
          <ZVText fontType="medium" color={color}>
            {label}
          </ZVText>
        </Pressable>
      ))}
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  rule: { height: 1, alignSelf: 'stretch', marginVertical: 12, backgroundColor: colors.smoke },
  text: { textAlign: 'center', marginBottom: 8 },
  button: {
    alignSelf: 'stretch',
    minHeight: 44,
    marginTop: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
  },
});
