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

/** A loyalty mission: what the visitor has spent, and the levels to reach with it. */
export interface UserAccumulator {
  id: number;
  type: string;
  /** Cents */
  balance: number;
  limit: number;
  timesReachedLimit: number;
  levels: AccumulatorLevel[];
  expirationDate: string;
  startDate: string;
  name: string;
  /** A visitor without an accumulator of their own sees a template. */
  accumulatorValidator: 'without_accumulator' | 'with_accumulator';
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
