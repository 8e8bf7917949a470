/*
 * Answers the calls about rewards and coupons from fixed data, the grants that findGrants reports
 * and the coupon lists kept in the centre's state under each account's id. A grant opens a reward,
 * generate_coupon turns one of its promotions into a 'Valid' coupon, use_coupon makes that 'Used',
 * and redeemShownCoupon finally makes it 'Redeemed'. Each step accepts only coupons in the state
 * that the step before leaves, so the status texts must stay in agreement.
 */
import { rewards } from '../data/benefits.mjs';
import { hubDeals } from '../data/deals.mjs';
import { stores } from '../data/stores.mjs';
import { forVisitor, key, letterCode, refusal } from './accountCalls.mjs';
import { findGrants } from './loyal.mjs';

/** Rewards of reached levels, and the coupons that visitors make of them. */

const day = 24 * 60 * 60 * 1000;
/**
 * In milliseconds, while daysToExpire below counts days. The promotion's details and the coupon
 * itself both use it, so the promised end agrees with the real one.
 */
const couponLife = 60 * day;
const daysToExpire = 30;

/**
 * Flattens the rows by reward into one list. The fifth element of a row is optional, and position
 * counts from 1 within its own reward. Every store id must exist in stores, because later code
 * reads store.id and store.name unchecked.
 */
const promotions = Object.entries(rewards).flatMap(([reward, rows]) =>
  rows.map(([id, title, store, text, { card = false, partner, minutes, soldOut = false } = {}], index) => ({
    reward,
    id,
    title,
    store: stores.find((one) => one.id === store),
    text,
    card,
    partner,
    minutes,
    soldOut,
    position: index + 1,
  })),
);

const refusals = {
  used: 'MaximunCoupons. Reward max coupon limit exceeded!',
  taken: 'MaximunCoupons. Max coupon limit exceeded!',
  notGranted: 'O utilizador não tem esta recompensa garantida!',
};

/**
 * The three reasons share status and code, so only the text tells the app which one applied.
 */
const refuse = (reason) => refusal(400, 1, refusals[reason]);

/**
 * Empty grants are dropped, and without any left associationDateTime is absent rather than an
 * empty list. The filter makes a new array, so reverse leaves the shared promotions alone; three
 * rows come out with positions 3, 2, 1.
 */
const rewardFor = (centre, account, reward) => {
  const grants = findGrants(centre, account.email, reward).filter(Boolean);
  return {
    rewardId: reward,
    promotions: promotions
      .filter((one) => one.reward === reward)
      // In the order of the back office; the app has its own.
      .reverse()
      .map(({ id, title, position, soldOut, store, card }) => ({
        promotionId: id,
        promotionTitle: title,
        position,
        soldOut,
        mktInfoStoreId: String(store.id),
        exclusiveChanelType: card ? 1 : 0,
      })),
    ...(grants.length > 0 && { associationDateTime: grants }),
    daysToExpire,
    warningDaysToExpire: 7,
  };
};

const partnerPicture = (origin, partner) =>
  partner ? `${origin}/outside/storage/files/public/coupons/${partner}.png` : '';

/** What a list shows of a coupon: as its deal does, or the shop's front where a reward stands behind it. */
const looksOf = (origin, { promotionId, mktInfoStoreId: store }) => {
  // A deal with the promotion's id wins over the shop front; with neither, images is an empty
  // list.
  const deal = hubDeals.find(({ id }) => id === promotionId);
  const picture = deal ? `deals/${deal.picture}` : store && `shop-fronts/${store}`;
  return {
    images: picture ? [{ imageUrl: `${origin}/outside/storage/files/public/${picture}.png` }] : [],
    discountConfiguration: deal?.discount,
  };
};

/**
 * Creates the list on first use and hands out the stored array itself, so pushes and status
 * changes by callers last.
 */
const couponsOf = (centre, account) => (centre[key].coupons[account.id] ??= []);

/**
 * A grant holds one day longer than the daysToExpire told to the app: one of 1 March 10:00 UTC
 * counts until just before 1 April 10:00 UTC. A date that cannot be parsed compares as false and
 * grants nothing.
 */
const isGranted = (centre, account, reward) =>
  findGrants(centre, account.email, reward).some(
    (grant) => grant && Date.parse(grant) + (daysToExpire + 1) * day > centre.now().getTime(),
  );

/**
 * Answers wrapped in forVisitor receive the account as third argument; the other two need no
 * visitor.
 */
