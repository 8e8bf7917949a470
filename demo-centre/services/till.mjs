import { sameText } from './accountCalls.mjs';
import { redeemShownCoupon } from './benefits.mjs';
import { raiseBalance, readBalance } from './loyal.mjs';

/** A shop of the centre, seen from behind the counter. */
export const till = {
  listCustomers: (centre) =>
    centre.vantor_hub_plazanet.accounts.map(({ email, name }) => ({
      email,
      name,
      spent: readBalance(centre, email) / 100,
    })),
  /** Gives what is wrong with the wish, or nothing. */
  serve: (centre, { email, amount, takesCoupon }) => {
    const account = centre.vantor_hub_plazanet.accounts.find((one) => sameText(one.email, email));
    if (!account) return 'Give the "email" of a visitor.';
    if (takesCoupon) return redeemShownCoupon(centre, account) ? undefined : 'This visitor shows no coupon.';
    if (!(Math.abs(amount) <= 100_000)) return 'Give an "amount" in euros, or "takesCoupon": true.';
    raiseBalance(centre, account.email, Math.round(amount * 100));
    return undefined;
  },
};
