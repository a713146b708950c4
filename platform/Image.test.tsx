import { render, screen } from '@testing-library/react-native';

import { Image } from './Image';

test.each([
  [{ uri: 'https://a.example/b.png' }, true],
  [7, true], // a picture of the app's own
  [{ uri: { path: 'b.png' } }, false],
  [{ uri: 7 }, false],
  [{ uri: false }, false],
])('of the source %j Android hears: %s', (source, isHeard) => {
  render(<Image testID="picture" source={source as never} />);
  expect(screen.getByTestId('picture').props.source).toEqual(isHeard ? source : undefined);
});
