/**
 * Builds a visitor's parking file: plates, invoice profiles, payment methods, cards and sessions.
 * A newcomer gets the five lists empty, while Marta's are filled, her sessions worked out from a
 * small table of stays. The caller passes in the current date and the function that prices a
 * number of minutes, so the stays keep their distance from today. Each call builds new objects, so
 * changing one file leaves the next one as it was.
 */
const minute = 60_000;
const day = 24 * 60 * minute;

/** A car park's file of a visitor who has never parked here. */
export const newParkingFile = () => ({ plates: [], profiles: [], methods: [], cards: [], sessions: [] });

/** Stays of the last weeks: days ago, hour of entry, minutes, plate and how the charge ended. */
const stays = [
  [1, 18, 95, 'BX-47-TR', 'failed'],
  [4, 11, 140, 'BX-47-TR', 'paid'],
  [6, 20, 45, '31-VD-08', 'free'],
  [12, 15, 185, 'BX-47-TR', 'paid'],
  [19, 10, 75, '31-VD-08', 'refunded'],
  [27, 17, 120, 'BX-47-TR', 'paid'],
  [41, 19, 210, '31-VD-08', 'paid'],
];

/** Marta, who parks here every week. */
export const martasParkingFile = (now, price) => {
  // The sessions below refer to the first entry by position, so the active default method has to
  // stay in front of the suspended one.
  const methods = [
    {
      uuid: '5a1e0000-0000-4000-8000-000000000001',
      payment_method_type: 'mbway',
      state: 'active',
      default: true,
      params: { phone_number: '912345678', country_code: '+351' },
      display_hints: { display_name: '912345678' },
    },
    {
      uuid: '5a1e0000-0000-4000-8000-000000000002',
      payment_method_type: 'cc',
      state: 'suspended',
      default: false,
      display_hints: { display_name: '•••• 4471' },
    },
  ];
  // As with the methods, the first profile is the one that the sessions name.
  const profiles = [
    {
      id: 1,
      uuid: 'fac70000-0000-4000-8000-000000000001',
      profile_type: 'personal',
      default: true,
      name: 'Marta Figueira',
      vat_number: '214563897',
      address: 'Rua das Flores, 12',
      locality: 'Porto',
      postal_code: '4050-123',
      country_code: 'PT',
      email: 'marta@exemplo.pt',
    },
    {
      id: 2,
      uuid: 'fac70000-0000-4000-8000-000000000002',
      profile_type: 'business',
      default: false,
      name: 'Figueira & Filhos, Lda.',
      vat_number: '508123456',
      address: null,
      locality: null,
      postal_code: null,
      country_code: 'PT',
      email: 'contas@figueira.exemplo.pt',
    },
  ];
  return {
    plates: [
      { uuid: 'ca100000-0000-4000-8000-000000000001', plate_number: 'BX-47-TR', country_code: 'PT', name: 'Clio' },
      { uuid: 'ca100000-0000-4000-8000-000000000002', plate_number: '31-VD-08', country_code: 'PT', name: 'Carrinha' },
    ],
    profiles,
    methods,
    cards: [],
    sessions: stays.map(([days, hour, minutes, plate, outcome], index) => {
      // Only the date of this result matters, since the next line replaces the time of day.
      const start = new Date(now.getTime() - days * day);
      // Multiplying by 17 spreads the entry minutes over the hour: 0, 17, 34, 51, 8, 25 and 42 for
      // the seven stays.
      start.setUTCHours(hour, (index * 17) % 60, 0, 0);
      // The first stay enters at 18:00 UTC and, after 95 minutes, ends at 19:35.
      const end = start.getTime() + minutes * minute;
      // The id ends in a single digit, which holds for up to nine stays. Failed and refunded stays
      // keep their full price; only free ones have 0.
      return {
        uuid: `5e550000-0000-4000-8000-00000000000${index + 1}`,
        plate,
        start: start.getTime(),
        end,
        amount: outcome === 'free' ? 0 : price(minutes),
        outcome,
        settledAt: end,
        method: methods[0].uuid,
        profile: profiles[0].uuid,
      };
    }),
  };
};
