import { request } from '../../../api/request';
import { lifeApiRouter, zovimoApiRouter } from '../../../api/router';
import type { ApiName } from '../../../config/apiTable';
import type { AppAction } from '../../../store/reducer';
import * as pages from '../slices/transactions';

type Api = ApiName<'zovimo'>;
type Page = pages.OldPage;
type Code = string | undefined;

const setLoading = (list: string, loading = true) => ({ type: `${list}Loading`, payload: { loading } });

/** A list that can be asked for by two days and a search text; an empty text asks for all. */
const searchable =
  (list: string, api: Api, success: (page: Page) => AppAction) =>
  (exec_code: Code, page: number, startDate = '', endDate = '', query = '') =>
    request({
      start: setLoading(list),
      call: () => zovimoApiRouter<Page>(api, {}, { exec_code, page, startDate, endDate, query }),
      success,
    });

export const fetchMotorTransaction = searchable(
  'motorTransaction',
  'motortransaction',
  pages.translationSuccess,
);
export const getLegacyCVTransaction = searchable(
  'cvTransaction',
  'cvtransaction',
  pages.cvTransactionSuccess,
);
export const getODTransaction = searchable('odTransaction', 'odtransaction', pages.odTransactionSuccess);
export const fetchTpTransaction = searchable('tpTransaction', 'tpTransaction', pages.tpTransactionSuccess);

const plain =
  (list: string, api: Api, success: (page: Page) => AppAction) => (exec_code: Code, page: number) =>
    request({
      start: setLoading(list),
      call: () => zovimoApiRouter<Page>(api, {}, { exec_code, page }),
      success,
    });

export const fetchHealthTransaction = plain(
  'healthTransaction',
  'healthtransaction',
  pages.healthTransactionSuccess,
);
export const rpaHealthTransaction = plain('rpaTransaction', 'rpatransaction', pages.rpatranslationSuccess);

/** Mind the order of the days: the last one comes first. */
export const fetchLifeTransaction = (exec_code: Code, page: number, endDate = '', startDate = '') =>
  request({
    call: () => lifeApiRouter<Page>('lifeTransaction', {}, { exec_code, page, endDate, startDate }),
    success: pages.lifeTransactionSuccess,
    failure: () => setLoading('lifeTransaction', false),
  });

/** The proposals whose policies haven't been issued yet. */
export const getRecentProposal = (executive_code: Code, page: number) =>
  request({
    start: page === 1 ? 'ProposalsProcess' : undefined,
    call: () => zovimoApiRouter<Page>('getRecentProposal', {}, { executive_code, page }),
    success: pages.recentProposalSuccess,
  });

const search = (api: Api, success: (found: Page) => AppAction) => (executive: Code, query: string) =>
  request({ call: () => zovimoApiRouter<Page>(api, {}, { executive, query }), success });

export const searchEndorsementTransactions = search('searchTransaction', pages.searchTransactionSuccess);
export const searchCVEndorsementTransactions = search(
  'searchCvTransaction',
  pages.searchCvTransactionSuccess,
);
export const searchTpEndorsementTransactions = search(
  'searchTpTransaction',
  pages.searchTpTransactionSuccess,
);
export const searchOdEndorsementTransactions = search(
  'searchOdTransaction',
  pages.searchOdTransactionSuccess,
);
