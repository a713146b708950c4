import { useEffect, useRef } from 'react';

import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { joinedIn, oneOf, optionsOf, trimmed } from '../../../components/list/filterParams';
import { hasNext } from '../../../components/list/pager';
import {
  type ListHandle,
  type ListSearchField,
  type RowContext,
  TransactionListScreen,
} from '../../../components/list/TransactionListScreen';
import type { FilterSelection } from '../../../components/search/filterSelection';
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

const categories = [
  oneOf(
    1,
    'Interest',
    optionsOf([
      ['Potential', 1],
      ['High Potential', 2],
    ]),
  ),
  oneOf(
    2,
    'Source',
    optionsOf([
      ['Self Generated', 1],
      ['ZV Recommended', 2],
    ]),
  ),
  // Fewer than a lead can have, and partly with other names.
  oneOf(
    3,
    'Status',
    optionsOf([
      ['Met', 1],
      ['Not Met', 2],
      ['Rescheduled', 3],
      ['Dropped', 4],
      ['New', 5],
      ['Not Contactable', 8],
      ['Met Followup', 9],
      ['Met Closed', 10],
      ['Met Not Interested', 11],
      ['Not Met Followup', 12],
      ['Not Met Not Interested', 13],
    ]),
  ),
];

const toParams = (selection: FilterSelection | null): LeadsQuery => ({
  potential: joinedIn(selection, 'Interest'),
  source: joinedIn(selection, 'Source'),
  status: joinedIn(selection, 'Status'),
});

function Above(list: Handle) {
  // Shows what a save has changed, though the form lies on top by then. The function is that of the save's own moment:
  // the partner may be back and searching before the page comes.
  const take = useRef(list.take);
  useAction('LEAD_PROCESS', ({ isAfterSave }) => {
    if (isAfterSave) take.current = list.take;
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
