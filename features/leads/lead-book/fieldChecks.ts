import { emailError, mobileError } from '../../../components/kit/useCheckedText';
import { Validators } from '../../../utils/validators';

/** An empty field is no wrong one; whether it must be filled in is the form's business. */
const ifAny = (findError: (text: string) => string | null) => (text: string) =>
  text ? findError(text) : null;

const isName = (text: string) =>
  !!text.trim() && !/\d/.test(text) && Validators.nameValidator(text.replace(/[.'-]/g, ''));

export const validatName = ifAny((text) => (isName(text) ? null : 'Please enter valid name'));
export const validateMobile = ifAny(mobileError);
export const validatePin = ifAny((text) => (/^[1-9]\d{5}$/.test(text) ? null : 'Please enter valid pincode'));
export const validateEmail = ifAny(emailError);

type Texts<Name extends string> = Record<Name, string>;

/** The messages for the texts that the partner has changed. What a lead came with is the service's own. */
export const errorsOf = <Name extends string>(
  checks: Record<Name, (text: string) => string | null>,
  form: NoInfer<Texts<Name>>,
  given: NoInfer<Texts<Name>>,
) =>
  Object.fromEntries(
    (Object.keys(checks) as Name[]).map((name) => [
      name,
      form[name] === given[name] ? null : checks[name](form[name]),
    ]),
  ) as Record<Name, string | null>;
