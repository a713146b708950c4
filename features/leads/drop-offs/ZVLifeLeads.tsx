import { useCallback, useState } from 'react';

import {
  chosenDays,
  dateCategory,
  joinedIn,
  nameSearch,
  optionsOf,
  severalOf,
} from '../../../components/list/filterParams';
import { hasNext } from '../../../components/list/pager';
import { type ListSearchField, TransactionListScreen } from '../../../components/list/TransactionListScreen';
import type { FilterSelection } from '../../../components/search/filterSelection';
import { Events } from '../../../config/events';
import { alert } from '../../../platform/alert';
import { useAppDispatch } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import { mobileOrText } from '../../../utils/typing';
import type { LifeOrderQuery } from '../../transactions/actions/orders';
import { getZVLifeProposals, shareLink } from '../actions/proposals';
import type { ZVLifeDropOff } from '../slices/proposals';
import { dropOffs } from './dropOffQuery';
import { ZVLifeLeadsCardV2 } from './ZVLifeLeadsCardV2';

const searchFields: ListSearchField<LifeOrderQuery>[] = [
  { label: 'Customer Name', param: 'customer_name', write: nameSearch },
  {
    label: 'Contact Number',
    param: 'customer_mobile_no',
    write: mobileOrText,
    keyboardType: 'phone-pad',
  },
  { label: 'Policy No', param: 'policy_number' },
];
const filters = [
  dateCategory('', 'Time Period'),
  severalOf(
    2,
    'Plan Type',
    optionsOf([
      ['ZV Velmora Gold', 'ZV Velmora Gold'],
      ['ZV Velmora Platinum', 'ZV Velmora Platinum'],
      // The service still knows it by its first name.
      ['ZV Velmora Wellness', 'ZV Insta Tele'],
    ]),
  ),
  severalOf(
    3,
    'Actions',
    optionsOf([
      ['Pending', 'PENDING'],
      ['Failed', 'FAILURE'],
    ]),
  ),
];
const toParams = (selection: FilterSelection | null): LifeOrderQuery => ({
  date: chosenDays(selection, 'Time Period', 'DD/MM/YYYY')?.join(',') ?? '',
  plan_name: joinedIn(selection, 'Plan Type'),
  status: joinedIn(selection, 'Actions'),
});

/** Unfinished orders of our own life plans, whose journeys the service sends to the customer. */
export function ZVLifeLeads() {
  const dispatch = useAppDispatch();
  /** The orders whose link is on its way. */
  const [sharing, setSharing] = useState<ZVLifeDropOff['id'][]>([]);
  const share = useCallback(
    async ({ id }: ZVLifeDropOff) => {
      setSharing((ids) => [...ids, id]);
      const reply = await dispatch(shareLink({ order: id }));
      setSharing((ids) => ids.filter((other) => other !== id));
      if (reply) alert('', reply.message ?? '');
    },
    [dispatch],
  );
  const renderRow = useCallback(
    (order: ZVLifeDropOff) => (
      <ZVLifeLeadsCardV2 order={order} isSharing={sharing.includes(order.id)} share={share} />
    ),
    [sharing, share],
  );
  return (
    <TransactionListScreen
      {...dropOffs}
      fetch={(query: LifeOrderQuery, page) => getZVLifeProposals({ ...query, page })}
      rowsOf={(reply) => reply.results}
      hasMore={hasNext}
      renderRow={renderRow}
      searchFields={searchFields}
      onSearch={() => ZVFirebase.shootEvent(Events.PROPOSAL_ZV_LIFE_TERM_SEARCH)}
      filters={() => filters}
      toParams={toParams}
      onFilter={() => ZVFirebase.shootEvent(Events.PROPOSAL_ZV_LIFE_TERM_FILTER)}
      emptyCategory="Zovimo Life"
    />
  );
}
