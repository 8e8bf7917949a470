/*
 * Turns compact rows into the store objects and works out when each store is open. A store's id
 * and main category lead to its weekly hours, from which the row for a given date is picked and
 * then narrowed by the centre's special days, taken from the content data. Texts about a store are
 * put together from the same main category. The tables are joined only by store ids, category
 * names and day abbreviations, so these must be spelt alike throughout.
 */
import { isClosedOn, specialDayOf } from './content.mjs';

/**
 * The stores: id, name, category with its subcategories, floor, and what the logo is drawn of
 * (colour pair, and an icon where the name does not stand by itself).
 */
const rows = [
  [101, 'Maré Alta', 'Moda', ['Mulher', 'Homem'], 1, 'river', 'waves'],
  [102, 'Fio & Linho', 'Moda', ['Mulher'], 1, 'sand'],
  [103, 'Botão Dourado', 'Moda', ['Homem', 'Acessórios'], 1, 'ink'],
  [104, 'Pequenos Passos', 'Moda', ['Criança', 'Calçado'], 1, 'sun', 'footprint'],
  [105, 'Calçada Nova', 'Moda', ['Calçado'], 0, 'coral'],
  [106, 'Atelier Camélia', 'Moda', ['Mulher', 'Acessórios'], 1, 'rose', 'local-florist'],
  [107, 'Lã Serrana', 'Moda', ['Mulher', 'Homem'], 1, 'leaf'],
  [108, 'Três Alfaiates', 'Moda', ['Homem'], 1, 'ink'],
  [109, 'Chapéu de Palha', 'Moda', ['Acessórios'], 0, 'sun'],
  [110, 'Ponto Cruz', 'Moda', ['Mulher', 'Criança'], 1, 'coral'],
  [111, 'Casa do Limoeiro', 'Casa', ['Decoração', 'Cozinha'], 0, 'leaf', 'eco'],
  [112, 'Barro & Luz', 'Casa', ['Decoração'], 0, 'coral', 'light'],
  [113, 'Mesa Posta', 'Casa', ['Cozinha'], 0, 'river'],
  [114, 'Jardim de Dentro', 'Casa', ['Jardim'], 0, 'leaf', 'potted-plant'],
  [115, 'Sono Leve', 'Casa', ['Quarto'], 0, 'night', 'bedtime'],
  [116, 'Café Alvorada', 'Sabores', ['Cafetaria'], 0, 'sand', 'local-cafe'],
  [117, 'Padaria da Vila', 'Sabores', ['Cafetaria'], 0, 'sun', 'bakery-dining'],
  [118, 'Tasca do Cais', 'Sabores', ['Restaurantes'], 2, 'river', 'anchor'],
  [119, 'Horta Viva', 'Sabores', ['Restaurantes'], 2, 'leaf'],
  [120, 'Forno de Lenha', 'Sabores', ['Restaurantes'], 2, 'coral', 'local-fire-department'],
  [121, 'Gelados Brisa', 'Sabores', ['Gelataria'], 2, 'rose', 'icecream'],
  [122, 'Mar e Arroz', 'Sabores', ['Restaurantes'], 2, 'night', 'set-meal'],
  [123, 'Sumo da Época', 'Sabores', ['Cafetaria'], 2, 'sun', 'nutrition'],
  [124, 'Chá das Cinco', 'Sabores', ['Cafetaria'], 1, 'leaf', 'emoji-food-beverage'],
  [125, 'Mercearia Aurora', 'Supermercado', ['Mercearia'], 0, 'coral'],
  [126, 'Praça Fresca', 'Supermercado', ['Hipermercado'], 0, 'leaf', 'shopping-basket'],
  [127, 'Ondas e Bits', 'Tecnologia', ['Telemóveis', 'Informática'], 1, 'night', 'memory'],
  [128, 'Som da Sala', 'Tecnologia', ['Som e imagem'], 1, 'ink', 'graphic-eq'],
  [129, 'Foto Lanterna', 'Tecnologia', ['Fotografia'], 1, 'river', 'photo-camera'],
  [130, 'Pétala Perfumaria', 'Beleza', ['Perfumaria'], 0, 'rose'],
  [131, 'Corte Certo', 'Beleza', ['Cabeleireiro'], 0, 'ink', 'content-cut'],
  [132, 'Ótica Horizonte', 'Beleza', ['Ótica'], 0, 'river', 'eyeglasses'],
  [133, 'Espuma & Sal', 'Beleza', ['Perfumaria'], 0, 'sand', 'bubble-chart'],
  [134, 'Livraria Folha Solta', 'Lazer', ['Livros'], 1, 'leaf', 'menu-book'],
  [135, 'Peão e Rainha', 'Lazer', ['Brinquedos'], 1, 'sun', 'chess'],
  [136, 'Trilho Desporto', 'Lazer', ['Desporto'], 0, 'coral', 'hiking'],
  [137, 'Duas Rodas', 'Lazer', ['Desporto'], 0, 'river', 'pedal-bike'],
  [138, 'Cinema Miradouro', 'Lazer', ['Cinema'], 2, 'night', 'theaters'],
  [139, 'Papel de Seda', 'Lazer', ['Papelaria'], 1, 'rose'],
  [140, 'Farmácia da Ribeira', 'Serviços', ['Saúde'], 0, 'leaf', 'add'],
  [141, 'Sapateiro Expresso', 'Serviços', ['Arranjos'], 0, 'sand', 'handyman'],
  [142, 'Lavandaria Clara', 'Serviços', ['Arranjos'], 0, 'river', 'local-laundry-service'],
  [143, 'Viagens Rosa dos Ventos', 'Serviços', ['Viagens'], 1, 'night', 'explore'],
];

