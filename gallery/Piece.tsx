import { type ReactNode } from 'react';
import { View } from 'react-native';

import { ZVText } from '../components/kit/ZVText';

/** Names what stands under it. */
export const Piece = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ gap: 6 }}>
    <ZVText size="small" fontType="medium" color="#8A94A6">
      {name}
    </ZVText>
    {children}
  </View>
);
