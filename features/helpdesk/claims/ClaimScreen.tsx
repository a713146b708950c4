import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { tabTrack } from '../../../components/list/TransactionListScreen';
import { TabBar } from '../../../components/search/TabBar';
import { Events } from '../../../config/events';
import { ZVFirebase } from '../../../utils/analytics';
import { ClaimsReport } from './ClaimsReport';
import { RaiseIssueScreen } from './RaiseIssueScreen';

const tabs = [
  { id: 0, title: 'Raise Issue', event: Events.RAISE_ISSUE_TAB, Content: RaiseIssueScreen },
  { id: 1, title: 'Claim Helpline', event: Events.CLAIM_HELPLINE_TAB, Content: ClaimsReport },
];

/** Help with a claim: from the back office, or from the insurer himself. */
export function ClaimScreen() {
  const [{ Content }, setTab] = useState(tabs[0]);
  return (
    <View style={styles.screen}>
      <TabBar
        tabData={tabs}
        containerStyle={[tabTrack, styles.tabs]}
        onChange={(tab) => {
          setTab(tab);
          ZVFirebase.shootEvent(tab.event);
        }}
      />
      <Content />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  tabs: { marginTop: 10 },
});