/**
 * Must stay the id of the cinema's row above; its entry in `specialHours` repeats the number.
 */
export const cinema = 138;

/** Stores that sell more than one kind of thing. */
const furtherCategories = {
  101: [
    ['Casa', ['Quarto', 'Decoração']],
    ['Beleza', ['Perfumaria']],
    ['Lazer', ['Desporto', 'Brinquedos']],
  ],
  111: [['Casa', ['Jardim']]],
  117: [['Supermercado', ['Mercearia']]],
  134: [
    ['Sabores', ['Cafetaria']],
    ['Lazer', ['Papelaria']],
  ],
  136: [['Moda', ['Calçado']]],
};

/**
 * The main category comes first in `categories`, and further ones are appended, so a name can
 * occur twice: store 111 has `Casa` with Decoração and Cozinha, then `Casa` again with Jardim.
 * `category` stays a single name because hours and descriptions are looked up by it. Rows without
 * an icon get undefined.
 */
export const stores = rows.map(([id, name, category, subCategories, floor, colours, icon]) => ({
  id,
  name,
  category,
  categories: [[category, subCategories], ...(furtherCategories[id] ?? [])],
  floor,
  colours,
  icon,
}));

/** Stores that are not simply open; days count from today. */
export const closures = {
  113: { status: 'temp_closed', closed: -6, reopens: 15 },
  123: { status: 'open_soon', closed: -20, reopens: 9 },
  141: { status: 'temp_closed' },
  143: { status: 'Closed' },
};

/**
 * Split at the commas and compared exactly with `dayNames`, so there must be no spaces and no
 * other spelling.
 */
const weekdays = 'Seg,Ter,Qua,Qui,Sex';
const wholeWeek = 'Dom,Seg,Ter,Qua,Qui,Sex,Sab';

/** Days, opening and closing; a day that begins at midnight is closed. */
const usualHours = [[wholeWeek, '10:00', '23:00']];
/**
 * Keys are main categories; one that is missing here, such as Moda, falls back to `usualHours`.
 * The Sunday row of Serviços, from 00:00 to 00:00, marks a closed day.
 */
