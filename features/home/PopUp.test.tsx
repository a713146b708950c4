import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { late } from '../../utils/screen';
import { PopUp } from './PopUp';

test('pop-ups show one after the other, and one that did not load holds back neither the next nor a new try', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // React tells of the failed load
  jest.spyOn(console, 'warn').mockImplementation();
  const load = jest.fn().mockRejectedValueOnce(new Error('No connection'));
  load.mockResolvedValue(() => <Text>The form</Text>);
  const Form = late(load);
  const Home = () => {
    const [isFormOpen, setFormOpen] = useState(true);
    const [isSurveyOpen, setSurveyOpen] = useState(true);
    return (
      <>
        <Text onPress={() => setFormOpen(true)}>Open the form</Text>
        <PopUp isOpen={isFormOpen} close={() => setFormOpen(false)}>
          {(isShown) => isShown && <Form />}
        </PopUp>
        <PopUp isOpen={isSurveyOpen} close={() => setSurveyOpen(false)}>
          {(isShown) => isShown && <Text onPress={() => setSurveyOpen(false)}>The survey</Text>}
        </PopUp>
      </>
    );
  };
  render(<Home />);
  expect(screen.queryByText('The survey')).toBeNull();
  await act(async () => {});
  screen.getByText('The survey');

  fireEvent.press(screen.getByText('Open the form'));
  await act(async () => {});
  expect(screen.queryByText('The form')).toBeNull();
  fireEvent.press(screen.getByText('The survey'));
  await screen.findByText('The form');
});
