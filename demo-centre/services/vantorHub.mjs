/*
 * Lists deals and lets a signed-in visitor save one as a coupon. The deals themselves are fixed
 * data; what changes is the list of saved ids here and the coupons per account, which live in the
 * state of the user accounts. Each deal goes out through one record function, which adds live
 * counts to the data, and saving a coupon changes those counts for the next reader.
 */
import { hubDeals } from '../data/deals.mjs';
import { stores } from '../data/stores.mjs';
import { letterCode } from './accountCalls.mjs';
import { defineService } from './service.mjs';
import { hasToken } from './tokens.mjs';

/** The platform's deals, which signed-in visitors save as coupons. */

const key = 'vantor_hub';
/**
 * A promotionType other than 1 or 2 finds no entry and gives an empty list of deals.
 */
const types = { 1: ['InStore', 'Exclusive'], 2: ['Loyalty'] };

/** Where a registration comes from, by the service that it was made for. */
const registrationSources = {
  quva_parking_spot: 'app-parking-spot',
  quva_meeting_pods: 'app-meeting-pods',
  co_working: 'app-co-working',
  quva_cycling_hub: 'app-cycling-hub',
  personal_shopper: 'app-personal-shopper',
  book_baby_stroller: 'app-baby-stroller',
};

const refuse = (status, text) => ({ status, body: { status, errors: [text] } });

/** The last minute of a day, in UTC. */
const endOfDay = (centre, days) => {
  // Takes the local calendar day and sets it in UTC; a day past the end of the month rolls over,
  // so 2 days from 30 April ends on 2 May at 23:59.
  const now = centre.now();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate() + days, 23, 59)).toISOString();
};

/** Coupons that visitors have saved since the start. */
const savedCount = (centre, { id }) => centre[key].saved.filter((one) => one === id).length;
/**
 * A deal without left doesn't run out. With left at 2, the second saved coupon sells it out; taken
 * doesn't count here, just in numberCouponsGenerated.
 */
const isSoldOut = (centre, deal) => deal.left !== undefined && savedCount(centre, deal) >= deal.left;

const record = (centre, origin, deal) => {
  const store = stores.find(({ id }) => id === deal.store);
  // Only the first category of the store counts. The defaults let a deal without a known store
  // through, with an empty list of categories and the centre's name.
  const [[category, subCategories] = [undefined, []]] = store?.categories ?? [];
  return {
    promotionId: deal.id,
    title: deal.title,
    type: deal.type,
    soldOut: isSoldOut(centre, deal),
    storeName: store?.name ?? 'Centro da Ribeira',
    images: [{ imageUrl: `${origin}/outside/storage/files/public/deals/${deal.picture}.png` }],
    categories: [category, ...subCategories].filter(Boolean).map((categoryName) => ({ categoryName })),
    endDate: endOfDay(centre, deal.days),
    smallDescription: deal.text,
    longDescription: deal.conditions,
    numberCouponsGenerated: deal.taken + savedCount(centre, deal),
    discountConfiguration: deal.discount,
  };
};

/**
 * Accepts one value or an array of them, so a parameter may come once or repeated.
 */
const listOf = (value) => (value === undefined ? [] : [value].flat());
/**
 * An empty list of wishes lets each deal pass.
 */
const hasAny = (wanted, own) => !wanted.length || wanted.some((one) => own.includes(one));

const answerDeals = (centre, { query, origin }) => {
  const title = Buffer.from(query.titleText ?? '', 'base64')
    .toString('utf8')
    .toLowerCase();
  const categories = listOf(query.categories);
  const brands = listOf(query.brandNames);
  // Type and channel are checked on the raw deal, before any record is built; brand and category
  // need the record, where the store's name and categories are filled in.
  return {
    body: hubDeals
      .filter(
        ({ type, channel }) =>
          types[query.promotionType]?.includes(type) && String(channel ?? '') === (query.exclusiveChanel ?? ''),
      )
      .map((deal) => record(centre, origin, deal))
      .filter(
        (deal) =>
          deal.title.toLowerCase().includes(title) &&
          hasAny(brands, [deal.storeName]) &&
          hasAny(
            categories,
            deal.categories.map(({ categoryName }) => categoryName),
          ),
      ),
  };
};

const saveCoupon = (centre, { body, origin }) => {
  const accounts = centre.vantor_hub_plazanet;
  const account = accounts.sessions.get(body?.tokenUser);
  if (!account) return refuse(400, 'The visitor is not signed in.');
  const deal = hubDeals.find(({ id }) => id === body.promotionId);
  if (deal?.type !== 'Exclusive') return refuse(400, 'This promotion has no coupons.');
  if (isSoldOut(centre, deal)) return refuse(400, 'All coupons are taken.');
  const coupons = (accounts.coupons[account.id] ??= []);
  if (coupons.some(({ promotionId }) => promotionId === deal.id)) return refuse(400, 'The visitor has this coupon.');

  // Nothing is written before this point except an empty list for the account, so a refusal uses
  // up no coupon.
  centre[key].saved.push(deal.id);
  const { promotionId, title, storeName, images, smallDescription, discountConfiguration, endDate } = record(
    centre,
    origin,
    deal,
  );
  const coupon = {
    couponId: `C-${++accounts.lastCoupon}`,
    promotionId,
    status: 'Valid',
    code: letterCode(),
    title,
    storeName,
    mktInfoStoreId: String(deal.store),
    images,
    smallDescription,
    discountConfiguration,
    emissionDate: centre.now().toISOString(),
    couponEndDate: endDate,
    isRovantaCardPromotion: false,
  };
  coupons.push(coupon);
  return { status: 201, body: { couponId: coupon.couponId, code: coupon.code } };
};

export const deals = defineService({
  key,
  addressInConfiguration: true,
  // Holds one deal id for each coupon saved, duplicates included: their number is what counts
  // against left.
  createState: () => ({ saved: [] }),
  refuse: (centre, request) => (hasToken(centre, 'vantor_hub_auth', request) ? undefined : refuse(401, 'Unauthorized')),
  calls: {
    fetch_deals: { method: 'GET', path: '/promotions', answer: answerDeals },
    fetch_deal_details: {
      method: 'GET',
      path: '/promotions/{id}',
      answer: (centre, { parameters, origin }) => {
        const deal = hubDeals.find(({ id }) => id === parameters.id);
        return deal ? { body: record(centre, origin, deal) } : refuse(404, 'There is no such promotion.');
      },
    },
    apply_coupon: { method: 'POST', path: '/coupons', answer: saveCoupon },
    simple_register: {
      method: 'POST',
      path: '/registrations',
      more: { source: registrationSources },
      answer: (_centre, { body }) => (body?.email ? { status: 201, body: {} } : refuse(400, 'An e-mail is needed.')),
    },
  },
});
