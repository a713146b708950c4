import { stringFormat } from '../../utils/strings';

/** A pattern that the value must match, or a test of the value against the rule's parameter. */
export type Rule = RegExp | ((parameter: unknown, value: string) => boolean);
export type Rules = Readonly<Record<string, Rule>>;
/** Message templates by language and rule; "{field}" and "{value}" stand for the field and the rule's parameter. */
export type Messages = Readonly<Record<string, Readonly<Record<string, string>>>>;
/** The rules of each field with their parameters. */
export type FieldRules = Readonly<Record<string, Readonly<Record<string, unknown>>>>;
/** What is wrong with one field. Rules and messages are in the order in which they failed. */
export type ValidationError = { fieldName: string; failedRules: string[]; messages: string[] };

export const defaultRules: Rules = {
  numbers: /^(\d*|\d*\.\d*)$/,
  email: /^\w+(\.\w+)*@\w+(\.\w{2,3}){1,3}$/,
  required: /\S/,
  minLength: (length, value) => value.length > Number(length),
  maxLength: (length, value) => value.length <= Number(length),
};

export const defaultMessages: Messages = {
  en: {
    required: 'The {field} field is mandatory.',
    numbers: 'The field {field} must be a valid number.',
    email: 'The field {field} must be a valid email address.',
    date: 'The field {field} must be a valid date ({value}).',
    minLength: 'The field {field} length must be greater than {value}.',
    maxLength: 'The field {field} length must be lower than {value}.',
  },
};

const passes = (rule: Rule | undefined, parameter: unknown, value: string) =>
  !rule || (rule instanceof RegExp ? rule.test(value) : rule(parameter, value));

/**
 * Checks every rule of every field, in the order of `values`. A rule counts by its name alone: `required: false`
 * still demands a value. A missing value is an empty text.
 */
export function findErrors(
  values: Readonly<Record<string, unknown>>,
  fieldRules: FieldRules,
  rules: Rules = defaultRules,
  messages: Readonly<Record<string, string>> = defaultMessages.en,
): ValidationError[] {
  return Object.entries(values).flatMap(([fieldName, value]) => {
    const failed = Object.entries(fieldRules[fieldName] ?? {}).filter(
      ([name, parameter]) => !passes(rules[name], parameter, String(value ?? '')),
    );
    if (!failed.length) return [];
    return {
      fieldName,
      failedRules: failed.map(([name]) => name),
      messages: failed.map(([name, parameter]) =>
        stringFormat(messages[name] ?? '', { field: fieldName, value: parameter }),
      ),
    };
  });
}

/** What would be wrong with the entries of a form, and what the partner then reads. */
export type Check<Entries> = readonly [isWrong: (entries: Entries) => boolean, message: string];

/** The message of the first check that the entries fail. */
export const findFault = <Entries>(entries: Entries, checks: readonly Check<Entries>[]) =>
  checks.find(([isWrong]) => isWrong(entries))?.[1];
