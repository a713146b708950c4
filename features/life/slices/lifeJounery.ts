import { tableReducer } from '../../../store/reducer';

type Id = number | string;

export type LifePlan = {
  id?: Id | null;
  product_id?: Id | null;
  product_name?: string | null;
  product_type?: Id | null;
  product_brochure?: string | null;
  is_pos?: boolean | null;
  is_product_active?: boolean | null;
};
export type LifeInsurer = { id?: Id | null; insurer_logo?: string | null; insurer_plan?: LifePlan[] | null };
export type RiderFeatureItem = { id?: Id | null; name?: string | null; product_brochure?: string | null };

/** The product service puts its lists into `detail`. */
type Reply<Lists> = { detail?: Partial<Lists> | null };
export type InsurersReply = Reply<{ insurers: LifeInsurer[] }>;
export type RidersReply = Reply<{ riders: RiderFeatureItem[]; features: RiderFeatureItem[] }>;
export type SimilarPlansReply = Reply<{ similar_plan: LifePlan[] }>;

type CatalogueState = {
  type: string | null;
  isRequesting: boolean;
  allInsurancer: InsurersReply | null;
  riderPlan: RidersReply | null;
  similarPlan: SimilarPlansReply | null;
  message: string;
};

const initial: CatalogueState = {
  type: null,
  isRequesting: false,
  allInsurancer: null,
  riderPlan: null,
  similarPlan: null,
  message: '',
};

const asked = { isRequesting: true };
const failed = { isRequesting: false, message: '' };

/** The life insurers and their plans, as the product service sent them last. */
export const lifeJourneyReducer = tableReducer<CatalogueState>(initial, {
  LIFE_ALL_INSURER_PROCESS: asked,
  LIFE_RIDER_FEATURES_PROCESS: asked,
  LIFE_SIMILAR_PLAN_PROCESS: asked,
  LIFE_ALL_INSURER_SUCCESS: (_, allInsurancer) => ({ allInsurancer, isRequesting: false }),
  LIFE_RIDER_FEATURES_SUCCESS: (_, riderPlan) => ({ riderPlan, isRequesting: false }),
  LIFE_SIMILAR_PLAN_SUCCESS: (_, similarPlan) => ({ similarPlan, isRequesting: false }),
  LIFE_ALL_INSURER_FAIL: failed,
  LIFE_RIDER_FEATURES_FAIL: failed,
  LIFE_SIMILAR_PLAN_FAIL: failed,
});
