import { Linking } from 'react-native';

import { call, composeEmail, openURL } from './links';

test('opens only harmless links, and is silent when the phone refuses', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('No app'));
  await openURL('https://a.in/x');
  for (const link of ['javascript:alert(1)', 'intent://x', 'file:///etc/hosts', '']) await openURL(link);
  await openURL('whatsapp://send?phone=919876543210');
  await call(18001230000);
  await composeEmail({ email: 'a+b@c.in', subject: 'Q&A {body}', body: 'Hi' });
  expect(open.mock.calls.flat()).toEqual([
    'https://a.in/x',
    'whatsapp://send?phone=919876543210',
    'tel:18001230000',
    'mailto:a%2Bb%40c.in?subject=Q%26A%20%7Bbody%7D&body=Hi',
  ]);
});
