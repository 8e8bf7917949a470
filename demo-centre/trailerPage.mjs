/*
 * Answers a film's id with headers and an HTML page in which CSS animations alone run the show.
 * The scenes share the running time equally, and each waits for its turn by an animation delay.
 * The one script only toggles a class on the body, which halts every animation at once and lets
 * them go on from the same point.
 */
import { movies } from './data/films.mjs';
import { escape } from './webPage.mjs';

const seconds = 24;

/** Each scene: a cut of the poster that moves slowly, and the words over it. */
const scenesOf = ({ title, text, genres, directors }) => [
  ['50% 62%', 'Cinema Miradouro apresenta'],
  ['30% 45%', directors.length ? `Um filme de ${directors.join(' e ')}` : genres.join(', ')],
  ['70% 55%', text.replace(/ ?&mdash;.*$/, '.')],
  ['50% 50%', title],
];

/** A player of its own that "plays" a film's trailer: its poster in slow motion. A press pauses it. */
export const trailerPage = (id) => {
  // Ids are compared as text. An unknown id leaves film undefined, and a single notice takes the
  // place of the scenes.
  const film = movies.find((one) => String(one.id) === id);
  const scenes = film ? scenesOf(film) : [['50% 50%', 'Este trailer já não está disponível.']];
  // Four scenes get 24 / 4 = 6 seconds each and start at 0, 6, 12 and 18; the lone notice lasts
  // all 24.
  const length = seconds / scenes.length;
  // A delay is not inherited, so the section and the picture in it both carry it; otherwise the
  // zoom would run before its scene shows.
  const drawn = scenes
    .map(
      ([position, words], index) =>
        `<section style="animation-delay:${index * length}s"><i style="transform-origin:${position};animation-delay:${index * length}s"></i><p>${escape(words)}</p></section>`,
    )
    .join('');
  // Without a film, none still makes a valid background, and the words stand on black.
  const picture = film ? `url(/outside/storage/files/public/content/${film.picture}.png)` : 'none';
  return {
    headers: { 'content-type': 'text/html; charset=utf-8' },
    body: `<!doctype html>
<html lang="pt-PT">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Trailer</title>
<style>
  @font-face { font-family: Lato; font-weight: 700; src: url(/site/fonts/Lato-Bold.ttf); }
  html, body { height: 100%; margin: 0; background: #000; color: #fff; font: 700 20px/1.35 Lato, system-ui, sans-serif; }
  body { display: flex; align-items: center; cursor: pointer; }
  main { position: relative; width: 100%; aspect-ratio: 16 / 9; max-height: 100%; overflow: hidden; }
  section { position: absolute; inset: 0; opacity: 0; animation: show ${length}s linear both; }
  section:last-of-type { animation-name: stay; }
  section i { position: absolute; inset: 0; background: ${picture} center / cover; animation: near ${length}s linear both; }
  section p { position: absolute; inset: auto 24px 32px; margin: 0; text-align: center; text-shadow: 0 1px 8px #000, 0 0 2px #000; }
  b { position: absolute; left: 0; bottom: 0; width: 100%; height: 4px; background: #d32121; transform-origin: left; animation: run ${seconds}s linear both; }
  .paused * { animation-play-state: paused !important; }
  .paused::after { content: ''; position: fixed; left: 50%; top: 50%; margin: -28px 0 0 -18px; border: solid transparent; border-width: 28px 0 28px 46px; border-left-color: #fff; }
  @keyframes show { 0%, 100% { opacity: 0; } 12%, 88% { opacity: 1; } }
  @keyframes stay { 0% { opacity: 0; } 12%, 100% { opacity: 1; } }
  @keyframes near { from { transform: scale(1.15); } to { transform: scale(1.5); } }
  @keyframes run { from { transform: scaleX(0); } to { transform: scaleX(1); } }
</style>
<main>${drawn}<b></b></main>
<script>document.addEventListener('click', () => document.body.classList.toggle('paused'));</script>
</html>`,
  };
};
