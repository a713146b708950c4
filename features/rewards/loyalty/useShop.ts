import { useSubmit } from '../../../components/kit/useSubmit';
import { Events } from '../../../config/events';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch } from '../../../store';
import { useOwnScreen } from '../../../utils/navigation';
import { getLoyaltyUrl } from '../actions/coins';

type Options = {
  /** The shop takes the screen's place, so that back leads to the one below. */
  replaces?: boolean;
  /** Sent once the shop is open. */
  event?: string;
};

/** The way into the loyalty shop. */
export function useShop({ replaces = false, event = Events.LOYALTY_REDEEM_COIN }: Options = {}) {
  const dispatch = useAppDispatch();
  const { isOpen, open, replace } = useOwnScreen();
  const openPage = (url: string) =>
    (replaces ? replace : open)('WebView', { title: '', url, disableReload: true });
  const { submit: openShop, isSubmitting: isOpening } = useSubmit(async () => {
    const reply = await dispatch(getLoyaltyUrl());
    if (!reply || !isOpen()) return;
    openPage(reply.url);
    reportEvent(event);
  });
  return { openShop, openPage, isOpening };
}
