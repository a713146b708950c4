import { type ReactNode, useState } from 'react';

import { colors } from '../../config/colors';
import { Image } from '../../platform/Image';

type Props = {
  uri?: string | null;
  size: number;
  /** In its place while there is none, or none that can be shown. */
  children: ReactNode;
};

/** Somebody's photo, as a circle. */
export function Photo({ uri, size, children }: Props) {
  const [missing, setMissing] = useState<string>();
  if (!uri || uri === missing) return children;
  return (
    <Image
      source={{ uri }}
      style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: colors.smoke }}
      onError={() => setMissing(uri)}
    />
  );
}
