import { expectedKey, sharedToken } from '../secrets.mjs';
import { defineService } from './service.mjs';

/** What visitors have spent at the centre, mission by mission, in cents. Receipts that count raise it. */

const key = 'loyal';
const type = 'receipts';
const day = 24 * 60 * 60 * 1000;

/** Prizes of a mission, from the first level on: amount in cents, title, text, picture, reward in the user accounts. */
const prizes = [
  [2500, 'Café e pastel de nata', 'Um mimo para a pausa da tarde.', 'coffee', 'R-1'],
  [7500, 'Bilhete de cinema', 'Uma sessão à sua escolha no Cinema Miradouro.', 'cinema', 'R-2'],
  [15000, 'Jantar para dois', 'Escolha um dos restaurantes do piso 2.', 'pizza', 'R-3'],
  [30000, 'Fim de semana fora', 'Duas noites perto do rio, para duas pessoas.', 'trip', 'R-4'],
];

const traitsOf = (origin) =>
  Object.assign(
    { LEVELS: String(prizes.length) },
    ...prizes.map(([amount, title, description, picture, reward], index) => ({
      [`LEVEL-${index + 1}-VALUE`]: String(amount),
      [`LEVEL-${index + 1}-HEADER`]: title,
      [`LEVEL-${index + 1}-DESCRIPTION`]: description,
      [`LEVEL-${index + 1}-IMG`]: `${origin}/outside/storage/files/public/deals/${picture}.png`,
      [`LEVEL-${index + 1}-PROMO`]: reward,
    })),
  );

const limit = prizes.at(-1)[0];
const dayText = (time) => new Date(time).toISOString().slice(0, 10);

/** The mission that runs now, and the one before it. */
const missions = {
  before: { id: 801, name: 'Primeira volta', from: -120, to: -31 },
  now: { id: 802, name: 'Compras com prémio', from: -30, to: 60 },
};

/** `reached` tells for each reward since when it is the visitor's. */
const accumulate = (start, { id, name, from, to }, balance, reached = {}) => ({
  id,
  type,
  name,
  balance,
  limit,
  times_reached_limit: 0,
  date_start: dayText(start + from * day),
  date_end: dayText(start + to * day),
  reached,
});

/** Since when a reward is a visitor's, mission by mission; null where its level is not reached. */
export const findGrants = (centre, email, reward) =>
  (centre[key].accumulators[String(email).toLowerCase()] ?? []).map(({ reached }) => reached[reward] ?? null);

/** What the visitor has in the running mission, in cents. */
export const readBalance = (centre, email) =>
  centre[key].accumulators[String(email).toLowerCase()]?.find(({ id }) => id === missions.now.id)?.balance ?? 0;

/** Raises what the visitor has in the running mission, which begins with the first receipt; gives the new balance. */
export const raiseBalance = (centre, email, cents) => {
  const state = centre[key];
  const owner = String(email).toLowerCase();
  const own = (state.accumulators[owner] ??= []);
  let running = own.find(({ id }) => id === missions.now.id);
  if (!running) own.push((running = accumulate(state.start, missions.now, 0)));
  running.balance = Math.max(0, running.balance + cents);
  for (const [amount, , , , reward] of prizes) {
    if (running.balance >= amount) running.reached[reward] ??= centre.now().toISOString();
    else delete running.reached[reward];
  }
  return running.balance;
};

const checkKeys = (centre, { headers }) => {
  if (headers['x-api-key'] !== expectedKey(key)) return { status: 403, body: { error: 'Unknown key' } };
  return headers.tokenuser === sharedToken || centre.vantor_hub_plazanet.sessions.has(headers.tokenuser)
    ? undefined
    : { status: 401, body: { error: 'The session is over' } };
};

export const accumulators = defineService({
  key,
  entry: { shopping_center_id: 'ribeira', accumulator_type: type },
  refuse: checkKeys,
  calls: {
    /** Only the visitor of the session sees what is theirs. */
    fetch_user_accumulator: {
      method: 'GET',
      path: '/centres/{shopping_center_id}/visitors/{user_email}/accumulators',
      answer: (centre, { headers, parameters, origin }) => {
        const email = parameters.user_email.toLowerCase();
        const account = centre.vantor_hub_plazanet.sessions.get(headers.tokenuser);
        const own = account?.email.toLowerCase() === email ? centre[key].accumulators[email] : undefined;
        return { body: (own ?? []).map(({ reached: _, ...one }) => ({ ...one, traits: traitsOf(origin) })) };
      },
    },
    fetch_accumulator_type: {
      method: 'GET',
      path: '/accumulator-types/{identifier}',
      answer: (_centre, { parameters: { identifier }, origin }) =>
        identifier === type
          ? { body: { identifier, name: missions.now.name, limit, traits: traitsOf(origin) } }
          : { status: 404, body: { error: 'No such type' } },
    },
  },
  createState: (centre) => {
    const start = centre.now().getTime();
    const ago = (days) => new Date(start - days * day).toISOString();
    return {
      start,
      accumulators: {
        'marta@exemplo.pt': [
          accumulate(start, missions.before, 9350, { 'R-1': ago(100), 'R-2': ago(75) }),
          // Close to its end.
          accumulate(start, missions.now, 5480, { 'R-1': ago(25.5) }),
        ],
      },
    };
  },
});
