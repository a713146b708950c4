import { colors } from '../../config/colors';
import { Icon } from '../kit/Icon';

type Props = { size?: number };

/** A policy that is paid for, so that its copy can be downloaded. */
export const SuccessSymbol = ({ size = 16 }: Props) => (
  <Icon name="download-for-offline" size={size} color={colors.success} />
);

/** A policy whose payment was taken off the partner's account. */
export const DeductedSymbol = ({ size = 16 }: Props) => (
  <Icon name="remove-circle" size={size} color={colors.error} />
);
