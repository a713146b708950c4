import { cards } from './cards';
import { dialogs } from './dialogs';
import { fields } from './fields';
import { files } from './files';
import { home } from './home';
import { kit } from './kit';
import { leads } from './leads';
import { search } from './search';
import { type Section } from './section';
import { steps } from './steps';

export const sections: Section[] = [kit, fields, cards, search, steps, dialogs, files, home, leads];
