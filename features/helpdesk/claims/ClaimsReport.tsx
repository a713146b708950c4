import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { TextLink } from '../../../components/kit/TextLink';
import { ZVText } from '../../../components/kit/ZVText';
import { appConfig } from '../../../config/appConfig';
import { colors } from '../../../config/colors';
import { call } from '../../../utils/links';

const sections = {
  'Motor Insurance': [
    'Bajaj Allianz',
    'Bharti AXA',
    'Go Digit',
    'HDFC ERGO',
    'ICICI Lombard',
    'IFFCO Tokio',
    'Liberty',
    'New India',
    'Reliance',
    'Royal Sundaram',
    'SBI General',
    'TATA AIG',
    'Universal Sompo',
  ],
  'Health Insurance': ['Apollo Munich', 'HDFC ERGO', 'ICICI Lombard', 'Religare', 'Star'],
} as const;

/** The numbers under which the insurers help with claims. */
export const ClaimsReport = () => (
  <ScrollView contentContainerStyle={styles.content}>
    <CardView>
      {Object.entries(sections).map(([section, insurers]) => (
        <Fragment key={section}>
          <View style={[styles.row, styles.heading]}>
            {[section, 'Claim Support'].map((title) => (
              <ZVText key={title} fontType="bold" color={colors.indigo} style={styles.half}>
                {title}
              </ZVText>
            ))}
          </View>
          {insurers.map((insurer) => (
            <View key={insurer} style={styles.row}>
              <ZVText fontType="medium" style={styles.half}>
                {insurer}
              </ZVText>
              <View style={styles.half}>
                {appConfig.claimHelplines[insurer]?.map((number) => (
                  <TextLink key={number} label={number} onPress={() => void call(number)} />
                ))}
              </View>
            </View>
          ))}
        </Fragment>
      ))}
    </CardView>
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { padding: 14 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#D3DFFF',
  },
  heading: { paddingTop: 8 },
  half: { width: '50%' },
});
