import { useRoute } from '@react-navigation/native';

type Params = { queryParams?: { item?: unknown; queryParams?: Params['queryParams'] } };

/** The record that a screen of the catalogue is about. A plan hands its own parameters on to the similar plans. */
export function useItem<Item extends object>() {
  const given = (useRoute().params as Params | undefined)?.queryParams;
  const item = given?.queryParams?.item ?? given?.item;
  return typeof item === 'object' ? (item as Item | null) : null;
}
