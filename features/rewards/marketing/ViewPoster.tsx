import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { useSubmit } from '../../../components/kit/useSubmit';
import { Events } from '../../../config/events';
import { ZVFirebase } from '../../../utils/analytics';
import { isIOS } from '../../../utils/platform';
import { ChildItem } from './ChildItem';
import { savePoster, sharePoster } from './picture';

type Params = { queryParams?: { thumbPath?: string } } | undefined;

/** A poster with the partner's name, ready to go out. */
export function ViewPoster() {
  const picture = useRoute<RouteProp<{ ViewPoster: Params }>>().params?.queryParams?.thumbPath;
  const { submit: save } = useSubmit(savePoster);
  if (!picture) return <PlainEmptyMessage />;
  const share = () => {
    ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_VIEWPOSTER_SHARE);
    void sharePoster(picture);
  };
  const download = () => {
    ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_VIEWPOSTER_DOWNLOAD);
    void save(picture);
  };
  return (
    <View style={styles.page}>
      <ChildItem uri={picture} onDownload={isIOS ? share : download} onShare={share} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: '3.5%', paddingTop: 14, backgroundColor: '#282828' },
});
