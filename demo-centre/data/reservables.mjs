/**
 * What can be booked: services with their zones and units. Units are booked for any span of time, or, where they have
 * `times`, by the slot: in UTC, on the days of the week given (0 is Sunday).
 */

const tuesdayToSaturday = [2, 3, 4, 5, 6];
/**
 * Numbers follow `Date`'s count of week days, where 0 is Sunday and 6 is Saturday.
 */
const everyDay = [0, 1, 2, 3, 4, 5, 6];
/**
 * Friday (5) belongs to this list as well, beside Saturday and Sunday.
 */
const weekend = [0, 5, 6];

/**
 * Gives the starting times of slots: `step` is in minutes, `from` and `to` are whole hours of the
 * day. Rounding down leaves out a last slot that would run past `to`. With 90, 10 and 18 there are
 * 480 / 90 = 5.33, so 5 slots, from 10:00 to 16:00, and the last one ends at 17:30.
 */
const everyMinutes = (step, from, to) =>
  Array.from({ length: Math.floor(((to - from) * 60) / step) }, (_, index) => {
    // Counted from midnight, so that hours and minutes come from one division: for 45, 9 and 12,
    // index 3 gives 540 + 135 = 675, which is 11:15.
    const minutes = from * 60 + index * step;
    return `${String(Math.floor(minutes / 60)).padStart(2, '0')}:${String(minutes % 60).padStart(2, '0')}`;
  });

/** Numbered units of a zone; `place` tells where each lies on the map. */
const row = (firstId, names, place = () => null) =>
  names.map((name, index) => ({ id: firstId + index, name, map: place(name, index) }));

/**
 * A consultant sees one visitor at a time, hence the single place in each slot. Days fall back to
 * Tuesday to Saturday, but `times`, `duration` and `price` have no default and must be given. In
 * the calls below `duration` equals the step passed to `everyMinutes`, so slots follow each other
 * without overlapping; nothing ties the two numbers together, so change them as a pair.
 */
const consultant = (id, name, { days = tuesdayToSaturday, times, duration, price }) => ({
  id,
  name,
  map: 'balcao-moda',
  days,
  times,
  duration,
  price,
  places: 1,
});

/**
 * A workshop starts once on each of its days, and its one time is wrapped in a list so that the
 * unit has the same shape as those with many slots. The price falls back to 0, as for the
 * workshops of service 22. `places` may be 0, as in 1403.
 */
const workshop = (id, name, { days, time, duration, price = 0, places }) => ({
  id,
  name,
  map: 'sala-clube',
  days,
  times: [time],
  duration,
  price,
  places,
});

/**
 * Prices sit at different levels: services 1, 2 and 4 have an `hourlyPrice`, 10 to 14 price each
 * unit, and the rest are marked `isFree`. Ids are unique only among their own kind: 111 is a
 * parking unit and also the zone of service 11. The parking ids are computed from the floor: floor
 * -1 gives zone 10 + 1 = 11 with units 111 to 116, and floor -2 gives zone 12 with units 121 to
 * 126. Their place on the map joins pillar and floor without the sign, so B2 on floor -2 is `B22`.
 */
