import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';

import { DateField } from './DateField';

test('the picker begins at an allowed day, asks for the time after it, with no bound, and tells when it is left', () => {
  const open = jest.mocked(DateTimePickerAndroid.open);
  const onChange = jest.fn();
  const onCancel = jest.fn();
  const min = new Date(2030, 0, 1);
  render(
    <DateField
      label="Meeting"
      value={new Date(NaN)}
      min={min}
      withTime
      onChange={onChange}
      onCancel={onCancel}
    >
      <Text>Choose</Text>
    </DateField>,
  );
  const picker = () => open.mock.lastCall![0];
  const confirm = (date: Date) => picker().onValueChange!({} as never, date);

  fireEvent.press(screen.getByText('Choose'));
  expect(picker().value).toEqual(min);
  const day = new Date(2030, 0, 2, 9, 0);
  confirm(day);
  expect(picker()).toMatchObject({ mode: 'time', value: day });
  expect(picker().minimumDate).toBeUndefined();
  expect(onChange).not.toHaveBeenCalled();
  const chosen = new Date(2030, 0, 2, 10, 30);
  confirm(chosen);
  expect(onChange).toHaveBeenCalledWith(chosen);
  picker().onDismiss!();
  expect(onCancel).toHaveBeenCalledTimes(1);
});

test('an iPhone’s wheel gives what it shows, turned or not, and nothing once it is cancelled', () => {
  const phone = jest.replaceProperty(Platform, 'OS', 'ios');
  const onChange = jest.fn();
  const max = new Date(2010, 5, 1, 9, 0);
  render(
    <DateField label="Birth" max={max} withTime onChange={onChange}>
      <Text>Choose</Text>
    </DateField>,
  );
  const wheel = () => {
    const { mode, value, maximumDate } = screen.UNSAFE_getByType(DateTimePicker).props;
    return { mode, value, maximumDate };
  };
  const press = (name: string) => fireEvent.press(screen.getByText(name));

  press('Choose');
  expect(wheel()).toEqual({ mode: 'date', value: max, maximumDate: max });
  press('Confirm');
  expect(wheel()).toEqual({ mode: 'time', value: max });
  const turned = new Date(2010, 5, 1, 10, 30);
  fireEvent(screen.UNSAFE_getByType(DateTimePicker), 'valueChange', {}, turned);
  press('Confirm');
  expect(onChange.mock.calls).toEqual([[turned]]);

  press('Choose');
  press('Cancel');
  expect(screen.UNSAFE_queryByType(DateTimePicker)).toBeNull();
  expect(onChange).toHaveBeenCalledTimes(1);
  phone.restore();
});
