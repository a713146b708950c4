import { useEffect, useRef } from 'react';

import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { joinedIn, trimmed } from '../../../components/list/filterParams';
import { hasNext } from '../../../components/list/pager';
import {
  type ListHandle,
  type ListSearchField,
  type RowContext,
  TransactionListScreen,
} from '../../../components/list/TransactionListScreen';
import type { FilterCategory, FilterSelection } from '../../../components/search/filterSelection';
import { useAppDispatch } from '../../../store';
import { useAction } from '../../../store/listen';
import { navigate } from '../../../utils/navigation';
import { mobileOrText } from '../../../utils/typing';
import { clearLeads, deleteLeads, getLeads, LEADS_OUTDATED, type LeadsQuery } from '../actions/leads';
import { DeleteBar } from '../DeleteBar';
import type { CrmLead, LeadsPage } from '../slices/leadsV2';
import { ToolBar } from '../ToolBar';
import { LeadsCardV3 } from './LeadsCardV3';

type Handle = ListHandle<LeadsPage, CrmLead, unknown>;

/** One parameter of the service searches both. */
const searchFields: ListSearchField<LeadsQuery>[] = [
  { label: 'Customer Name', param: 'searchQuery', write: trimmed },
  { label: 'Contact Number', param: 'searchQuery', write: mobileOrText, keyboardType: 'number-pad' },
];

const oneOf = (id: number, title: string, choices: [value: number, title: string][]): FilterCategory => ({
  id,
  title,
  subCategories: {
    type: 'SingleSelect',
    data: choices.map(([value, label]) => ({ id: value, title: label, value })),
  },
});

const categories = [
  oneOf(1, 'Interest', [
    [1, 'Potential'],
    [2, 'High Potential'],
  ]),
  oneOf(2, 'Source', [
    [1, 'Self Generated'],
    [2, 'ZV Recommended'],
  ]),
  // Fewer than a lead can have, and partly with other names.
  oneOf(3, 'Status', [
    [1, 'Met'],
    [2, 'Not Met'],
    [3, 'Rescheduled'],
    [4, 'Dropped'],
    [5, 'New'],
    [8, 'Not Contactable'],
    [9, 'Met Followup'],
    [10, 'Met Closed'],
    [11, 'Met Not Interested'],
    [12, 'Not Met Followup'],
    [13, 'Not Met Not Interested'],
  ]),
];

const toParams = (selection: FilterSelection | null): LeadsQuery => ({
  potential: joinedIn(selection, 'Interest'),
  source: joinedIn(selection, 'Source'),
  status: joinedIn(selection, 'Status'),
});

function Above(list: Handle) {
  // Shows what a save has changed, though the form lies on top by then. The partner may be back before the page comes.
  const take = useRef(list.take);
  useAction('ADD_LEAD', () => {
    take.current = list.take;
  });
  useAction('GET_LEADS', ({ isAfterSave, payload }) => {
    if (isAfterSave) take.current(payload);
  });
  const add = () => {
    list.untickAll();
    navigate('AddLead');
  };
  return (
    <>
      <ZVTouchButton value="Add New Lead" onPress={add} />
      <ToolBar {...list} />
    </>
  );
}

const Below = (list: Handle) => (
  <DeleteBar list={list} remove={(leads) => deleteLeads(leads.map(({ id }) => id))} />
);

const renderRow = (lead: CrmLead, { marked, ...context }: RowContext<CrmLead, LeadsQuery>) => (
  <LeadsCardV3 lead={lead} isChecked={marked.has(lead)} tick={context.tick} untickAll={context.untickAll} />
);

/** The partner's lead book. */
export function Leads() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(clearLeads()), [dispatch]);
  return (
    <TransactionListScreen
      fetch={(query: LeadsQuery, page, occasion) => getLeads({ ...query, page }, occasion)}
      rowsOf={(reply) => reply.results}
      hasMore={hasNext}
      renderRow={renderRow}
      searchFields={searchFields}
      filters={() => categories}
      toParams={toParams}
      Above={Above}
      Below={Below}
      reloadOn={LEADS_OUTDATED}
      emptyCategory="Leads"
    />
  );
}
