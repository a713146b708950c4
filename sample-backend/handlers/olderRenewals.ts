/*
 * Answers the older renewal lists for health, motor and life, each narrowed by a window of days, a
 * filter and a search text. Health and motor draw on the same renewals as the newer lists, through
 * `renewalsOf`, and change only the shape of the rows. Life renewals are rows of their own, made
 * from the life plans.
 */
import type { Call, Handlers } from '../call';
import { daysAgo } from '../data/dates';
import { has, isBetween, isOneOf } from '../data/filters';
import { makeLifeRenewal, toOlderHealthRow, toOlderMotorRow } from '../data/olderRenewals';
import type { Product, Renewal } from '../data/renewals';
import { LIFE_PLANS } from './lists';
import { renewalsOf } from './renewals';

const isInWindow = (day: string, { start_date, end_date }: Call['params']) =>
  isBetween(day, start_date, end_date);

/** What still waits of these products, found by any of its texts. */
const waiting = (call: Call, products: Product[]) =>
  products
    .flatMap((product) => renewalsOf(call, product))
    .filter(
      ({ status, type, due_date, ...renewal }: Renewal) =>
        status === 'pending' &&
        isOneOf(type, call.params.filterdata) &&
        isInWindow(due_date, call.params) &&
        has(`${renewal.policy_no} ${renewal.full_name} ${renewal.registrationno}`, call.params.query),
    )
    .toSorted((a, b) => a.due_date.localeCompare(b.due_date));

export const olderRenewalHandlers: Handlers = {
  zovimo: {
    // All at once: this service knows no pages.
    healthRenewals: (call) => waiting(call, ['HEALTH']).map(toOlderHealthRow),
    fetchRenewals(call) {
      // One parameter mixes vehicles and renewal types, as in "4W" followed by types. The vehicles
      // are picked out here, while `waiting` compares the types with the whole text. If neither
      // vehicle is named, the page is empty.
      const codes = call.params.filterdata.split(',');
      const vehicles = (['2W', '4W'] as const).filter((vehicle) => codes.includes(vehicle));
      return call.page(waiting(call, vehicles).map(toOlderMotorRow));
    },
    lifeRenewals(call) {
      const { query, filterdata } = call.params;
      const inWindow = call
        .rows(makeLifeRenewal(LIFE_PLANS))
        .filter((life) => isInWindow(life.renewal_due_date ?? daysAgo(1000), call.params));
      // The message depends on the window alone. If the window holds rows but the plan or the
      // search text matches none, the answer is an ordinary empty page.
      if (!inWindow.length) return { message: 'No data found for provided date range.' };
      return call.page(
        inWindow.filter(
          (life) =>
            isOneOf(life.plan_id, filterdata) && has(`${life.policy_number} ${life.customer_name}`, query),
        ),
      );
    },
  },
};
