/*
 * Builds the store actions that load the life insurers, the riders of a plan and the plans like
 * it. Each one hands `request` its start type, its router call and its success type, and
 * dispatching it gives a promise of the reply.
 */
import { request } from '../../../api/request';
import { lifeJouneryApiRouter } from '../../../api/router';
import type { InsurersReply, LifePlan, RidersReply, SimilarPlansReply } from '../slices/lifeJounery';

/** All life insurers with their plans. */
export const getInusranceList = () =>
  request({
    start: 'LIFE_ALL_INSURER_PROCESS',
    call: () => lifeJouneryApiRouter<InsurersReply>('allInsurance'),
    refusal: ({ detail }) => !detail,
    success: 'LIFE_ALL_INSURER_SUCCESS',
  });

/** What a plan offers, and what can be added to it. */
export const riderList = (id: LifePlan['product_id']) =>
  request({
    start: 'LIFE_RIDER_FEATURES_PROCESS',
    call: () => lifeJouneryApiRouter<RidersReply>('riderFeatures', {}, { id }),
    success: 'LIFE_RIDER_FEATURES_SUCCESS',
  });

/**
 * Goes by the type as well as the id: 101 and 1 travel as `id=101` and `type=1`.
 */
export const similarPlanList = (id: LifePlan['product_id'], type: LifePlan['product_type']) =>
  request({
    start: 'LIFE_SIMILAR_PLAN_PROCESS',
    call: () => lifeJouneryApiRouter<SimilarPlansReply>('similarPlan', {}, { id, type }),
    success: 'LIFE_SIMILAR_PLAN_SUCCESS',
  });
