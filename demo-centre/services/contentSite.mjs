/*
 * Turns the fixed content data into the answers of the content site, built anew for each request
 * because links need the caller's origin and many dates are offsets in days from the centre's
 * clock. Builders such as article, events and deals map whole lists; listed then filters and pages
 * them, and one picks a single entry out of the same list, so lists and details agree. No call
 * changes any state.
 */
import { fashionArticles, fashionCategories, lifestyleArticles, lifestyleCategories } from '../data/articles.mjs';
import * as content from '../data/content.mjs';
import { siteDealCategories, siteDeals } from '../data/deals.mjs';
import { eventCategories, events as eventPosts } from '../data/events.mjs';
import { movies as films } from '../data/films.mjs';
import { plain } from '../data/products.mjs';
import { services as servicePosts } from '../data/services.mjs';
import { stores } from '../data/stores.mjs';
import { defineService } from './service.mjs';

/** The centre's content site: articles, events, films, banners, services and practical information. */

const key = 'word_press';
const two = (number) => String(number).padStart(2, '0');

/**
 * Local midnight of a day counted from today; negative counts go back. The Date constructor
 * carries over month ends, so 30 January plus 5 gives 4 February.
 */
const dayFromNow = (centre, days) => {
  const now = centre.now();
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + days);
};
/**
 * Reads the local parts, matching the local midnight of dayFromNow. toISOString would give the day
 * before in zones ahead of UTC.
 */
