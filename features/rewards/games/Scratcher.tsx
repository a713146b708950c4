import { useRef, useState } from 'react';
import { type GestureResponderEvent, Platform, View } from 'react-native';
import Svg, { Circle, Defs, G, Mask, Path, Rect } from 'react-native-svg';

import { heightScale, widthScale } from '../../../utils/scale';
import { createCoverage } from './coverage';

export const CARD = { width: widthScale(160), height: heightScale(180) };
const BRUSH = widthScale(25);
/** How much of the cover, in percent, has to be gone before the rest goes by itself. */
const ENOUGH = 10;

/** What hides a card; `path` is where the finger has scratched it off. */
export const CardCover = ({ path }: { path?: string }) => (
  <Svg {...CARD}>
    {path && (
      <Defs>
        <Mask id="scratched" maskUnits="userSpaceOnUse" x={0} y={0} {...CARD}>
          <Rect {...CARD} fill="#fff" />
          <Path
            d={path}
            fill="none"
            stroke="#000"
            strokeWidth={BRUSH}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Mask>
      </Defs>
    )}
    <G mask={path && 'url(#scratched)'}>
      <Rect {...CARD} fill="#3E76D9" />
      {[0.12, 0.5, 0.88].map((x, column) =>
        [0.1, 0.37, 0.63, 0.9].map((y, row) => (
          <Circle
            key={`${x} ${y}`}
            cx={x * CARD.width}
            cy={y * CARD.height}
            r={(column + row) % 2 ? 8 : 15}
            fill="#5B90EC"
          />
        )),
      )}
      <G x={CARD.width / 2 - 32} y={CARD.height / 2 - 32}>
        <Circle cx={32} cy={32} r={36} fill="#FDCAA1" />
        <Path d="M14 28h36v26H14zM11 19h42v10H11z" fill="#F27F21" />
        <Path
          d="M29 19h6v35h-6zM32 19c-6-14-18-8-12-2 3 3 12 2 12 2s9 1 12-2c6-6-6-12-12 2z"
          fill="#FFF3D2"
        />
      </G>
    </G>
  </Svg>
);

/** Else a browser takes a finger that scratches for one that scrolls, or pulls the page down to load it anew. */
const held: object | false = Platform.OS === 'web' && { touchAction: 'none' };

type Props = { is_scratched?: boolean; /** Enough of the cover is gone. */ onAction?: () => void };

/** A cover that the finger scratches off. */
export function Scratcher({ is_scratched = false, onAction }: Props) {
  const [isHidden, setHidden] = useState(is_scratched);
  const [path, setPath] = useState('');
  const [coverage] = useState(() => createCoverage(CARD.width, CARD.height, BRUSH));
  const isDone = useRef(false);
  if (isHidden) return null;

  const touch = ({ nativeEvent }: GestureResponderEvent, isFirst: boolean) => {
    const { locationX: x, locationY: y } = nativeEvent;
    setPath((before) => before + (isFirst ? `M${x} ${y}h.1` : `L${x} ${y}`));
    if (isDone.current || coverage(x, y) <= ENOUGH) return;
    isDone.current = true;
    setHidden(true);
    onAction?.();
  };
  return (
    <View>
      <View pointerEvents="none">
        <CardCover path={path} />
      </View>
      <View
        accessibilityLabel="Scratch here"
        style={[{ position: 'absolute', ...CARD }, held]}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => touch(event, true)}
        onResponderMove={(event) => touch(event, false)}
      />
    </View>
  );
}
