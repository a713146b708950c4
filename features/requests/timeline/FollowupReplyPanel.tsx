import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextArea } from '../../../components/kit/TextArea';
import { ZVButton } from '../../../components/kit/ZVButton';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { useFormFiles } from '../../../components/useFormFiles';
import { shrinkPhoto } from '../../../platform/crop';
import type { PickedFile } from '../../../platform/pickers';
import { PhotoGrid, photosOf } from '../PhotoGrid';

type Props = {
  /** The heading above the comment. */
  remarkTitle?: string;
  onSubmit: (comment: string, photos: PickedFile[]) => void;
  /** Called once there is something new to see at the foot of the page. */
  scrollToFooter?: () => void;
};

/** The partner's answer on a request: a comment, and photos if he likes. */
export function FollowupReplyPanel({ remarkTitle = 'Remarks', onSubmit, scrollToFooter }: Props) {
  const [comment, setComment] = useState('');
  const form = useFormFiles(shrinkPhoto);
  const scroll = useEffectEvent(() => scrollToFooter?.());
  useEffect(() => {
    const timer = setTimeout(() => scroll(), 300);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.form}>
      <TextArea header={remarkTitle} maxLength={200} height={90} value={comment} onChangeText={setComment} />
      <ZVText size="small">Attach any supporting document</ZVText>
      <PhotoGrid form={form} most={5} />
      <ZVTouchButton
        value="Submit"
        active={comment.length >= 2 && form.isReady}
        onPress={() => onSubmit(comment, photosOf(form))}
      />
    </View>
  );
}

/** The same, but only opened when the partner wants other quotes; closing it drops what stands in it. */
export function ModificationPanel(props: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.form}>
      <ZVButton
        value="Request Quote Modification"
        buttonType={isOpen ? 'wired' : 'solid'}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen && <FollowupReplyPanel {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 10 } });
