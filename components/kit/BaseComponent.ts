import { Component } from 'react';

import {
  defaultMessages,
  defaultRules,
  type FieldRules,
  findErrors,
  type Messages,
  type Rules,
  type ValidationError,
} from './validation';

type Tables = { messages?: Messages; rules?: Rules };

/** The base of a form screen that keeps its fields in its state and checks them there. */
export class BaseComponent<Props = object, State = object> extends Component<
  Props & Tables,
  State & { validate: boolean }
> {
  errors: ValidationError[] = [];
  defaultLanguage = 'en';
  message: Messages;
  rules: Rules;

  constructor(props: Props & Tables) {
    super(props);
    this.message = props.messages ?? defaultMessages;
    this.rules = props.rules ?? defaultRules;
    this.state = { validate: true } as State & { validate: boolean };
  }

  /** Checks the fields of the state, shows what is wrong and tells whether all is well. */
  validate(fieldRules: FieldRules): boolean {
    this.errors = findErrors(this.state, fieldRules, this.rules, this.message[this.defaultLanguage]);
    if (this.errors.length) this.setState((state) => ({ ...state, validate: false }));
    return !this.errors.length;
  }

  getErrorForField = (name: string) => this.errors.filter(({ fieldName }) => fieldName === name);
}