const hoursByCategory = {
  Sabores: [
    ['Dom,Seg,Ter,Qua,Qui', '12:00', '23:00'],
    ['Sex,Sab', '12:00', '00:00'],
  ],
  Supermercado: [[wholeWeek, '08:30', '23:00']],
  Serviços: [
    [weekdays, '10:00', '20:00'],
    ['Sab', '10:00', '13:00'],
    ['Dom', '00:00', '00:00'],
  ],
};
/**
 * Keys are store ids. An entry replaces the whole week of its category and is not merged with it,
 * so it has to name every open day: 140 is open on Sundays although Serviços is closed then.
 */
const specialHours = {
  116: [[wholeWeek, '08:00', '22:00']],
  117: [
    [`${weekdays},Sab`, '07:30', '21:00'],
    ['Dom', '08:00', '13:00'],
  ],
  138: [
    [weekdays, '14:00', '00:00'],
    ['Sab,Dom', '11:00', '00:00'],
  ],
  140: [
    [`${weekdays},Sab`, '09:00', '22:00'],
    ['Dom', '10:00', '20:00'],
  ],
};

/**
 * The first table with an entry wins: 116 gets its own 08:00 to 22:00, 118 the hours of Sabores,
 * 101 the usual ones. The shared table itself is returned, so callers must not change it.
 */
export const hoursOf = ({ id, category }) => specialHours[id] ?? hoursByCategory[category] ?? usualHours;

/**
 * The order is that of `getDay`, which gives 0 for Sunday; moving an entry would shift the hours
 * of all stores.
 */
const dayNames = ['Dom', 'Seg', 'Ter', 'Qua', 'Qui', 'Sex', 'Sab'];
/** Midnight ends a day here. */
const asClosing = (time) => (time === '00:00' ? '24:00' : time);

/** The hours of a store on one day: those of its week day, cut by the centre's own. Nothing on a day without any. */
export const hoursOn = (store, date) => {
  const row = hoursOf(store).find(([days]) => days.split(',').includes(dayNames[date.getDay()]));
  // Covers a week day that no row names, a row that marks a closed day, and a day on which the
  // whole centre is closed, such as 25 December.
  if (!row || row[1] === '00:00' || isClosedOn(date)) return undefined;
  // `days` is the whole group, such as `Sex,Sab`, and not just the day asked for.
  const [days, ownOpening, ownClosing] = row;
  const special = specialDayOf(date);
  // Ordinary days end here with the store's own hours and without `isSpecial`.
  if (!special?.opens) return { days, opens: ownOpening, closes: ownClosing };
  // The later opening wins. Times have two digits for the hour, so comparing them as text puts
  // them in order of time: 09:00 for the centre and 10:00 for the store give 10:00.
  const opens = special.opens > ownOpening ? special.opens : ownOpening;
  // The earlier closing wins, with midnight compared as 24:00; as 00:00 it would count as the
  // earliest time of all. The cinema's 00:00 thus yields to 18:00 on 24 December. The value
  // returned keeps its original form.
  const closes = asClosing(special.closes) < asClosing(ownClosing) ? special.closes : ownClosing;
  // Nothing is returned if the two spans do not overlap: a store open from 18:00 would have no
  // hours on 24 December. `isSpecial` marks the day even where the store's own hours come out
  // unchanged.
  return opens < asClosing(closes) ? { days, opens, closes, isSpecial: true } : undefined;
};

/**
 * Needs an entry for each main category used in the rows, or the text would end in "undefined".
 */
const descriptions = {
  Moda: 'Peças para vestir todos os dias, escolhidas com calma e feitas para durar.',
  Casa: 'Tudo para uma casa com luz, cor e objetos de que apetece cuidar.',
  Sabores: 'Receitas de sempre, ingredientes da época e uma mesa à sua espera.',
  Supermercado: 'Produtos frescos todos os dias, dos produtores da região para a sua cozinha.',
  Tecnologia: 'As novidades que interessam, explicadas por quem gosta do que vende.',
  Beleza: 'Cuidados simples, conselhos honestos e tempo para si.',
  Lazer: 'Para ler, jogar, mexer e descansar: há sempre uma boa razão para entrar.',
  Serviços: 'Resolvemos num instante aquilo que ia ficando para amanhã.',
};

export const describeStore = ({ category, name }) => `${name}. ${descriptions[category]}`;
