import { View } from 'react-native';

import { TextBox } from '../../../components/kit/TextBox';
import { TextViewer } from '../../../components/kit/TextViewer';
import type { SearchParams } from '../../../components/list-picker/SearchView';
import { LIST_CODES } from '../../../services/lists/codes';
import { navigate } from '../../../utils/navigation';
import { type Detail, type NewValue, typed } from './endorsement';

type Props = { detail: Detail; present?: string; value?: NewValue; onChange: (value: NewValue) => void };

/** One of several details that are changed together: what the policy says now, and what it is to say. */
export function DetailFields({ detail, present, value, onChange }: Props) {
  const { label, clean = (text: string) => text, input, isRelation } = detail;
  const pickRelation = () => {
    const params: SearchParams = {
      type: LIST_CODES.NOMINEE_RELATION,
      callback: ({ name }) => onChange(typed(String(name))),
    };
    navigate('Search', params);
  };
  return (
    <View>
      <TextBox header={label} isEdit={false} value={present} placeholder="Current Value" />
      {isRelation ? (
        <TextViewer
          value={value?.shown}
          placeholder="New details updation"
          hasChevron
          onPress={pickRelation}
        />
      ) : (
        <TextBox
          value={value?.shown}
          placeholder="New details updation"
          onChangeText={(text) => onChange(typed(clean(text)))}
          textinputProps={{ accessibilityLabel: `New ${label}`, ...input }}
        />
      )}
    </View>
  );
}
