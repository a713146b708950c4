import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** A folder that fills the place behind its content, whatever its shape. */
export const FolderPicture = ({ isGrey = false }: { isGrey?: boolean }) => {
  const [back, front] = isGrey ? ['#D5D5D5', '#EFEFEF'] : ['#FFD3A3', '#FFF3E4'];
  return (
    <Svg
      viewBox="0 0 260 200"
      width="100%"
      height="100%"
      preserveAspectRatio="none"
      style={StyleSheet.absoluteFill}
    >
      <Path d="M0 16a14 14 0 0 1 14-14h74l20 20h138a14 14 0 0 1 14 14v30H0z" fill={back} />
      <Path
        d="M0 50a12 12 0 0 1 12-12h236a12 12 0 0 1 12 12v134a14 14 0 0 1-14 14H14a14 14 0 0 1-14-14z"
        fill={front}
      />
    </Svg>
  );
};
