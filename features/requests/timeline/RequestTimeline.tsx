import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { ZVText } from '../../../components/kit/ZVText';
import { RowGuard } from '../../../components/list/RowGuard';
import { colors } from '../../../config/colors';
import { KeyboardScroll, type ScrollHandle } from '../../../platform/KeyboardScroll';
import { share } from '../../../platform/share';
import { readRows } from '../../../utils/rows';
import type { PolicyIssuanceTicket, TicketFollowup } from '../slices/records';
import { Downloads } from './Downloads';
import { FollowupCard } from './FollowupCard';
import { answered, directPaymentPhoto, type PhotoFields, quotationPhoto, replyAreaOf } from './followupReply';
import { ReplyArea } from './ReplyArea';
import { RequestSummary } from './RequestSummary';
import { directPaymentSummary, quotationSummary, type Summary } from './summary';

type Kind = {
  summaryOf: (item: PolicyIssuanceTicket, isOpen: boolean) => Summary;
  photoFields: PhotoFields;
};
const quotation: Kind = { summaryOf: quotationSummary, photoFields: quotationPhoto };
const directPayment: Kind = { summaryOf: directPaymentSummary, photoFields: directPaymentPhoto };

type Props = Kind & {
  item: PolicyIssuanceTicket;
  /** Not done with yet: the partner can answer the last news. */
  isOpen: boolean;
};

const shareLink = (message: string) => share({ message });

/** What became of a request so far, the oldest news first. */
function RequestTimeline({ item, isOpen, summaryOf, photoFields }: Props) {
  const page = useRef<ScrollHandle>(null);
  const followups = readRows<TicketFollowup>(item.followups);

  const renderBody = (followup: TicketFollowup, place: number) => {
    if (place === 0) return <RequestSummary {...summaryOf(item, isOpen)} />;
    if (place === 1) return <ZVText>{followup.title}</ZVText>;
    const { comment } = followup;
    const takesAnswer = isOpen && place === followups.length - 1;
    const isShared = takesAnswer && replyAreaOf(item, followup) === 'payment';
    const files = readRows<{ file?: string }>(followup.attached_attachments);
    return (
      <>
        {!!comment &&
          (isShared ? (
            <ZVText
              accessibilityRole="button"
              accessibilityHint="Shares this text"
              color={colors.accent}
              onPress={() => shareLink(comment)}
            >
              {comment}
            </ZVText>
          ) : (
            <ZVText>{comment}</ZVText>
          ))}
        {files.length > 0 && <Downloads heading="Attached Documents" files={files.map(({ file }) => file)} />}
        {takesAnswer && answered.has(item) && <ZVText fontType="medium">Your answer has been sent.</ZVText>}
        {takesAnswer && !answered.has(item) && (
          <ReplyArea
            item={item}
            followup={followup}
            photoFields={photoFields}
            scrollToFooter={() => page.current?.scrollToEnd({ animated: true })}
          />
        )}
      </>
    );
  };

  if (!followups.length) return <PlainEmptyMessage />;
  return (
    <KeyboardScroll
      ref={(view) => void (page.current = view)}
      style={styles.page}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
    >
      {followups.map((followup, place) => (
        <RowGuard
          key={place}
          row={followup}
          render={() => (
            <FollowupCard
              followup={followup}
              isOpenAtFirst={place === 0 || (isOpen && place === followups.length - 1)}
            >
              {renderBody(followup, place)}
            </FollowupCard>
          )}
        />
      ))}
    </KeyboardScroll>
  );
}

type Route = RouteProp<{ Request: { item?: PolicyIssuanceTicket } | undefined }>;

const timeline = (kind: Kind, isOpen: boolean) =>
  function RequestScreen() {
    const item = useRoute<Route>().params?.item;
    return item ? <RequestTimeline {...kind} item={item} isOpen={isOpen} /> : <PlainEmptyMessage />;
  };

export const RequestDetailsOpen = timeline(quotation, true);
export const RequestDetailsOffLine = timeline(quotation, false);
export const RequestDetailsOpenPolicy = timeline(directPayment, true);
export const RequestDetailsClosePolicy = timeline(directPayment, false);

const styles = StyleSheet.create({
  page: { backgroundColor: '#F1F5FB' },
  content: { padding: 12 },
});
