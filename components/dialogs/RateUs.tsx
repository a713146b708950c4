import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { appConfig } from '../../config/appConfig';
import { colors } from '../../config/colors';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { openURL } from '../../utils/links';
import { isIOS } from '../../utils/platform';
import { Icon } from '../kit/Icon';
import { ZVButton } from '../kit/ZVButton';
import { DialogCard } from './DialogCard';

type Props = {
  show: boolean;
  navigation?: { navigate: (route: string, params: { startCount: number }) => void };
};

/** Asks for stars. A partner with few of them is asked what is wrong, the others go to the store. */
export function RateUs({ show, navigation }: Props) {
  const dispatch = useAppDispatch();
  const [starCount, setStarCount] = useState(5);
  const close = () => dispatch(hideModal('RATEUS', { show: false }));
  const rate = () => {
    close();
    if (!isIOS && starCount < 4) navigation?.navigate('FeedBackScreen', { startCount: starCount });
    else void openURL(appConfig.storeUrl[isIOS ? 'ios' : 'android']);
    setStarCount(5);
  };
  return (
    <DialogCard show={show} onCancel={close}>
      <View accessibilityRole="radiogroup" style={styles.stars}>
        {[1, 2, 3, 4, 5].map((star) => (
          <Pressable
            key={star}
            accessibilityRole="radio"
            accessibilityLabel={`${star} of 5 stars`}
            aria-checked={star === starCount}
            onPress={() => setStarCount(star)}
          >
            <Icon name="star" size={44} color={star <= starCount ? colors.accent : colors.lightgray} />
          </Pressable>
        ))}
      </View>
      <View style={styles.button}>
        <ZVButton value="RATE US" onPress={rate} />
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', marginBottom: 16 },
  button: { alignSelf: 'stretch' },
});
