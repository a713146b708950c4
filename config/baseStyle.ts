import { Platform, type ViewStyle } from 'react-native';

import { colors } from './colors';

const iosShadow: ViewStyle = {
  shadowColor: colors.black,
  shadowOpacity: 0.5,
  shadowRadius: 2,
  shadowOffset: { width: 0, height: 1 },
};

/** Style records that several screens share. */
export const baseStyle = {
  /** The shadow of a card. A browser draws it as iOS does, since it knows no elevation. */
  shadow: Platform.select<ViewStyle>({
    ios: iosShadow,
    web: { boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)' },
    default: { elevation: 3 },
  }),
  topContainerView: {
    backgroundColor: '#FDFEFF',
    borderRadius: 40,
    margin: 10,
    padding: 10,
    borderColor: '#D3D3D3',
    ...(Platform.OS === 'ios' && iosShadow),
  },
  scrollViewBackground: { backgroundColor: '#fff', width: '100%', height: '100%' },
  activeDatePickerText: {
    dateInput: { borderWidth: 0, height: 13, alignItems: 'flex-start' },
    disabled: { backgroundColor: '#FFF' },
    dateText: { color: colors.accent, fontSize: 10.5, backgroundColor: '#FFF' },
    placeholderText: { alignSelf: 'flex-start', color: colors.hintColor, fontSize: 10.5 },
    btnTextConfirm: { color: colors.hintColor },
    btnTextCancel: { color: colors.hintColor },
    dateTouchBody: { width: '100%', height: 13, backgroundColor: '#FFF' },
  },
} as const;
