// They load with the app's `accountScreens`, which adds what they share with the second product line.
export { DeleteAccount } from './DeleteAccount';
export { ChangePasswordScreen } from './forms/ChangePasswordScreen';
export {
  BankDetails,
  BusinessDetailsScreen,
  GstnDetailsScreen,
  PersonalDetailsScreen,
} from './forms/DetailScreen';
export { NumberMainScreen } from './NumberMainScreen';
export { PosDocuments } from './PosDocuments';
export { ProfileScreen } from './profile/ProfileScreen';
export { Search } from './Search';
