const second = 1000;

/**
 * How the owner of a phone answers a payment request, told by the last two figures of the number: 00 refuses it, 99 never
 * looks at it, all others approve it. `after` counts from the request.
 */
export const answerOf = (phoneNumber) => {
  const figures = String(phoneNumber).slice(-2);
  if (figures === '99') return { isAnswered: false };
  return { isAnswered: true, isApproved: figures !== '00', after: 8 * second };
};

/** Two more endings stand for what a visitor cannot bring about: the back end's two ways to say that it is closed. */
export const refusalOf = (phoneNumber) =>
  ({ 97: 'outside of working hours', 98: 'outside of working hours exception' })[String(phoneNumber ?? '').slice(-2)];
