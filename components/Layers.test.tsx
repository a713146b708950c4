import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { type ComponentProps, type ReactNode } from 'react';
import { Text } from 'react-native';

import { onDismissKey } from '../platform/backButton';
import { Layer, Layers } from './Layers';
import { DialogGuard } from './ModalRoot';

jest.mock('../platform/backButton', () => ({ onDismissKey: jest.fn() }));
jest.mock('../utils/toast', () => ({ showToast: jest.fn() }));

/** A screen of a navigator that can be covered by another one. */
function makeScreen() {
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => (listeners.add(listener), () => {}),
  } as unknown as ComponentProps<typeof NavigationContext>['value'];
  return {
    Screen: ({ children }: { children: ReactNode }) => (
      <NavigationContext value={navigation}>{children}</NavigationContext>
    ),
    focus: (value: boolean) =>
      act(() => {
        isFocused = value;
        for (const listener of listeners) listener();
      }),
  };
}

/** What lies over the app, from the lowest to the highest. */
const layers = () =>
  screen.queryAllByText(/^over/, { includeHiddenElements: true }).map(({ props }) => props.children);

/** Pressing back, as the phone tells it to the newest listener that has not stopped. */
let back: (() => void)[];
beforeEach(() => {
  back = [];
  jest.mocked(onDismissKey).mockImplementation((handler) => {
    back.push(handler);
    return () => void back.splice(back.indexOf(handler), 1);
  });
});

test('a busy overlay lies below dialogs, the app’s dialogs over those of a screen, whichever came first', () => {
  const { Screen, focus } = makeScreen();
  const pressed: string[] = [];
  const layer = (name: string, more?: ReactNode, isBusy?: boolean) => (
    <Layer isBusy={isBusy} onBack={() => pressed.push(name)}>
      <Text>{name}</Text>
      {more}
    </Layer>
  );
  const app = (isBoxOpen: boolean) => (
    <Layers>
      <Text>The screen</Text>
      {isBoxOpen && layer('over all: a message')}
      <Screen>
        {layer('over the screen: a form', layer('over the form: busy', undefined, true))}
        {layer('over the screen: busy', undefined, true)}
      </Screen>
    </Layers>
  );
  render(app(true));
  expect(layers()).toEqual([
    'over the screen: busy',
    'over the screen: a form',
    'over the form: busy',
    'over all: a message',
  ]);
  expect(screen.queryByText('The screen')).toBeNull(); // for a screen reader
  back.forEach((press) => press());
  screen.rerender(app(false));
  back.forEach((press) => press());
  expect(pressed).toEqual(['over all: a message', 'over the form: busy']);

  focus(false);
  expect(screen.getByText('The screen')).toBeVisible();
  expect(back).toEqual([]);
  focus(true);
  expect(screen.getByText('over the form: busy')).toBeVisible();
});

test('a fault in a layer costs only what it was written in', () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  const Broken = () => {
    throw new Error('no data');
  };
  const close = jest.fn();
  render(
    <Layers>
      <Text>The screen</Text>
      <DialogGuard onFailure={close}>
        <Layer>
          <Broken />
        </Layer>
      </DialogGuard>
    </Layers>,
  );
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.getByText('The screen')).toBeVisible();
});
