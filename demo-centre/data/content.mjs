/** What the centre publishes on its site besides articles, events and films. `picture` names a file of storage/public/content. */

export const heroes = [
  {
    id: 1,
    title: 'Jantar com vista para\u00A0o\u00A0rio',
    text: 'Conheça o novo terraço',
    picture: 'hero-terrace',
    page: 'novidades',
  },
  {
    id: 2,
    title: 'Cores da nova estação',
    text: 'Ver ideias para vestir',
    picture: 'hero-season',
    page: 'artigos/201',
  },
  {
    id: 3,
    title: 'Cinema ao ar livre',
    text: 'Todas as sextas, às 21h30',
    picture: 'hero-cinema',
    page: 'eventos/401',
  },
  {
    id: 4,
    title: 'Manhãs com sabor',
    text: 'Pequeno-almoço até ao meio-dia',
    picture: 'hero-breakfast',
    page: 'artigos/103',
  },
];

/**
 * Each `page` is a path in the same form as those of the heroes, and more than one entry may lead
 * to the same page: 602 and 605 both open `estacionamento`.
 */
export const banners = [
  { id: 601, picture: 'banner-gift', page: 'cartao-presente' },
  { id: 602, picture: 'banner-parking', page: 'estacionamento' },
  { id: 603, picture: 'banner-market', page: 'eventos/405' },
  { id: 604, picture: 'square-morning', page: 'artigos/103' },
  { id: 605, picture: 'square-parking', page: 'estacionamento' },
];

/**
 * Each `flatMap` takes away one level of nesting, so the result is a flat list of 2 × 3 × 2 = 12
 * entries, floor -1 first, beginning with `{ floor: -1, zone: 'A', pillar: 'A1' }`. Pillar names
 * repeat on both floors, so only floor and pillar together tell one from another.
 */
export const pillars = [-1, -2].flatMap((floor) =>
  ['A', 'B', 'C'].flatMap((zone) => [1, 2].map((number) => ({ floor, zone, pillar: `${zone}${number}` }))),
);

/**
 * These hours are text of their own and are not derived from `specialDays`: the note on 24 and 31
 * December repeats the 18:00 given there, so a change must be made in both places. A closing time
 * of 00:00 or 00:30 falls after midnight and compares as smaller than its opening time. Contacts
 * keep all their fields, with an empty string where one does not apply.
 */
export const information = {
  location_title: 'Como chegar',
  get_there: [
    {
      slug: 'by_underground',
      title: 'Metro',
      text: 'Linha azul, estação Ribeira. A saída 2 dá acesso direto ao piso 0.',
    },
    { slug: 'by_bus', title: 'Autocarro', text: 'Carreiras 204, 500 e 903, paragem Cais Novo.' },
    {
      slug: 'by_car',
      title: 'Carro',
      text: '1800 lugares, com entrada pela Avenida do Cais. As duas primeiras horas são grátis.',
    },
  ],
  centre_time_title: 'Horários',
  other_shopping_timetable: [
    {
      block_name: 'Lojas',
      info: [
        {
          oh_week_days: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'],
          oh_opens: '10:00',
          oh_closes: '23:00',
          oh_close_all_day: false,
        },
      ],
      additional_note: 'A 24 e 31 de dezembro encerram às 18:00. A 25 de dezembro o centro está fechado.',
    },
    {
      block_name: 'Restaurantes',
      info: [
        {
          oh_week_days: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu'],
          oh_opens: '12:00',
          oh_closes: '23:00',
          oh_close_all_day: false,
        },
        { oh_week_days: ['Fri', 'Sat'], oh_opens: '12:00', oh_closes: '00:00', oh_close_all_day: false },
      ],
      additional_note: '',
    },
    {
      block_name: 'Praça Fresca',
      info: [
        {
          oh_week_days: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'],
          oh_opens: '08:30',
          oh_closes: '23:00',
          oh_close_all_day: false,
        },
      ],
      additional_note: 'Ao domingo, o balcão de peixe encerra às 13:00.',
    },
    {
      block_name: 'Cinema Miradouro',
      info: [
        {
          oh_week_days: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'],
          oh_opens: '13:00',
          oh_closes: '00:30',
          oh_close_all_day: false,
        },
      ],
      additional_note: '',
    },
  ],
  contacts_title: 'Contactos',
  contact_block: [
    {
      contact_block_title: 'Balcão de informações',
      contacts: [
        { contact_type: 'phone', contact_number: '+351 220 000 100', contact_email: '', contact_url: '' },
        { contact_type: 'email', contact_number: '', contact_email: 'ola@centrodaribeira.exemplo.pt', contact_url: '' },
      ],
    },
    {
      contact_block_title: 'Segurança, 24 horas',
      contacts: [{ contact_type: 'phone', contact_number: '+351 220 000 112', contact_email: '', contact_url: '' }],
    },
  ],
  shopping_center_hours: [
    {
      shopping_week_days: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'],
      shopping_opens: '10:00',
      shopping_closes: '23:00',
      close_all_day: false,
    },
  ],
  shopping_map_location: { value: 'Avenida do Cais 100, 4050-100 Porto' },
};

/** Days of the year with hours of their own; without hours the centre stays closed. */
export const specialDays = [
  { day: 24, month: 12, opens: '09:00', closes: '18:00' },
  { day: 25, month: 12 },
  { day: 31, month: 12, opens: '09:00', closes: '18:00' },
  { day: 1, month: 1, opens: '12:00', closes: '22:00' },
];

/** Journeys are walked whatever day and hour it is, so for them all have their usual hours, and nobody else books. */
export const isEveryDayAlike = process.env.OPEN_EVERY_DAY === '1';

/**
 * Entries carry no year, so they return every year. `getMonth` counts from 0, hence the 1 added
 * before comparing with months written from 1 to 12. The result is undefined on an ordinary day,
 * and on every day while `isEveryDayAlike` is set, which switches off the callers' exceptions too.
 */
export const specialDayOf = (date) =>
  isEveryDayAlike
    ? undefined
    : specialDays.find(({ day, month }) => day === date.getDate() && month === date.getMonth() + 1);

/**
 * True only for a listed day without `opens`: 25 December gives true, while 24 December, with
 * shorter hours, gives false, as does an ordinary day.
 */
export const isClosedOn = (date) => {
  const special = specialDayOf(date);
  return special !== undefined && !special.opens;
};

/** Whether the centre is open from one time to the other, as far as that day has hours of its own; both in milliseconds. */
export const isOpenDuring = (start, end) => {
  // The day looked up is that of `start`; without an entry for it there is nothing to limit the
  // span, and the answer is true.
  const special = specialDayOf(new Date(start));
  if (!special) return true;
  // The first ten characters of the ISO form are the date, so 18:00 on 24 December 2026 becomes
  // `2026-12-24T18:00:00Z`, in milliseconds like `start` and `end`.
  const at = (time) => Date.parse(`${new Date(start).toISOString().slice(0, 10)}T${time}:00Z`);
  // `opens` is tested first, so a closed day gives false before any time is built from a missing
  // value. Both limits are inclusive: on 24 December a span from 09:00 to 18:00 fits, and one that
  // ends at 18:01 does not.
  return Boolean(special.opens) && start >= at(special.opens) && end <= at(special.closes);
};
