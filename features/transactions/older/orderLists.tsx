/*
 * Lists the orders of the own health and life plans through OlderList. Both services are typed
 * with the same page, so rowsOf and hasMore are shared, and the lists differ in the thunk, the
 * icon and the plan type, which the health card alone passes on.
 */
import { memo } from 'react';

import { isBeforeLast } from '../../../components/list/pager';
import { getOrderList, getTrivonaLifeList } from '../actions/trivona';
import { contentOf, OrderCard, planTypeOf } from '../orderCards';
import type { HealthOrder, HealthOrderPage } from '../slices/rows';
import { OlderList } from './OlderList';

/** These cards show the days as they come. */
const datesOf = ({ valid_from, expired_on }: HealthOrder) => ({
  'Valid from': valid_from,
  'Expire on': expired_on,
});

const HealthTrivonaView = memo(function HealthTrivonaView(order: HealthOrder) {
  return (
    <OrderCard
      {...contentOf(order)}
      icon="health-and-safety"
      planType={planTypeOf(order)}
      dates={datesOf(order)}
    />
  );
});
/**
 * Spreading the order lets memo compare its fields, so a refresh that brings equal plain values in
 * a new object causes no redraw. A new nested object still counts as a change.
 */
const renderHealthOrder = (order: HealthOrder) => <HealthTrivonaView {...order} />;

const LifeTrivonaView = memo(function LifeTrivonaView(order: HealthOrder) {
  return <OrderCard {...contentOf(order)} icon="umbrella" dates={datesOf(order)} />;
});
const renderLifeOrder = (order: HealthOrder) => <LifeTrivonaView {...order} />;

const ordersOf = (reply: HealthOrderPage) => reply.transaction_details;

/** The orders of our own health plans. */
export const HealthTrivonaTransactions = () => (
  <OlderList fetch={getOrderList} rowsOf={ordersOf} hasMore={isBeforeLast} renderRow={renderHealthOrder} />
);

/** The orders of our own life plans. */
export const LifeTrivonaTransactions = () => (
  <OlderList
    fetch={getTrivonaLifeList}
    rowsOf={ordersOf}
    hasMore={isBeforeLast}
    renderRow={renderLifeOrder}
  />
);
