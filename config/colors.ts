// Roles that share a base colour stay equal.
const orange = '#fc8704';
const grey = '#a9a69f';
const darkGrey = '#908d87';

export const colors = {
  black: '#000000',
  smoke: '#EEEEEE',
  white: '#FFFFFF',
  lightgray: '#ABABAB',
  lightishgray: '#9D9D9D',
  indigo: '#003563',
  primary: orange,
  skyBlue: '#53C6C0',
  primaryDark: '#ee8022',
  accent: '#3C79FF',
  activeButton: orange,
  activeButtonBorderColor: orange,
  activeButtonTextColor: '#FFFFFF',
  inActiveButton: grey,
  inActiveButtonBorderColor: grey,
  inActiveButtonTextColor: darkGrey,
  error: '#ff4444',
  success: '#43a10f',
  shadow: '#0000001a',
  hintColor: darkGrey,
  textColor: '#585651',
  inspectionBlue: '#0089cc',
  adviserStatus: '#FFA82E',
} as const;

export default colors;