export const benefitCalls = {
  get_reward: {
    method: 'POST',
    path: '/rewards/{rewardId}',
    answer: forVisitor((centre, { parameters: { rewardId } }, account) =>
      rewards[rewardId]
        ? { body: rewardFor(centre, account, rewardId) }
        : refusal(404, 'not_found', 'There is no such reward.'),
    ),
  },
  fetch_user_rewards: {
    method: 'POST',
    answer: forVisitor((centre, _request, account) => ({
      body: Object.keys(rewards)
        .filter((reward) => isGranted(centre, account, reward))
        .map((reward) => rewardFor(centre, account, reward)),
    })),
  },
  fetch_all_rewards: {
    method: 'GET',
    answer: () => ({ body: Object.keys(rewards).map((rewardId) => ({ rewardId })) }),
  },
  fetch_promotion_details: {
    method: 'GET',
    path: '/promotions/{id}',
    answer: (centre, { parameters: { id } }) => {
      const promotion = promotions.find((one) => one.id === id);
      if (!promotion) return refusal(404, 'not_found', 'There is no such promotion.');
      // endDate is worked out anew at each request: it is the end that a coupon made at this
      // moment would get.
      return {
        body: {
          promotionId: id,
          title: promotion.title,
          storeName: promotion.store.name,
          mktInfoStoreId: String(promotion.store.id),
          endDate: new Date(centre.now().getTime() + couponLife).toISOString(),
          minutesToExpire: promotion.minutes,
          smallDescription: promotion.text,
        },
      };
    },
  },
  generate_coupon: {
    method: 'POST',
    answer: forVisitor((centre, { body, origin }, account) => {
      const promotion = promotions.find((one) => one.id === body.promotionId);
      if (!promotion) return refusal(404, 'not_found', 'There is no such promotion.');
      const coupons = couponsOf(centre, account);
      // One coupon per reward and mission, whichever promotion it came from and whatever its
      // status now. Comparing as text lets 5 match '5', and two absent missions match as well.
      const isFromThisReward = (coupon) =>
        coupon.useRewardId === promotion.reward && String(coupon.missionIdExternal) === String(body.missionIdExternal);
      // The order of these checks decides which refusal a visitor sees when several apply.
      if (coupons.some(isFromThisReward)) return refuse('used');
      if (promotion.soldOut) return refuse('taken');
      if (!isGranted(centre, account, promotion.reward)) return refuse('notGranted');
      // A card promotion also needs a card number on the account, and refuses with the same text
      // as a missing grant.
      if (promotion.card && !account.associatedRovantaCardNumber) return refuse('notGranted');

      // Read once, so that emission and end lie exactly 60 days apart.
      const now = centre.now().getTime();
      const coupon = {
        couponId: `C-${++centre[key].lastCoupon}`,
        promotionId: promotion.id,
        status: 'Valid',
        code: letterCode(),
        externalCode: promotion.partner ?? '',
        externalCodeImageUrl: partnerPicture(origin, promotion.partner),
        title: promotion.title,
        storeName: promotion.store.name,
        mktInfoStoreId: String(promotion.store.id),
        smallDescription: promotion.text,
        minutesToExpire: promotion.minutes,
        emissionDate: new Date(now).toISOString(),
        couponEndDate: new Date(now + couponLife).toISOString(),
        isRovantaCardPromotion: promotion.card,
        missionIdExternal: body.missionIdExternal,
        useRewardId: promotion.reward,
      };
      coupons.push(coupon);
      return {
        status: 201,
        body: {
          code: coupon.code,
          externalCouponCode: coupon.externalCode,
          extenalCouponImage: coupon.externalCodeImageUrl,
        },
      };
    }),
  },
  use_coupon: {
    method: 'POST',
    answer: forVisitor((centre, { body }, account) => {
      // The test for a code first keeps a coupon with an empty code from matching an empty or
      // absent couponCode.
      const coupon = couponsOf(centre, account).find(({ code }) => code && code === body.couponCode);
      const now = centre.now();
      // An unknown code gives undefined here and meets the same refusal as a used or expired
      // coupon. The exact end moment still counts as in time.
      if (coupon?.status !== 'Valid' || Date.parse(coupon.couponEndDate) < now.getTime()) {
        return refusal(400, 1, 'The coupon cannot be used.');
      }
      // redeemShownCoupon sorts by this time, so it must be set together with the status.
      Object.assign(coupon, { status: 'Used', useRewardDateTime: now.toISOString() });
      return { body: { useRewardDateTime: coupon.useRewardDateTime } };
    }),
  },
  fetch_user_coupons: {
    method: 'POST',
    answer: forVisitor((centre, { origin }, account) => ({
      body: couponsOf(centre, account).map((coupon) => ({ ...looksOf(origin, coupon), ...coupon })),
    })),
  },
};

/** The shop takes the coupon that a visitor shows: the one used last. Tells whether there was one. */
export const redeemShownCoupon = (centre, account) => {
  // ISO times in UTC sort by time when compared as text. The filter copies the list, so sorting
  // does not disturb the stored order.
  const shown = couponsOf(centre, account)
    .filter(({ status }) => status === 'Used')
    .sort((one, other) => one.useRewardDateTime.localeCompare(other.useRewardDateTime))
    .at(-1);
  // Changes the stored coupon, which takes it out of the filter above: a second call redeems the
  // one used before it.
  if (shown) shown.status = 'Redeemed';
  return Boolean(shown);
};
