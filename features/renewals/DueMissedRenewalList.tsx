import { type ComponentType, useMemo } from 'react';

import { joinedIn, oneOf, optionsOf, trimmed } from '../../components/list/filterParams';
import { hasNext } from '../../components/list/pager';
import {
  type ListSearchField,
  type ListTab,
  type RowContext,
  TransactionListScreen,
} from '../../components/list/TransactionListScreen';
import type { FilterCategory, FilterSelection } from '../../components/search/filterSelection';
import { Events } from '../../config/events';
import { downloadFile } from '../../services/downloads';
import { type Thunk, useAppDispatch } from '../../store';
import { usePartnerCode } from '../../store/partner';
import { showModal } from '../../store/common/plain';
import { ZVFirebase } from '../../utils/analytics';
import { navigate } from '../../utils/navigation';
import { mailOnce, type MotorRenewalQuery } from './actions/renewal';
import { chosenDueDates, dueDateCategory } from './dueDates';
import { linkOf, noticeOf } from './links';
import { type RenewalCardProps, RenewalSymbolKey, type RowActions } from './renewalCards';
import type { RenewalLinks, RenewalPage } from './slices/renewal';

type Query = MotorRenewalQuery;
type Tab = ListTab<Query>;

export const dueMissedTabs = [
  { id: 1, title: 'Due', params: { is_due: true } },
  { id: 2, title: 'Missed', params: { is_due: false } },
];
export const isDueTab = (tab?: ListTab<{ is_due?: boolean }>) => tab?.params.is_due !== false;

type Product = '2W' | '4W' | 'CV' | 'HEALTH';
type Step = 'SEARCH' | 'FILTER' | 'SEND_EMAIL_BUTTON' | 'DOWNLOAD' | 'RENEW_BUTTON';
export const reportStep = (product: Product, isDue: boolean, step: Step) =>
  ZVFirebase.shootEvent(Events[`RENEWAL_${product}_${isDue ? 'DUE' : 'MISSED'}_${step}` as const]);

/** What the renewals of one line of business have of their own. */
export type RenewalLine<Row> = {
  product: Product;
  fetch: (query: Query) => Thunk<Promise<RenewalPage<Row> | undefined>>;
  Card: ComponentType<RenewalCardProps<Row>>;
  /** The mail to a row's customer; nothing where it can't be sent. */
  toMail: (row: Row, executives?: string) => Thunk<Promise<unknown>> | undefined;
  hasVehicle?: boolean;
  policyTypes: [title: string, value: string][];
  /** How the service reads dates. */
  dateFormat?: string;
  /** How far back the missed renewals go at first. */
  missedDays?: number;
  emptyCategory: string;
};

type Props<Row> = {
  line: RenewalLine<Row>;
  /** Keep it the same from drawing to drawing. Without it "Renew Now" opens the row's link. */
  onRenewNow?: (row: Row, isDue: boolean) => void;
};

const NO_LINK = { show: true, message: 'Sorry, we do not have an online link', error: true };

/** The renewals of one line of business that are due soon or were missed, each to be mailed, downloaded or bought. */
export function DueMissedRenewalList<Row extends RenewalLinks & { id?: number }>({
  line,
  onRenewNow,
}: Props<Row>) {
  const { product, Card, toMail, dateFormat, missedDays = 90 } = line;
  const dispatch = useAppDispatch();
  const executives = usePartnerCode();

  const renderRow = useMemo(() => {
    const actionsOn = (isDue: boolean): RowActions<Row> => ({
      onEmailPress(row) {
        reportStep(product, isDue, 'SEND_EMAIL_BUTTON');
        const mail = toMail(row, executives);
        if (mail) void dispatch(mailOnce(`${product} ${row.id}`, mail));
        else dispatch(showModal('TOPSNACKBAR', NO_LINK));
      },
      onDownloadPress(row) {
        reportStep(product, isDue, 'DOWNLOAD');
        void downloadFile(noticeOf(row));
      },
      onRenewNow(row) {
        if (onRenewNow) return onRenewNow(row, isDue);
        reportStep(product, isDue, 'RENEW_BUTTON');
        navigate('WebView', { title: 'Renewal', url: linkOf(row) });
      },
    });
    const [due, missed] = [actionsOn(true), actionsOn(false)];
    return function renderRow(row: Row, { tab }: RowContext<Row, Query>) {
      return <Card row={row} {...(isDueTab(tab) ? due : missed)} />;
    };
  }, [product, Card, toMail, onRenewNow, dispatch, executives]);

  const searchFields: ListSearchField<Query>[] = [
    { label: 'Policy No.', param: 'policy_no' },
    ...(line.hasVehicle ? [{ label: 'Reg. No.', param: 'registration_no' } as const] : []),
    { label: 'Customer Name', param: 'customer_name', write: trimmed },
  ];
  const filters = (_: unknown, tab?: Tab): FilterCategory[] => [
    { ...oneOf(1, 'All Policies', optionsOf(line.policyTypes)), initialSelectedIndex: 0 },
    dueDateCategory({ id: 2, isDue: isDueTab(tab), initial: isDueTab(tab) ? 60 : missedDays }),
  ];
  // Without an applied filter the request's own defaults ask for what the filter sheet shows at first.
  const toParams = (selection: FilterSelection | null, tab?: Tab): Query => {
    if (!selection) return {};
    const [start_date, end_date] = chosenDueDates(selection, isDueTab(tab), dateFormat);
    return { filter: joinedIn(selection, 'All Policies'), start_date, end_date };
  };

  return (
    <TransactionListScreen
      fetch={(query: Query, page_number) => line.fetch({ ...query, page_number })}
      fixed={{ executives }}
      rowsOf={(reply) => reply.data}
      hasMore={hasNext}
      renderRow={renderRow}
      searchFields={searchFields}
      onSearch={(tab) => reportStep(product, isDueTab(tab), 'SEARCH')}
      tabs={dueMissedTabs}
      hasTabsOnTop
      filters={filters}
      toParams={toParams}
      onFilter={(tab) => reportStep(product, isDueTab(tab), 'FILTER')}
      legend={<RenewalSymbolKey />}
      emptyText={(tab) => (isDueTab(tab) ? 'due Renewals' : 'missed Renewals')}
      emptyCategory={line.emptyCategory}
    />
  );
}
