import { lazy, Suspense, type ComponentProps } from 'react';
import { View } from 'react-native';

const Loaded = lazy(async () => ({ default: (await import('react-native-element-dropdown')).Dropdown }));

/** A field with a list of choices. The library is heavy, so its code loads with the first field that is shown. */
export const Dropdown = (props: ComponentProps<typeof Loaded>) => (
  <Suspense fallback={<View style={props.style} />}>
    <Loaded {...props} />
  </Suspense>
);
