import { render, screen } from '@testing-library/react-native';

import { BXTransactionView } from './BXTransactionView';

test.each([
  [0, 'Transaction Status: PENDING'],
  ['1', 'Transaction Status: SUCCESS'],
  [null, 'Transaction Status:'],
])('a transaction of status %j reads "%s"', (status, line) => {
  render(<BXTransactionView {...{ id: 7, status: status as number }} />);
  expect(screen.getByText(/^Transaction Status/)).toHaveTextContent(line);
});