const isoDay = (date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;

const picture = (origin, name) => `${origin}/outside/storage/files/public/content/${name}.png`;
const page = (origin, place) => `${origin}/site/${place}`;
/**
 * Gives a list, as the entries carry their terms in one; an unknown id gives an empty list.
 */
const termOf = (terms, id) => terms.filter(({ term_id: termId }) => termId === id);

/** One page of a list, by the query that the site understands. */
const listed = (entries, { per_page: perPage = 10, page: pageNumber = 1, categories, s, exclusive }) => {
  // categories is a comma-separated text: '3,5' keeps entries that have either term. Split ids
  // stay text, hence the String around each term id. An empty search text filters nothing, and
  // plain is applied to both sides so that they compare in the same form.
  const wanted = categories?.split(',');
  const found = entries.filter(
    ({ post_title: title, categories: terms, exclusive: channel }) =>
      (!wanted || terms.some(({ term_id: id }) => wanted.includes(String(id)))) &&
      (!s || plain(title).includes(plain(s))) &&
      (exclusive === undefined || String(channel) === exclusive),
  );
  // Page 3 at 10 per page starts at 20 and ends before 30. Pages below 1 count as the first, and
  // one past the end gives an empty list.
  const start = (Math.max(1, Number(pageNumber)) - 1) * Number(perPage);
  return found.slice(start, start + Number(perPage));
};

/**
 * Entries carry either ID or id, and the id asked for must be text. Success has no status, which
 * is how callers such as withCapitalId tell it from a failure.
 */
const one = (entries, id) => {
  const found = entries.find((entry) => String(entry.ID ?? entry.id) === id);
  return found ? { body: found } : { status: 404, body: { code: 'not_found' } };
};

/**
 * Takes the request's context first and returns the function for map. The day is an offset: -2 on
 * 10 May 2027 gives "2027-05-08 10:00:00".
 */
const article = (centre, origin, terms) => (post) => ({
  ID: post.id,
  post_title: post.title,
  post_excerpt: post.excerpt,
  post_content: `<p>${post.text}</p>`,
  featured_image: picture(origin, post.picture),
  post_date: `${isoDay(dayFromNow(centre, post.day))} 10:00:00`,
  categories: termOf(terms, post.category),
  post_author: 'Centro da Ribeira',
  exclusive: post.exclusive,
  post_link: page(origin, `artigos/${post.id}`),
  post_link_mobile: page(origin, `artigos/${post.id}`),
});

/**
 * Builds the three calls of one kind of article, with names and paths made from kind.
 */
const articleCalls = (kind, posts, terms) => {
  // Sorted once on a copy, which leaves the imported posts as they are. A greater day is more
  // recent, and the order does not depend on today.
  const newestFirst = [...posts].sort((one, other) => other.day - one.day);
  const all = (centre, origin) => newestFirst.map(article(centre, origin, terms));
  return {
    [`fetch_${kind}_articles`]: {
      method: 'GET',
      path: `/${kind}`,
      answer: (centre, { query, origin }) => ({ body: listed(all(centre, origin), query) }),
    },
    [`fetch_${kind}_categories`]: { method: 'GET', path: `/${kind}/categories`, answer: () => ({ body: terms }) },
    [`fetch_${kind}_article_details`]: {
      method: 'GET',
      path: `/${kind}/{id}`,
      answer: (centre, { parameters, origin }) => {
        const found = one(all(centre, origin), parameters.id);
        // Only a failure has a status, and it goes out unchanged.
        if (found.status) return found;
        // Takes the first term, so every post's category must exist among the terms; an empty list
        // would throw here.
        const [{ term_id: category }] = found.body.categories;
        // As the list is newest first, the slice takes the three most recent others of the
        // category. Exclusive articles can be opened by id but are not suggested.
        const related = all(centre, origin)
          .filter(
            ({ ID, categories, exclusive }) => ID !== found.body.ID && !exclusive && categories[0].term_id === category,
          )
          .slice(0, 3);
        return { body: { ...found.body, related } };
      },
    },
  };
};

/**
 * Start and end are offsets from today, so the events move along with the clock. Entries have a
 * small id here, which the details call renames.
 */
const events = (centre, origin) =>
  eventPosts.map((event) => ({
    id: event.id,
    post_title: event.title,
    featured_image: picture(origin, event.picture),
    categories: termOf(eventCategories, event.category),
    start_date: isoDay(dayFromNow(centre, event.from)),
    end_date: isoDay(dayFromNow(centre, event.to)),
    price: event.price,
    exclusive: event.exclusive,
    post_author: 'Centro da Ribeira',
    post_excerpt: event.place,
    post_content: `<p>${event.text}</p>`,
    button_text: '',
    button_url: '',
    post_link: page(origin, `eventos/${event.id}`),
    post_link_mobile: page(origin, `eventos/${event.id}`),
  }));

/**
 * A film without tickets gets an empty button link. The three trailer fields are filled together
 * or left as empty texts together.
 */
const movies = (origin) =>
  films.map((movie) => ({
    id: movie.id,
    poster: picture(origin, movie.picture),
    post_title: movie.title,
    original_title: movie.originalTitle ?? '',
    categories: movie.genres,
    duration: movie.duration,
    description: movie.text,
    movie_button: movie.hasNoTickets ? '' : page(origin, `bilhetes/${movie.id}`),
    movie_actor: movie.actors,
    movie_country: ['Portugal'],
    movie_director: movie.directors,
    trailer: movie.trailer ? page(origin, `trailers/embed/${movie.id}`) : '',
    trailer_type: movie.trailer ?? '',
    trailer_id: movie.trailer ? String(movie.id) : '',
    post_link: page(origin, `filmes/${movie.id}`),
  }));

/** The details answer carries its identity in capitals. */
const withCapitalId = ({ status, body }) => {
  // A failure has no identity to rename and passes through.
  if (status) return { status, body };
  const { id, ...rest } = body;
  return { body: { ID: id, ...rest } };
};

/**
 * Each deal's store must exist, or the whole list throws and the details with it. Unlike articles,
 * a deal can have several categories, given in the order of siteDealCategories. It ends at 23:59,
 * so days of 0 still covers today.
 */
const deals = (centre, origin) =>
  siteDeals.map((deal) => ({
    ID: deal.id,
    post_title: deal.title,
    storegroup_name: stores.find(({ id }) => id === deal.store).name,
    featured_image: `${origin}/outside/storage/files/public/deals/${deal.picture}.png`,
    promotion_end_date: `${isoDay(dayFromNow(centre, deal.days))} 23:59:00`,
    post_content: `<p>${deal.text}</p>`,
    categories: siteDealCategories.filter(({ term_id: term }) => deal.categories.includes(term)),
    post_link: page(origin, `ofertas/${deal.id}`),
    post_link_mobile: page(origin, `ofertas/${deal.id}?app=1`),
  }));

/**
 * picture and page are renamed on the way in, since they would otherwise hide the helpers of the
 * same names.
 */
const banners = (origin) =>
  content.banners.map(({ id, picture: name, page: place }) => ({
    id,
    banner_image_mobile: picture(origin, name),
    banner_button_link: page(origin, place),
  }));

/**
 * index comes from map, so the order sent to the app is the order of the data, from 1. Absent
 * levels and highlight become false, not null or an empty list. The {origin} placeholder is
 * replaced in a copy of the level, because the shared data must keep it for requests with another
 * origin.
 */
const service = (origin) => (post, index) => ({
  ID: post.id,
  post_title: post.title,
  post_excerpt: post.text,
  featured_image: picture(origin, post.picture ?? 'service-centre'),
  service_exclusive: post.exclusive === true,
  service_types: post.types,
  service_categories: post.groups,
  service_mobile_icon_url: `${origin}/outside/storage/files/public/services/${post.icon}.svg`,
  service_mobile_custom_icon_url: false,
  service_mobile_card_label: post.label,
  service_mobile_highlight_image: post.highlight ? picture(origin, post.highlight) : false,
  service_levels: post.levels
    ? post.levels.map((level) =>
        level.level_link_url ? { ...level, level_link_url: level.level_link_url.replace('{origin}', origin) } : level,
      )
    : false,
  service_link: { url: post.link ? page(origin, post.link) : '' },
  service_mobile_login_active: post.needsSignIn === true,
  service_visibility_mobile: true,
  service_mobile_order: index + 1,
});
const services = (origin) => servicePosts.map(service(origin));

/** "DD/MM/YYYY hh:mm A", in UTC. */
const heroTime = (date, hour, half) =>
  `${two(date.getUTCDate())}/${two(date.getUTCMonth() + 1)}/${date.getUTCFullYear()} ${hour}:00 ${half}`;

/**
 * The period runs from a week back to 30 days ahead of each request, so every hero is always
 * within it.
 */
const heroImages = (centre, origin) =>
  content.heroes.map((hero) => ({
    ID: hero.id,
    hero_image_desktop: picture(origin, hero.picture),
    hero_headline: hero.title,
    hero_short_description: hero.text,
    hero_button_link: page(origin, hero.page),
    hero_button_text: hero.text,
    hero_show_start_date: heroTime(dayFromNow(centre, -7), '08', 'AM'),
    hero_show_end_date: heroTime(dayFromNow(centre, 30), '11', 'PM'),
    hero_destination: 'home',
  }));

const information = (centre, origin) => {
  const now = centre.now();
  // A day without an opening time counts as closed all day.
  const specialHours = content.specialDays.map(({ day, month, opens = '', closes = '' }) => {
    // The next time that this day comes, today included.
    const isOver = month - 1 < now.getMonth() || (month - 1 === now.getMonth() && day < now.getDate());
    // On 10 May 2027, day 25 of month 4 is over and becomes 25-04-2028, while day 10 of month 5
    // stays in 2027.
    const date = `${two(day)}-${two(month)}-${now.getFullYear() + (isOver ? 1 : 0)}`;
    return {
      start_day_special: date,
      finish_day_special: date,
      shopping_opens_special: opens,
      shopping_closes_special: closes,
      close_all_day_special: !opens,
    };
  });
  // The computed fields come after the spread, so they win over fields of the same name in the
  // data.
  return { ...content.information, shopping_center_hours_special: specialHours, site_url: page(origin, '') };
};

/**
 * Articles, events and deals obey the query through listed; films, banners and services are sent
 * whole.
 */
export const contentSite = defineService({
  key,
  addressInConfiguration: true,
  calls: {
    fetch_hero_images: {
      method: 'GET',
      path: '/hero-images',
      answer: (centre, { origin }) => ({ body: heroImages(centre, origin) }),
    },
    fetch_shopping_info: {
      method: 'GET',
      path: '/information',
      answer: (centre, { origin }) => ({ body: information(centre, origin) }),
    },
    ...articleCalls('lifestyle', lifestyleArticles, lifestyleCategories),
    ...articleCalls('fashion', fashionArticles, fashionCategories),
    fetch_events: {
      method: 'GET',
      path: '/events',
      answer: (centre, { query, origin }) => ({ body: listed(events(centre, origin), query) }),
    },
    fetch_event_categories: {
      method: 'GET',
      path: '/events/categories',
      answer: () => ({ body: eventCategories }),
    },
    fetch_event_details: {
      method: 'GET',
      path: '/events/{id}',
      // The order matters: one looks the entry up by its small id, and only then is that renamed.
      answer: (centre, { parameters, origin }) => withCapitalId(one(events(centre, origin), parameters.id)),
    },
    fetch_movies: { method: 'GET', path: '/movies', answer: (_centre, { origin }) => ({ body: movies(origin) }) },
    fetch_movie_details: {
      method: 'GET',
      path: '/movies/{id}',
      answer: (_centre, { parameters, origin }) => withCapitalId(one(movies(origin), parameters.id)),
    },
    fetch_banners: { method: 'GET', path: '/banners', answer: (_centre, { origin }) => ({ body: banners(origin) }) },
    fetch_banner_details: {
      method: 'GET',
      path: '/banners/{id}',
      answer: (_centre, { parameters, origin }) => one(banners(origin), parameters.id),
    },
    fetch_shopping_services: {
      method: 'GET',
      path: '/services',
      answer: (_centre, { origin }) => ({ body: services(origin) }),
    },
    fetch_shopping_service_details: {
      method: 'GET',
      path: '/services/{id}',
      // Looking in the full list gives the service the same order number as in the list call.
      answer: (_centre, { parameters, origin }) => one(services(origin), parameters.id),
    },
    fetch_parking_qr_codes: {
      method: 'GET',
      path: '/parking-codes',
      // The link carries the floor with its sign turned, the map id carries it as it is: pillar A1
      // on floor -2 gives "/A12/" and "parking-A1-2".
      answer: () => ({
        body: {
          qr_redirects: {
            value: content.pillars.map(({ floor, zone, pillar }) => ({
              qr_code_link: `/${pillar}${-floor}/`,
              map_id: `parking-${pillar}${floor}`,
              qr_sms_text: `O seu carro está no piso ${floor}, zona ${zone}, pilar ${pillar}.`,
              pillar,
              floor: String(floor),
              zone,
            })),
          },
        },
      }),
    },
    fetch_deals: {
      method: 'GET',
      path: '/deals',
      answer: (centre, { query, origin }) => ({ body: listed(deals(centre, origin), query) }),
    },
    fetch_deal_categories: {
      method: 'GET',
      path: '/deals/categories',
      answer: () => ({ body: siteDealCategories }),
    },
    fetch_deal_details: {
      method: 'GET',
      path: '/deals/{id}',
      answer: (centre, { parameters, origin }) => one(deals(centre, origin), parameters.id),
    },
  },
});
