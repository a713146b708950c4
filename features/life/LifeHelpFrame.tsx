import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardScroll } from '../../platform/KeyboardScroll';
import { CallView } from './CallView';
import { ConnectView } from './ConnectView';

type Props = {
  children: ReactNode;
  /** What stands over or under the page and doesn't scroll with it. */
  above?: ReactNode;
  behind?: ReactNode;
};

/** A page about life insurance, with the ways to an expert on top. */
export function LifeHelpFrame({ children, above, behind }: Props) {
  const [modelShowCall, setModelShowCall] = useState(false);
  return (
    <View style={styles.screen}>
      {behind}
      <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <ConnectView onPress={() => setModelShowCall(true)} />
        {children}
      </KeyboardScroll>
      {above}
      <CallView show={modelShowCall} onPress={() => setModelShowCall(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#F8FAFF' },
  page: { flexGrow: 1, padding: 16, gap: 16 },
});
