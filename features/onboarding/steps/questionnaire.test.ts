import type { Answer } from '../../../components/questions/AnswerControl';
import type { QuestionnaireQuestion } from '../../auth/slices/onBoarding';
import { findAnswers, readQuestions, type Replies, reply } from './questionnaire';

const vehicles = {
  id: 'vehicles',
  question_name: 'For which vehicles?',
  question_type: 1,
  is_mandatory: true,
  choices: { Cars: [], Trucks: [{ id: 'fleet', question_name: 'Whose?', question_type: 5 }], Other: [] },
};
const years = { id: 'years', question_name: 'Years?', question_type: 3, choices: { range: ['0', 9] } };
const line = (id: string, question_type: number) => ({
  id,
  question_name: id,
  question_type,
  is_mandatory: true,
  choices: { Motor: [vehicles], Health: [years], Other: [] },
});
const [menu, buttons] = [line('menu', 2), line('buttons', 1)];
const extras = {
  id: 'extras',
  question_name: 'What else?',
  question_type: 4,
  is_mandatory: true,
  choices: { Loans: [vehicles], Cards: [], Other: [] },
};
const fleet = vehicles.choices.Trucks[0] as QuestionnaireQuestion;

type Step = [question: QuestionnaireQuestion, value: Answer, other?: string];
const throughTrucks = (question: QuestionnaireQuestion): Step[] => [
  [question, 'Motor'],
  [vehicles, 'Trucks'],
  [fleet, 'Ravi'],
];
const all = { menu: 'Motor', vehicles: 'Trucks', fleet: 'Ravi' };

test.each<[string, QuestionnaireQuestion, Step[], Record<string, Answer>, isComplete: boolean]>([
  ['a mandatory question waits', menu, [], {}, false],
  ['so does one that a choice opens', menu, [[menu, 'Motor']], { menu: 'Motor' }, false],
  ['all answers stand side by side', menu, throughTrucks(menu), all, true],
  ['the same choice again changes nothing', menu, [...throughTrucks(menu), [menu, 'Motor']], all, true],
  ...[menu, buttons].map(
    (question): [string, QuestionnaireQuestion, Step[], Record<string, Answer>, boolean] => [
      `${question.id}: another choice clears what the earlier one opened, at every depth`,
      question,
      [
        ...throughTrucks(question),
        [question, 'Health'],
        [years, '0'],
        [question, 'Motor'],
        [vehicles, 'Trucks'],
      ],
      { [question.id]: 'Motor', vehicles: 'Trucks' },
      true,
    ],
  ),
  ['"Other" needs a text', menu, [[menu, 'Other']], {}, false],
  ['which is the answer, whatever it says', menu, [[menu, 'Other', 'Motor']], { menu: 'Motor' }, true],
  [
    'and must not be taken back',
    menu,
    [
      [menu, 'Other', 'x'],
      [menu, 'Other', ''],
    ],
    {},
    false,
  ],
  ['a ticked "Other" is enough', extras, [[extras, ['Other']]], { extras: ['other - '] }, true],
  [
    'ticks keep their order, and open nothing',
    extras,
    [
      [extras, ['Loans', 'Other'], 'x'],
      [extras, ['Other'], 'x'],
      [extras, ['Other', 'Loans'], 'x'],
    ],
    { extras: ['other - x', 'Loans'] },
    true,
  ],
  [
    'no tick is no answer',
    extras,
    [
      [extras, ['Cards']],
      [extras, []],
    ],
    {},
    false,
  ],
])('%s', (_, question, steps, answers, isComplete) => {
  const replies = steps.reduce<Replies>((before, step) => reply(before, ...step), {});
  expect(findAnswers([question], replies)).toEqual({ answers, isComplete });
});

test('leaves out what nobody can answer', () => {
  const unanswerable = [
    null,
    'text',
    { ...menu, id: null },
    { ...menu, choices: null },
    { ...menu, question_type: 9 },
    { ...years, choices: { range: [1] } },
  ];
  expect(readQuestions([...unanswerable, years])).toEqual([years]);
  expect(readQuestions(null)).toEqual([]);
  const onlyUnanswerable = { ...menu, choices: { Motor: unanswerable } };
  expect(findAnswers([onlyUnanswerable], reply({}, menu, 'Motor')).isComplete).toBe(true);
});
