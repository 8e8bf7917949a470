/**
 * Makes the HTML pages that a server sends outside the app. A title and ready content go into one
 * template together with the shared style, and the result is an object of headers and body for the
 * caller to send. Just the title is escaped here, so text inside the content has to be escaped by
 * whoever builds it. Escaping writes a sign as its numeric reference, 60 for a less-than sign;
 * apostrophes stay, so an attribute with escaped text needs double quotes.
 */
export const escape = (text) => String(text).replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const look = `
  @font-face { font-family: Lato; src: url(/site/fonts/Lato-Regular.ttf); }
  @font-face { font-family: Lato; font-weight: 700; src: url(/site/fonts/Lato-Bold.ttf); }
  body { margin: 0; font: 17px/1.6 Lato, system-ui, sans-serif; color: #17323a; background: #fcfcfc; }
  main { max-width: 640px; margin: 0 auto; padding: 24px 20px 64px; }
  img.wide { display: block; width: 100%; border-radius: 12px; }
  h1 { font-size: 26px; line-height: 1.25; margin: 24px 0 8px; }
  .lead { margin: 0 0 16px; font-weight: 700; color: #5d7178; }
  ul { list-style: none; margin: 24px 0; padding: 0; }
  li a { display: flex; gap: 16px; align-items: center; padding: 12px 0; border-top: 1px solid #e4e9ea; color: inherit; text-decoration: none; }
  li img { width: 56px; height: 56px; border-radius: 12px; }
  small { display: block; color: #5d7178; }
  label { display: block; margin-top: 16px; font-weight: 700; }
  textarea { box-sizing: border-box; width: 100%; margin-top: 8px; padding: 12px; border: 1px solid #9fb0b5; border-radius: 12px; font: inherit; }
  button { width: 100%; min-height: 48px; margin: 16px 0; border: 0; border-radius: 24px; font: inherit; font-weight: 700; color: #fff; background: #106e84; }
  .contacts a { display: block; padding: 10px 0; color: #106e84; font-weight: 700; }`;

/** The answer that shows a page of the centre; its content is HTML. */
export const webPage = (title, content) => ({
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: `<!doctype html>
<html lang="pt-PT">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)}</title>
<style>${look}
</style>
<main>${content}
</main>
</html>`,
});
