import { partner } from '../../store/partner';
import { ZVFirebase } from '../../utils/analytics';
import { navigate } from '../../utils/navigation';

/** Where a product tag of the server leads. `params` are made at the tap, with the session of that moment. */
export type ProductTagRoute = { event?: string } & (
  | { type: 'web'; params: () => object }
  | { type: 'screen'; screen: string }
  | { type: 'trivonaWebView'; title: string }
);
/** Notifications and carousels have one each. */
export type ProductTagRoutes = Readonly<Record<string, ProductTagRoute>>;

/** Web journeys sell insurance: they take both certifications. */
function isFullyCertified() {
  const { pos_certified, pos_life_certified } = partner() ?? {};
  return !!pos_life_certified && pos_certified !== '0';
}

/** Opens what the table holds for the tag. False when it holds nothing, so that the caller can do something else. */
export function followProductTag(routes: ProductTagRoutes, tag: string | null | undefined): boolean {
  if (!tag || !Object.hasOwn(routes, tag)) return false;
  const route = routes[tag];
  if (route.event) ZVFirebase.shootEvent(route.event);
  if (route.type === 'screen') navigate(route.screen);
  else if (route.type === 'trivonaWebView') navigate('PaymentView', { title: route.title });
  else if (isFullyCertified()) navigate('WebView', route.params());
  else navigate('TrainingContainerScreen');
  return true;
}
