import { useState } from 'react';

import { IconDisc } from '../../../components/pictures/IconDisc';
import { Image } from '../../../platform/Image';

type Props = { uri?: string | null; size: number };

/** A partner's picture; without one, and where it doesn't load, a drawn one. */
export function Portrait({ uri, size }: Props) {
  const [hasFailed, setFailed] = useState(false);
  return uri && !hasFailed ? (
    <Image
      source={{ uri }}
      onError={() => setFailed(true)}
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  ) : (
    <IconDisc icon="person" size={size} color="#5989DE" background="#E2EAFF" />
  );
}
