/*
 * Turns the data on articles, events and films into records of title, lead, text and picture, and
 * lists what the cinema shows next. The map at the end is keyed by the address segment, as in
 * /site/artigos/3; its functions take id, query and time in that order and give undefined for an
 * unknown id. Dates and showings are worked out from the time passed in, and nothing is kept
 * between calls.
 */
import { fashionArticles, lifestyleArticles } from './data/articles.mjs';
import { isOpenDuring } from './data/content.mjs';
import { events } from './data/events.mjs';
import { movies } from './data/films.mjs';

/** The pages behind articles, events and films. */

export const contentPicture = (name) => `/outside/storage/files/public/content/${name}.png`;

/**
 * The id from an address is text, so the entry's own is turned into text first: 12 is found by
 * "12".
 */
const byId = (entries, id) => entries.find((entry) => String(entry.id) === id);

/** Who comes from the app has signed in there. */
const unlessReserved = (post, query, page) =>
  post.exclusive && query.no_login !== 'true'
    ? {
        title: 'Só para o clube',
        text: 'Este conteúdo é para quem tem conta. Abra-o na aplicação do centro e inicie sessão.',
      }
    : page;

const articlePage = (id, query) => {
  // The collection is kept, not just the article, because related articles come from the same one.
  const collection = [lifestyleArticles, fashionArticles].find((articles) => byId(articles, id));
  const post = collection && byId(collection, id);
  if (!post) return undefined;
  // Exclusive articles are left out, since a reader without an account would only meet the notice.
  const related = collection
    .filter((one) => one !== post && !one.exclusive && one.category === post.category)
    .slice(0, 3);
  return unlessReserved(post, query, {
    title: post.title,
    lead: post.excerpt,
    text: post.text,
    picture: contentPicture(post.picture),
    list: related.map((one) => ({
      href: `/site/artigos/${one.id}`,
      picture: contentPicture(one.picture),
      title: one.title,
      note: one.excerpt,
    })),
  });
};

/**
 * Date carries days over the end of a month: 30 December plus 3 is 2 January.
 */
const dayOf = (now, days) =>
  new Date(now.getFullYear(), now.getMonth(), now.getDate() + days).toLocaleDateString('pt-PT', {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
  });

/** "sábado, 26 de dezembro", or the first day and the last. */
const daysOf = ({ from, to }, now) => {
  // Both ends count in days from now. From -2 to 3 has already begun, so only the last day is
  // named.
  if (from === to) return dayOf(now, from);
  return from > 0 ? `${dayOf(now, from)} a ${dayOf(now, to)}` : `até ${dayOf(now, to)}`;
};

const eventPage = (id, query, now) => {
  const event = byId(events, id);
  return (
    event &&
    unlessReserved(event, query, {
      title: event.title,
      lead: `${event.place} · ${daysOf(event, now)}`,
      text: `${event.text} ${event.price ? `Bilhete: ${event.price} €.` : 'Entrada livre.'}`,
      picture: contentPicture(event.picture),
    })
  );
};

const filmPage = (id) => {
  const film = byId(movies, id);
  return (
    film && {
      title: film.title,
      lead: `${film.genres.join(', ')} · ${film.duration}`,
      text: film.text.replace('&mdash;', '—'),
      picture: contentPicture(film.picture),
    }
  );
};

const showTimes = [
  ['14:30', '17:00', '21:30'],
  ['11:00', '15:15', '18:45'],
  ['16:00', '19:00', '22:00'],
];
const minute = 60_000;
/**
 * Steps of exactly 24 hours, whereas dayOf counts calendar days in local time.
 */
const dayAfter = (now, days) => new Date(now.getTime() + days * 24 * 60 * minute);

/** The showings of a day that end before the centre closes. */
const timesOn = (film, date) => {
  // The first two numbers are hours and minutes, so a duration needs both. At "2h 10min" a showing
  // at 21:30 has to fit until 23:40.
  const [hours, minutes] = film.duration.match(/\d+/g).map(Number);
  // Films take the rows in turn: the one at index 4 gets row 4 % 3 = 1.
  return showTimes[movies.indexOf(film) % showTimes.length].filter((time) => {
    const start = Date.parse(`${date.toISOString().slice(0, 10)}T${time}:00Z`);
    return isOpenDuring(start, start + (hours * 60 + minutes) * minute);
  });
};

/** "Hoje: 14h30 · 17h00", or the next day on which the film is shown. */
const timesOf = (film, now) => {
  // Looks no further than two days ahead. If nothing fits, it falls back to today with an empty
  // list of times.
  const wait = [0, 1, 2].find((days) => timesOn(film, dayAfter(now, days)).length) ?? 0;
  const date = dayAfter(now, wait);
  // Only today and tomorrow have a word; a wait of 2 gives the date, such as "A 27/12".
  const day = ['Hoje', 'Amanhã'][wait] ?? `A ${date.getDate()}/${date.getMonth() + 1}`;
  return `${day}: ${timesOn(film, date).join(' · ').replaceAll(':', 'h')}`;
};

/** What the cinema shows next. */
export const films = (now) =>
  movies.map((film) => ({
    href: `/site/${film.hasNoTickets ? 'filmes' : 'bilhetes'}/${film.id}`,
    picture: contentPicture(film.picture),
    title: film.title,
    note: timesOf(film, now),
  }));

const ticketPage = (id, _query, now) => {
  const film = byId(movies, id);
  return (
    film && {
      title: film.title,
      lead: timesOf(film, now),
      text: 'Os bilhetes deste cinema são inventados: escolha um lugar com a imaginação e bom filme.',
    }
  );
};

export const contentPages = { artigos: articlePage, eventos: eventPage, filmes: filmPage, bilhetes: ticketPage };
