import { colors } from '../../config/colors';
import { Spinner } from '../../platform/Spinner';
import { isIOS } from '../../utils/platform';
import { ZVActivityIndicator } from './ZVActivityIndicator';

/** Shows that a list is on its way: iOS has a spinner in the page, elsewhere an overlay covers the screen. */
export const ScreenBusy = ({ isLoading }: { isLoading: boolean }) =>
  isIOS ? (
    isLoading && <Spinner size="large" color={colors.primary} />
  ) : (
    <ZVActivityIndicator isLoading={isLoading} />
  );
