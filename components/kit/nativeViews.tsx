import { type ReactElement } from 'react';
import { View, type ViewProps } from 'react-native';

import { WebPage } from '../../platform/WebPage';

/** A bare web page without a session, and what is shown while it loads. */
export const ZVWebView = ({ url, loading }: { url: string; loading?: ReactElement }) => (
  <WebPage url={url} spinner={loading} />
);

/** The frame for a list of inspections. */
export const InspectionListView = (props: ViewProps) => <View {...props} />;
