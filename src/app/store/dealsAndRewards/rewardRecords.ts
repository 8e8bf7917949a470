/** Whether a mission is the visitor's own, or stands there because they have none yet. */
export const AccumulatorValidator = {
  WITHOUT_ACCUMULATOR: 'without_accumulator',
  WITH_ACCUMULATOR: 'with_accumulator',
} as const;

export interface AccumulatorLevel {
  /** From 1; 0 stands for no level reached yet. */
  level: number;
  image: string;
  title: string;
  description: string;
  /** Amount in cents at which the level is reached. */
  limit: number;
  rewardId: string;
}

/** The last level that the visitor was told of, and whose account it was; earlier versions kept no account. */
export type KnownLevel = AccumulatorLevel & { id?: string };

/** A loyalty mission: what the visitor has spent, and the levels to reach with it. */
export interface UserAccumulator {
  id: number;
  type: string;
  /** Cents */
  balance: number;
  /** Without one, the balance stands in for it. */
  limit?: number;
  timesReachedLimit: number;
  levels: AccumulatorLevel[];
  expirationDate: string;
  startDate: string;
  name: string;
  accumulatorValidator: (typeof AccumulatorValidator)[keyof typeof AccumulatorValidator];
}

export interface RewardPromotion {
  promotionId: string;
  promotionTitle?: string;
  position?: number;
  soldOut?: boolean;
  mktInfoStoreId?: string | number;
  /** 1 marks a promotion for holders of the retail card. */
  exclusiveChanelType?: number;
}

/** The reward of one level, as the user accounts send it. */
export interface UserReward {
  rewardId: string;
  promotions?: RewardPromotion[];
  /** One entry a mission. */
  associationDateTime?: string[];
  daysToExpire?: number;
  warningDaysToExpire?: number;
}

export interface GeneratedCoupon {
  code: string;
  externalCouponCode?: string;
  extenalCouponImage?: string;
}

/** A level reward close to its end, and whose it is; both texts are empty when there is none. */
export interface ExpiringReward {
  endDate: string;
  userEmail: string;
}
