import { StyleSheet, View } from 'react-native';

import { Cells, ListCard } from '../../../components/cards/ListCard';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { InsurerMark } from '../../../components/pictures/InsurerMark';
import { colors } from '../../../config/colors';
import { readTexts } from '../../../utils/rows';
import { RECOMMEND_INSURER_ICONS } from './recommendations';
import { getObjFromId, STATUS_DATA } from './vocabularies';

type Props = {
  title?: string;
  statusId?: number;
  values: Record<string, string>;
  insurer?: string[];
  /** Without a report there is nothing to share or to download. */
  hasReport: boolean;
  onShare: () => void;
  onDownload: () => void;
};

/** The marks of those insurers that have one, three to a row. */
function Insurers({ names }: { names: string[] }) {
  const known = names.filter((name) => Object.hasOwn(RECOMMEND_INSURER_ICONS, name));
  return (
    known.length > 0 && (
      <View style={styles.insurers}>
        {known.map((name) => (
          <View key={name} style={styles.insurer}>
            <InsurerMark name={RECOMMEND_INSURER_ICONS[name]} size={40} />
          </View>
        ))}
      </View>
    )
  );
}

/** What to offer a lead in one line of business. */
export const RecommendCard = ({
  title,
  statusId,
  values,
  insurer,
  hasReport,
  onShare,
  onDownload,
}: Props) => (
  <ListCard>
    <View style={styles.head}>
      <ZVText fontType="bold" size="large" style={styles.title}>
        {title}
      </ZVText>
      <View style={styles.chip}>
        <ZVText size="small" fontType="medium" color={colors.accent}>
          {getObjFromId(statusId, STATUS_DATA)?.label}
        </ZVText>
      </View>
    </View>
    <Insurers names={readTexts(insurer)} />
    <View style={styles.values}>
      <Cells values={values} />
    </View>
    {hasReport && (
      <View style={styles.buttons}>
        <View style={styles.button}>
          <ZVTouchButton
            value="Share"
            leftIcon="share"
            buttonType="wired"
            marginHorizontal={0}
            onPress={onShare}
          />
        </View>
        <View style={styles.button}>
          <ZVTouchButton
            value="Download"
            leftIcon="file-download"
            marginHorizontal={0}
            onPress={onDownload}
          />
        </View>
      </View>
    )}
  </ListCard>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  values: { marginTop: 12 },
  title: { flex: 1 },
  chip: {
    minWidth: 60,
    minHeight: 26,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: '#E9EFFC',
  },
  insurers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#E9EDF7',
  },
  insurer: { width: '33.3%', padding: 8, alignItems: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1 },
});
