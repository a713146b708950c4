import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { Events } from '../../../config/events';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch, useAppSelector } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { getClubPoint } from '../../rewards/actions/club';
import { CardViewEarning } from './CardViewEarning';
import { ZVClub } from './ZVClub';

/** The partner's way through the levels of the club. There is no card while his points are unknown. */
export function Club() {
  const dispatch = useAppDispatch();
  const points = Number(useAppSelector((state) => state.app.club.club_points) ?? NaN);
  useEffect(() => void dispatch(getClubPoint()), [dispatch]);
  if (Number.isNaN(points)) return null;
  return (
    <CardViewEarning
      disabled={false}
      boderColor="#FFF7AB"
      image={<ZVImage name="emoji-events" size={130} color="#F3B24E1F" style={styles.picture} />}
      onPress={() => {
        reportEvent(Events.ZV_CLUB);
        navigate('ContestScreen', { Tag: 0 });
      }}
    >
      <View style={styles.content}>
        <ZVClub points={points} />
        <ZVText style={styles.print}>
          Disclaimer* Points are estimated and may vary upon final calculation post 31st March 2025. please
          contact RM for details.
        </ZVText>
      </View>
    </CardViewEarning>
  );
}

const styles = StyleSheet.create({
  picture: { margin: 10 },
  content: { padding: 16 },
  print: { fontSize: 9 },
});
