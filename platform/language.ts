import { getLocales } from 'expo-localization';

/** The first of the phone's languages that the app can speak, as a code of two letters. */
export const phoneLanguage = <Code extends string>(known: readonly Code[]): Code | undefined =>
  getLocales()
    .map(({ languageCode }) => known.find((code) => code === languageCode))
    .find(Boolean);
