import { useEffect, useRef, useState } from 'react';
import type { KeyboardTypeOptions } from 'react-native';

import type { FilterSelection } from '../search/filterSelection';
import type { Tab } from '../search/TabBar';

export type ListSearchField<Params> = {
  label: string;
  param: keyof Params & string;
  /** How the typed text goes out; as it is, unless told otherwise. */
  write?: (text: string) => string;
  /** Further parameters that a search by this field fills. */
  also?: (text: string) => Params;
  keyboardType?: KeyboardTypeOptions;
};
export type ListTab<Params> = Tab & { params: Params };

/** What a list is asked: the search bar, the tab and the applied filter as they stand on the screen. */
export type Question<Params> = {
  tab?: ListTab<Params>;
  field?: ListSearchField<Params>;
  text: string;
  selection: FilterSelection | null;
};

export type Asking<Params> = {
  /** Goes out with every request. */
  fixed?: Params;
  toParams?: (selection: FilterSelection | null, tab?: ListTab<Params>) => Params;
};

/** Keeps the question; every request of a list is built here. */
export function useQuestion<Params extends object>(
  { fixed, toParams }: Asking<Params>,
  atFirst: () => Question<Params>,
) {
  const [question, setQuestion] = useState(atFirst);
  const newest = useRef(question);
  useEffect(() => {
    newest.current = question;
  });
  const change = (fields: Partial<Question<Params>>) => setQuestion((old) => ({ ...old, ...fields }));
  /** The parameters of the question, or of what it is about to become. */
  const paramsOf = (fields?: Partial<Question<Params>>) => {
    const { tab, field, text, selection } = { ...question, ...fields };
    return {
      ...fixed,
      ...tab?.params,
      ...toParams?.(selection, tab),
      ...(text && field && { [field.param]: field.write?.(text) ?? text, ...field.also?.(text) }),
    } as Params;
  };
  /** Whether the partner has typed, searched and filtered nothing since this was drawn. */
  const isNewest = () => question === newest.current;
  return { question, change, paramsOf, isNewest };
}
