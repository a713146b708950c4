// Each face is a file of its own; a package's index would bring them all twice.
import materialIcons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialIcons.ttf';
import montserratLight from '@expo-google-fonts/montserrat/300Light/Montserrat_300Light.ttf';
import montserratRegular from '@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf';
import montserratMedium from '@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf';
import montserratSemiBold from '@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf';
import montserratBold from '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf';
import poppinsThin from '@expo-google-fonts/poppins/100Thin/Poppins_100Thin.ttf';
import poppinsThinItalic from '@expo-google-fonts/poppins/100Thin_Italic/Poppins_100Thin_Italic.ttf';
import poppinsExtraLight from '@expo-google-fonts/poppins/200ExtraLight/Poppins_200ExtraLight.ttf';
import poppinsExtraLightItalic from '@expo-google-fonts/poppins/200ExtraLight_Italic/Poppins_200ExtraLight_Italic.ttf';
import poppinsLight from '@expo-google-fonts/poppins/300Light/Poppins_300Light.ttf';
import poppinsLightItalic from '@expo-google-fonts/poppins/300Light_Italic/Poppins_300Light_Italic.ttf';
import poppinsRegular from '@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf';
import poppinsItalic from '@expo-google-fonts/poppins/400Regular_Italic/Poppins_400Regular_Italic.ttf';
import poppinsMedium from '@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf';
import poppinsMediumItalic from '@expo-google-fonts/poppins/500Medium_Italic/Poppins_500Medium_Italic.ttf';
import poppinsSemiBold from '@expo-google-fonts/poppins/600SemiBold/Poppins_600SemiBold.ttf';
import poppinsSemiBoldItalic from '@expo-google-fonts/poppins/600SemiBold_Italic/Poppins_600SemiBold_Italic.ttf';
import poppinsBold from '@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf';
import poppinsBoldItalic from '@expo-google-fonts/poppins/700Bold_Italic/Poppins_700Bold_Italic.ttf';
import poppinsExtraBold from '@expo-google-fonts/poppins/800ExtraBold/Poppins_800ExtraBold.ttf';
import poppinsExtraBoldItalic from '@expo-google-fonts/poppins/800ExtraBold_Italic/Poppins_800ExtraBold_Italic.ttf';
import poppinsBlack from '@expo-google-fonts/poppins/900Black/Poppins_900Black.ttf';
import poppinsBlackItalic from '@expo-google-fonts/poppins/900Black_Italic/Poppins_900Black_Italic.ttf';

/** The font files by the name under which texts ask for them: the face of the app's texts. */
export const textFaces: Record<string, number> = {
  'Montserrat-Light': montserratLight,
  'Montserrat-Regular': montserratRegular,
  'Montserrat-Medium': montserratMedium,
  'Montserrat-SemiBold': montserratSemiBold,
  'Montserrat-Bold': montserratBold,
};

export const iconFace = { MaterialIcons: materialIcons };

/** Faces that only few screens use. */
export const rareFaces: Record<string, number> = {
  'Poppins-Thin': poppinsThin,
  'Poppins-ThinItalic': poppinsThinItalic,
  'Poppins-ExtraLight': poppinsExtraLight,
  'Poppins-ExtraLightItalic': poppinsExtraLightItalic,
  'Poppins-Light': poppinsLight,
  'Poppins-LightItalic': poppinsLightItalic,
  'Poppins-Regular': poppinsRegular,
  'Poppins-Italic': poppinsItalic,
  'Poppins-Medium': poppinsMedium,
  'Poppins-MediumItalic': poppinsMediumItalic,
  'Poppins-SemiBold': poppinsSemiBold,
  'Poppins-SemiBoldItalic': poppinsSemiBoldItalic,
  'Poppins-Bold': poppinsBold,
  'Poppins-BoldItalic': poppinsBoldItalic,
  'Poppins-ExtraBold': poppinsExtraBold,
  'Poppins-ExtraBoldItalic': poppinsExtraBoldItalic,
  'Poppins-Black': poppinsBlack,
  'Poppins-BlackItalic': poppinsBlackItalic,
};
