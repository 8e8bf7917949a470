/** How the reward of a level stands, for the level that the visitor has chosen to look at. */
export const BenefitsStatus = {
  EXPIRING: 'expiring',
  INVALID: 'invalid',
  AVAILABLE: 'available',
  MISSING: 'missing',
  BLOCKED: 'blocked',
  CHOOSEN: 'choosen',
} as const;
export type BenefitsStatusValue = (typeof BenefitsStatus)[keyof typeof BenefitsStatus];

/** The two lists of the coupon wallet. */
export const BenefitsFilters = { AVAILABLE: 'Disponível', ARCHIVE: 'Archive' } as const;
export type BenefitsFilter = (typeof BenefitsFilters)[keyof typeof BenefitsFilters];
