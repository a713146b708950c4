import { render, screen } from '@testing-library/react-native';

import { Text } from './Text';

test('a record in place of a text is left out, and what stands beside it is drawn', () => {
  const record = { code: 7 } as unknown as string;
  render(
    <Text testID="text">
      Due {record}
      {[record, 12]} <Text>{`₹ ${record}`}</Text>
    </Text>,
  );
  expect(screen.getByTestId('text')).toHaveTextContent('Due 12 ₹');
});
