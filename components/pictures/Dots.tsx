import Svg, { Circle } from 'react-native-svg';

/** A corner of fading dots, as a decoration behind a card's text. */
export const Dots = ({ size = 72, color = '#D3DFFF' }: { size?: number; color?: string }) => (
  <Svg width={size} height={size} viewBox="0 0 72 72">
    {Array.from({ length: 36 }, (_, i) => [i % 6, Math.floor(i / 6)])
      .filter(([column, row]) => column + row > 4)
      .map(([column, row]) => (
        <Circle
          key={`${column} ${row}`}
          cx={column * 12 + 6}
          cy={row * 12 + 6}
          r={2}
          fill={color}
          opacity={(column + row - 3) / 7}
        />
      ))}
  </Svg>
);
