import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { useAppDispatch } from '../../../store';
import { useOwnScreen } from '../../../utils/navigation';
import { resetVideoLife, videpVerification } from '../actions/video';
import { LifeVideoRequest } from './LifeVideoRequest';
import { RequestVideoUpload } from './RequestVideoUpload';

const tabs = {
  Open: { title: 'Raise Request', params: { openFolder: true, closeFolder: false, filterSearch: 'Open' } },
  Close: { title: 'Request Status', params: { openFolder: false, closeFolder: true, filterSearch: 'Close' } },
} as const;
export type LifeVideoParams = (typeof tabs)[keyof typeof tabs]['params'];
export const REQUEST_STATUS = tabs.Close.params;

/** Begins the video check of a life policy, and tells what became of the earlier ones. */
export function LifeVideo() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const ownScreen = useOwnScreen();
  const params = useRoute().params as Partial<LifeVideoParams> | undefined;
  const shown = params?.filterSearch === 'Close' ? 'Close' : 'Open';
  useEffect(() => void dispatch(resetVideoLife()), [dispatch]);

  const search = async (...document: Parameters<typeof videpVerification>) => {
    const reply = await dispatch(videpVerification(...document));
    if (reply?.response) ownScreen.open('LifeVideoInstruction');
    return !!reply?.response;
  };
  const choose = (tab: keyof typeof tabs) => {
    if (tab === 'Open') dispatch(resetVideoLife());
    if (tab !== shown) navigation.setParams(tabs[tab].params);
  };

  return (
    <View style={styles.screen}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {(['Open', 'Close'] as const).map((tab) => {
          const isChosen = tab === shown;
          return (
            <Pressable
              key={tab}
              accessibilityRole="tab"
              accessibilityLabel={tabs[tab].title}
              aria-selected={isChosen}
              style={styles.tab}
              onPress={() => choose(tab)}
            >
              <View style={styles.folder}>
                <IconDisc
                  icon={isChosen ? 'folder-open' : 'folder'}
                  size={isChosen ? 64 : 48}
                  color={colors.primary}
                  background={isChosen ? colors.white : '#FFFFFF80'}
                />
              </View>
              <ZVText
                size={isChosen ? 'large' : 'medium'}
                fontType={isChosen ? 'bold' : 'regular'}
                color={colors.white}
              >
                {tabs[tab].title}
              </ZVText>
            </Pressable>
          );
        })}
      </View>
      {shown === 'Open' ? <RequestVideoUpload search={search} /> : <LifeVideoRequest search={search} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.inspectionBlue },
  tabs: { flexDirection: 'row', paddingVertical: 12 },
  tab: { flex: 1, alignItems: 'center', gap: 4 },
  folder: { height: 64, justifyContent: 'center' },
});
