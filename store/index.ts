import { combineReducers, configureStore, type ThunkAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { amsProfileReducer } from '../features/account/slices/ams';
import { profileReducer } from '../features/account/slices/profile';
import { QRCodeReducer } from '../features/account/slices/qrCode';
import { OnBoardingReducer } from '../features/auth/slices/onBoarding';
import { setTokenReducer } from '../features/auth/slices/setToken';
import { authReducer } from '../features/auth/slices/user';
import { helpdeskReducer } from '../features/helpdesk/slices/helpdesk';
import { inspectionReducer } from '../features/helpdesk/slices/inspection';
import { featureReducer } from '../features/home/slices/feature';
import { InstaPayReducer } from '../features/home/slices/instapay';
import { salesReducer } from '../features/home/slices/sales';
import { surveyReducer } from '../features/home/slices/survey';
import { advisorReducer } from '../features/leads/slices/advisor';
import { customerReducer } from '../features/leads/slices/customers';
import { leadsV2Reducer } from '../features/leads/slices/leadsV2';
import { proposalsReducer } from '../features/leads/slices/proposals';
import { lifeReducer } from '../features/life/slices/life';
import { lifeJourneyReducer } from '../features/life/slices/lifeJounery';
import { KycReducer } from '../features/onboarding/slices/kyc';
import { onKycReducer } from '../features/onboarding/slices/onKyc';
import { leadsReducer } from '../features/renewals/slices/leads';
import { renewalReducer } from '../features/renewals/slices/renewal';
import { renewalAllReducer } from '../features/renewals/slices/renewalAll';
import { helpdeskV2Reducer } from '../features/requests/slices/helpdeskV2';
import { ClubReducer } from '../features/rewards/slices/club';
import { contestReducer } from '../features/rewards/slices/contest';
import { loyaltyReducer } from '../features/rewards/slices/loyalty';
import { marketingReducer } from '../features/rewards/slices/marketing';
import { passbookReducer } from '../features/rewards/slices/passbook';
import { bxReducer } from '../features/second-line/slices/bryxo';
import { transactionReducer } from '../features/transactions/slices/transactions';
import { transactionsV2Reducer } from '../features/transactions/slices/transactionsV2';
import { orderReducer } from '../features/transactions/slices/trivona';
import { commonReducer } from './common/slice';
import { listenMiddleware } from './listen';
import { persist, restorable } from './persist';
import type { AppAction } from './reducer';
import { LOGOUT, sessionMiddleware } from './session';

const combined = combineReducers({
  common: commonReducer,
  survey: surveyReducer,
  app: combineReducers({
    user: authReducer,
    profile: profileReducer,
    bryxo: bxReducer,
    transactions: transactionReducer,
    transactionsV2: transactionsV2Reducer,
    leads: leadsReducer,
    life: lifeReducer,
    inspection: inspectionReducer,
    helpdesk: helpdeskReducer,
    helpdeskV2: helpdeskV2Reducer,
    passbook: passbookReducer,
    setToken: setTokenReducer,
    ams: amsProfileReducer,
    feature: featureReducer,
    contest: contestReducer,
    advisor: advisorReducer,
    marketing: marketingReducer,
    trivona: orderReducer,
    lifeJounery: lifeJourneyReducer,
    onBoarding: OnBoardingReducer,
    onKyc: onKycReducer,
    sales: salesReducer,
    kyc: KycReducer,
    proposals: proposalsReducer,
    renewal: renewalReducer,
    qrCode: QRCodeReducer,
    loyalty: loyaltyReducer,
    leadsV2: leadsV2Reducer,
    instapay: InstaPayReducer,
    customers: customerReducer,
    club: ClubReducer,
    renewalAll: renewalAllReducer,
  }),
});
export type RootState = ReturnType<typeof combined>;

/** A logout drops the whole state, so that every slice starts anew. */
const appReducer = (state: RootState | undefined, action: AppAction) =>
  combined(action.type === LOGOUT ? undefined : state, action);

export const createStore = () => {
  const store = configureStore({
    reducer: restorable<RootState>(appReducer),
    // The state holds callbacks of open dialogs, so the check for plain data stays off.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(
        sessionMiddleware,
        listenMiddleware,
      ),
  });
  return { store, persistor: persist(store) };
};

export const { store, persistor } = createStore();

export type AppDispatch = typeof store.dispatch;
export type Thunk<Result = void> = ThunkAction<Result, RootState, unknown, AppAction>;
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
