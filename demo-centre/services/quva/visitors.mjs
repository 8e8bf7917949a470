import { randomUUID } from 'node:crypto';

import { accept, key, readAccount, refuse } from './envelope.mjs';

/** Visitors as this back end knows them: apart from their accounts, found by uuid or e-mail. */

const isSame = (one, other) => String(one ?? '').toLowerCase() === String(other ?? '').toLowerCase();

/** The visitors who have booked or parked before. */
export const createVisitors = () => [
  { uuid: 'b7a0c0de-0000-4000-8000-000000001001', email: 'marta@exemplo.pt', phone_number: '+351912345678' },
];

/** A visitor's record, for whoever is signed in as that visitor. */
export const findVisitor = (centre, request, uuidOrEmail) => {
  const account = readAccount(centre, request);
  const visitor = centre[key].visitors.find(({ uuid, email }) => uuid === uuidOrEmail || isSame(email, uuidOrEmail));
  return visitor && isSame(account?.email, visitor.email) ? visitor : undefined;
};

/** A call below a visitor's uuid; `answer` gets the visitor as third argument. */
export const ofVisitor =
  (answer, placeholder = 'visitor_uuid') =>
  (centre, request) => {
    const visitor = findVisitor(centre, request, request.parameters[placeholder]);
    return visitor ? answer(centre, request, visitor) : refuse('visitor not found');
  };

export const visitorCalls = {
  fetch_visitor: {
    method: 'GET',
    path: '/centres/{shopping_center_lumo_id}/visitors/{uuid_or_email}',
    answer: (centre, request) => {
      const visitor = findVisitor(centre, request, request.parameters.uuid_or_email);
      return accept(visitor ? [visitor] : []);
    },
  },
  create_visitor: {
    method: 'POST',
    path: '/visitors',
    answer: (centre, request) => {
      const { email, phone_number: phoneNumber, external_id: externalId } = request.body ?? {};
      if (!isSame(readAccount(centre, request)?.email, email)) return refuse('not the visitor of this session');
      const known = findVisitor(centre, request, email);
      if (known) return accept(known);
      const visitor = { uuid: randomUUID(), email, phone_number: phoneNumber, external_id: externalId };
      centre[key].visitors.push(visitor);
      return accept(visitor);
    },
  },
  update_visitor: {
    method: 'PUT',
    path: '/visitors/{uuid_or_email}',
    answer: ofVisitor((_centre, { body }, visitor) => {
      visitor.phone_number = body?.phone_number ?? visitor.phone_number;
      return accept(visitor);
    }, 'uuid_or_email'),
  },
  /** The devices that a visitor is written to. */
  fetch_visitor_devices: { path: '/visitors/{visitor_uuid}/devices', answer: ofVisitor(() => accept()) },
};
