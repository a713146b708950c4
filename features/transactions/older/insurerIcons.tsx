import type { ComponentType, ReactElement } from 'react';
import { View, type ViewProps } from 'react-native';

import { InsurerMark } from '../../../components/pictures/InsurerMark';
import { text } from '../../../utils/strings';

type Drawing = ComponentType<{ size: number }>;

const drawingOf = (name?: string): Drawing =>
  function Drawing({ size }) {
    return <InsurerMark name={name} size={size} />;
  };

/** Draws an insurer's mark at any size. */
export const getInsurerIcon = (Mark: Drawing, height = 55, width = 60, props: ViewProps = {}) => (
  <View {...props} style={[{ height, width, alignItems: 'center', justifyContent: 'center' }, props.style]}>
    <Mark size={Math.min(height, width)} />
  </View>
);

/** The marks by the key words that the older services send, for `getInsurerIcon`. */
const insurerDrawings: Record<string, Drawing> = Object.fromEntries(
  [
    ...['digit', 'icici', 'bajaj', 'hdfc', 'newindia', 'united', 'shriram', 'magma', 'oriental'],
    ...['reliance', 'royal', 'sbi', 'liberty', 'iffco', 'pnb', 'tata', 'india'],
  ].map((name) => [name, drawingOf(name)]),
);

export const INSURER_ICONS: Record<string, ReactElement | undefined> = Object.fromEntries(
  Object.entries(insurerDrawings).map(([name, Mark]) => [name, getInsurerIcon(Mark)]),
);
const unnamed = getInsurerIcon(drawingOf());

/** Only a whole key word has a mark; a row without an insurer gets a general one. */
export const iconOf = (insurer?: string | null) =>
  insurer ? INSURER_ICONS[text(insurer).toLowerCase()] : unnamed;