export const reservables = [
  {
    id: 1,
    type: 'parking',
    hourlyPrice: 1.5,
    // Visitors with a coupon of this channel are told about it.
    channel: 'estacionamento',
    zones: [-1, -2].map((floor) => ({
      id: 10 - floor,
      name: `Piso ${floor}`,
      units: ['A', 'B', 'C'].flatMap((zone, index) =>
        row((10 - floor) * 10 + index * 2 + 1, [`${zone}1`, `${zone}2`], (name) => `${name}${-floor}`),
      ),
    })),
  },
  {
    id: 2,
    type: 'lock',
    hourlyPrice: 6,
    zones: [
      { id: 21, name: 'Piso 1', units: row(2101, ['Foz', 'Cais', 'Ponte'], (name) => `sala-${name.toLowerCase()}`) },
      { id: 22, name: 'Piso 2', units: row(2201, ['Farol', 'Duna'], (name) => `sala-${name.toLowerCase()}`) },
    ],
  },
  {
    id: 3,
    type: 'lock',
    isFree: true,
    zones: [
      { id: 31, name: 'Sala do rio', units: row(3101, ['1', '2', '3', '4', '5', '6'], (name) => `coworking-${name}`) },
    ],
  },
  {
    id: 4,
    type: 'lock',
    hourlyPrice: 0.5,
    zones: [
      {
        id: 41,
        name: 'Bicicletas',
        units: row(4101, ['Box 1', 'Box 2', 'Box 3', 'Box 4'], (_, index) => `bicicletas-${index + 1}`),
      },
      {
        id: 42,
        name: 'Trotinetes',
        units: row(4201, ['Cacifo 1', 'Cacifo 2', 'Cacifo 3'], (_, index) => `trotinetes-${index + 1}`),
      },
    ],
  },
  {
    id: 10,
    type: 'lock',
    zones: [
      {
        id: 101,
        name: 'Consulta de imagem',
        units: [
          consultant(1001, 'Ana Prata', { times: everyMinutes(60, 10, 13), duration: 60, price: 35 }),
          consultant(1002, 'Hugo Serra', { times: everyMinutes(60, 14, 19), duration: 60, price: 35 }),
          consultant(1003, 'Gabriela Reis', {
            days: [4, 5, 6],
            times: everyMinutes(60, 11, 18),
            duration: 60,
            price: 35,
          }),
        ],
      },
    ],
  },
  {
    id: 11,
    type: 'lock',
    zones: [
      {
        id: 111,
        name: 'Compras acompanhadas',
        units: [
          consultant(1101, 'Beatriz Lagos', { times: everyMinutes(120, 10, 18), duration: 120, price: 90 }),
          consultant(1102, 'Nuno Vidal', {
            days: [3, 5, 6],
            times: everyMinutes(120, 11, 19),
            duration: 120,
            price: 90,
          }),
        ],
      },
    ],
  },
  {
    id: 12,
    type: 'lock',
    zones: [
      {
        id: 121,
        name: 'As suas cores',
        units: [consultant(1201, 'Olga Meireles', { times: everyMinutes(90, 10, 18), duration: 90, price: 50 })],
      },
    ],
  },
  {
    id: 13,
    type: 'lock',
    zones: [
      {
        id: 131,
        name: 'Consulta à distância',
        units: [
          consultant(1301, 'Carla Nunes', { days: everyDay, times: everyMinutes(45, 9, 12), duration: 45, price: 20 }),
          consultant(1302, 'Paulo Teles', { days: everyDay, times: everyMinutes(45, 18, 21), duration: 45, price: 20 }),
        ],
      },
    ],
  },
  {
    id: 14,
    type: 'lock',
    extraPrice: 'O preço inclui o material e um lanche.',
    zones: [
      {
        id: 141,
        name: 'Oficinas de moda',
        units: [
          workshop(1401, 'Lenços e nós', { days: [3], time: '18:00', duration: 90, price: 15, places: 12 }),
          workshop(1402, 'Mala de cabine', { days: [6], time: '10:30', duration: 120, price: 18, places: 10 }),
          workshop(1403, 'Vestir para a fotografia', { days: [4], time: '19:00', duration: 90, price: 15, places: 0 }),
        ],
      },
    ],
  },
  {
    id: 20,
    type: 'lock',
    isFree: true,
    zones: [
      {
        id: 201,
        name: 'Praça central',
        units: [
          {
            id: 2001,
            name: 'Fotografia com o Pai Natal',
            map: 'praca-central',
            days: everyDay,
            times: everyMinutes(15, 11, 19),
            duration: 15,
            places: 2,
          },
        ],
      },
    ],
  },
  {
    id: 21,
    type: 'lock',
    isFree: true,
    zones: [
      {
        id: 211,
        name: 'Piso 2',
        units: [
          {
            id: 2110,
            name: 'Consulta do peluche',
            map: 'parque-infantil',
            days: weekend,
            times: everyMinutes(20, 14, 18),
            duration: 20,
            places: 3,
          },
        ],
      },
    ],
  },
  {
    id: 22,
    type: 'lock',
    isFree: true,
    zones: [
      {
        id: 221,
        name: 'Oficinas do terraço',
        units: [
          workshop(2210, 'Barro para começar', { days: [6], time: '15:00', duration: 120, places: 8 }),
          workshop(2211, 'Plantas de interior', { days: [2, 5], time: '18:30', duration: 60, places: 15 }),
        ],
      },
    ],
  },
];
