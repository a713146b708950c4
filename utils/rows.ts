import { text } from './strings';

/** A server that has nothing to list may answer with a record or a text, or list an empty entry. */
export const asList = <T = Record<string, any>>(answer: unknown): T[] =>
  Array.isArray(answer) ? answer.filter((entry) => entry != null) : [];

/** The rows of an answer, which can have any shape: no list is an empty one, and an entry that is no record is dropped. */
export const readRows = <Row>(answer: unknown) =>
  asList<Row>(answer).filter((row) => typeof row === 'object');

/** The same for a list of texts. */
export const readTexts = (answer: unknown) => asList<unknown>(answer).map(text).filter(Boolean);
