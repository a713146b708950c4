import { fireEvent, render, screen as shown } from '@testing-library/react-native';
import { Text } from 'react-native';

import { screen } from '../utils/screen';
import { ScreenFrame } from './ScreenFrame';

test('a screen whose code did not load comes with the next try, and at once from then on', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // React tells of the failed load
  const load = jest.fn().mockRejectedValueOnce(new Error('No connection'));
  load.mockResolvedValue(() => <Text>Here it is</Text>);
  const Late = screen(load);
  const frame = (
    <ScreenFrame>
      <Late />
    </ScreenFrame>
  );
  render(frame);
  fireEvent.press(await shown.findByText('Try again'));
  await shown.findByText('Here it is');

  render(frame);
  shown.getByText('Here it is');
  expect(load).toHaveBeenCalledTimes(2);
});
