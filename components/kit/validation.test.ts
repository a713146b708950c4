import { findErrors } from './validation';

test.each([
  ['required', true, 'a', ''],
  // A rule counts by its name, whatever its parameter.
  ['required', false, ' x ', '   '],
  ['required', true, '0', undefined],
  ['numbers', true, '', '1,5'],
  ['numbers', true, '.5', '1.2.3'],
  ['email', true, 'first.last_2@mail.co.in', 'first-last@mail.in'],
  ['email', true, 'a@b.com', 'a@b.info'],
  // Longer than, not as long as.
  ['minLength', 6, '1234567', '123456'],
  ['maxLength', 10, '1234567890', '12345678901'],
])('%s (%s) accepts "%s" and refuses "%s"', (rule, parameter, good, bad) => {
  const rules = { field: { [rule]: parameter } };
  expect(findErrors({ field: good }, rules)).toEqual([]);
  expect(findErrors({ field: bad }, rules)).toMatchObject([{ fieldName: 'field', failedRules: [rule] }]);
});

test('all failures of all fields are told, in the order of the fields', () => {
  const values = { title: '', description: 'far too long', other: '' };
  const rules = {
    missing: { required: true },
    description: { date: 'YYYY', numbers: true, maxLength: 3 },
    title: { required: true },
  };
  expect(findErrors(values, rules)).toEqual([
    { fieldName: 'title', failedRules: ['required'], messages: ['The title field is mandatory.'] },
    {
      fieldName: 'description',
      failedRules: ['numbers', 'maxLength'],
      messages: [
        'The field description must be a valid number.',
        'The field description length must be lower than 3.',
      ],
    },
  ]);
});
