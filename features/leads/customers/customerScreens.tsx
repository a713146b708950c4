import { useCallback, useState } from 'react';

import { chosenDays, joinedIn, nameSearch, oneOf, optionsOf } from '../../../components/list/filterParams';
import { isBeforeLast } from '../../../components/list/pager';
import { type ListSearchField, TransactionListScreen } from '../../../components/list/TransactionListScreen';
import type { FilterCategory, FilterSelection } from '../../../components/search/filterSelection';
import { usePartnerCode } from '../../../store/partner';
import { mobileOrText } from '../../../utils/typing';
import { type CustomerQuery, getCrossSellData, getCustomerTransaction } from '../actions/customers';
import type { CrossSellRow, CustomerRow } from '../slices/customers';
import { CountPopup, type ShownCounts } from './CountPopup';
import { BusinessCard, CrossSellView, CustomerCard } from './customerCards';

const filtersOf = (firstProduct?: number): FilterCategory[] => [
  {
    id: 1,
    title: 'Date',
    subCategories: {
      type: 'SingleSelect',
      data: optionsOf([
        ['Last 7 Days', 7],
        ['Last 30 Days', 30],
        ['Last 60 Days', 60],
        ['Last 180 Days', 180],
        ['Custom'],
      ]),
    },
    initialSelectedIndex: 2,
    startEndDateId: 5,
  },
  {
    ...oneOf(
      2,
      'Product Type',
      optionsOf([
        ['Two Wheeler', 4],
        ['Private Vehicle', 5],
        ['Commercial Vehicle', 3],
        ['Health Insurance', 1],
        ['Life Insurance', 2],
        ['ZV Health', 6],
      ]),
    ),
    initialSelectedIndex: firstProduct,
  },
];

/** Either field is searched by the same parameter. */
const searchFieldsOf = (contact: string): ListSearchField<CustomerQuery>[] => [
  { label: 'Customer Name', param: 'search_term', write: nameSearch },
  {
    label: contact,
    param: 'search_term',
    write: (text) => nameSearch(mobileOrText(text)),
    keyboardType: 'phone-pad',
  },
];

function toParams(selection: FilterSelection | null): CustomerQuery {
  const days = chosenDays(selection, 'Date', 'YYYY-MM-DD');
  return {
    product_search: joinedIn(selection, 'Product Type'),
    ...(days && { start_date: days[0], end_date: days[1] }),
  };
}

const customers = {
  fetch: (query: CustomerQuery, page_number: number) => getCustomerTransaction({ ...query, page_number }),
  rowsOf: (reply: { data?: CustomerRow[] }) => reply.data,
  hasMore: isBeforeLast,
  toParams,
};

const customerFilters = filtersOf(0);
const customerSearch = searchFieldsOf('Contact No.');

/** The partner's customers with their policies and renewals. */
export function Customer() {
  const executive_code = usePartnerCode();
  const [counts, setCounts] = useState<ShownCounts>();
  const renderRow = useCallback(
    (customer: CustomerRow) => <CustomerCard customer={customer} showCounts={setCounts} />,
    [],
  );
  return (
    <>
      <TransactionListScreen
        {...customers}
        fixed={{ executive_code }}
        renderRow={renderRow}
        searchFields={customerSearch}
        filters={() => customerFilters}
        startsFiltered
        emptyCategory="Customer"
      />
      <CountPopup {...counts} closeModal={() => setCounts(counts && { ...counts, isVisible: false })} />
    </>
  );
}

const businessFilters = filtersOf();
const businessSearch = searchFieldsOf('Contact No');
const renderBusiness = (customer: CustomerRow) => <BusinessCard {...customer} />;

/** What the partner's customers could still buy. */
export const BusinessPotential = () => (
  <TransactionListScreen
    {...customers}
    fixed={{ executive_code: usePartnerCode(), business_potential: true }}
    renderRow={renderBusiness}
    searchFields={businessSearch}
    filters={() => businessFilters}
    emptyCategory="Business Potential"
  />
);

const renderProspect = (customer: CrossSellRow) => <CrossSellView {...customer} />;

export const CrossSell = () => (
  <TransactionListScreen
    fetch={({ code }: { code?: string }, page) => getCrossSellData(code, page)}
    fixed={{ code: usePartnerCode() }}
    rowsOf={(reply) => reply.data}
    hasMore={isBeforeLast}
    renderRow={renderProspect}
    emptyCategory="Cross Sell - SIP Plans"
  />
);
