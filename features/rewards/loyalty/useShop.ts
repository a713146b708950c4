import { useNavigation } from '@react-navigation/native';

import { useSubmit } from '../../../components/kit/useSubmit';
import { Events } from '../../../config/events';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch } from '../../../store';
import { navigate, useOwnScreen } from '../../../utils/navigation';
import { getLoyaltyUrl } from '../actions/coins';

type Options = {
  /** The shop takes the screen's place, so that back leads to the one below. */
  replaces?: boolean;
  /** Sent once the shop is open. */
  event?: string;
};

/** The way into the loyalty shop. It stays closed if the partner has turned to another screen before the link came. */
export function useShop({ replaces = false, event = Events.LOYALTY_REDEEM_COIN }: Options = {}) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { replace } = useOwnScreen();
  const openPage = (url: string) =>
    (replaces ? replace : navigate)('WebView', { title: '', url, disableReload: true });
  const { submit: openShop, isSubmitting: isOpening } = useSubmit(async () => {
    const reply = await dispatch(getLoyaltyUrl());
    if (!reply || !navigation.isFocused()) return;
    openPage(reply.url);
    reportEvent(event);
  });
  return { openShop, openPage, isOpening };
}
