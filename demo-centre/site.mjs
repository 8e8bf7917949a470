import * as content from './data/content.mjs';
import { describeStore, stores } from './data/stores.mjs';
import { findProducts, storeOfProduct } from './services/products.mjs';

/** The few web pages that the app links to. */

const escape = (text) => String(text).replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
const contentPicture = (name) => `/outside/storage/files/public/content/${name}.png`;

const pageOf = ({ title, text, picture, list = [] }) => `<!doctype html>
<html lang="pt-PT">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)}</title>
<style>
  body { margin: 0; font: 17px/1.6 Lato, system-ui, sans-serif; color: #17323a; background: #fcfcfc; }
  main { max-width: 640px; margin: 0 auto; padding: 24px 20px 64px; }
  img.wide { display: block; width: 100%; border-radius: 12px; }
  h1 { font-size: 26px; line-height: 1.25; margin: 24px 0 8px; }
  ul { list-style: none; margin: 24px 0; padding: 0; }
  li a { display: flex; gap: 16px; align-items: center; padding: 12px 0; border-top: 1px solid #e4e9ea; color: inherit; text-decoration: none; }
  li img { width: 56px; height: 56px; border-radius: 12px; }
  small { display: block; color: #5d7178; }
</style>
<main>
${picture ? `<img class="wide" src="${picture}" alt="">` : ''}
<h1>${escape(title)}</h1>
${text ? `<p>${escape(text)}</p>` : ''}
${
  list.length
    ? `<ul>${list
        .map(
          (entry) =>
            `<li><a href="${entry.href}"><img src="${entry.picture}" alt=""><span>${escape(entry.title)}<small>${escape(entry.note)}</small></span></a></li>`,
        )
        .join('')}</ul>`
    : ''
}
</main>
</html>`;

const productEntry = (product) => ({
  href: `/site/produtos/${product.slug}`,
  picture: `/outside/storage/files/public/products/${product.picture}.png`,
  title: product.title,
  note: storeOfProduct(product),
});

const byId = (entries, id) => entries.find((entry) => String(entry.id) === id);

const pages = {
  artigos: (id) => {
    const post = byId([...content.lifestyleArticles, ...content.fashionArticles], id);
    return post && { title: post.title, text: post.excerpt, picture: contentPicture(post.picture) };
  },
  eventos: (id) => {
    const event = byId(content.events, id);
    return event && { title: event.title, text: `Entrada: ${event.price}.`, picture: contentPicture(event.picture) };
  },
  lojas: (id) => {
    const store = byId(stores, id);
    return store && { title: store.name, text: describeStore(store) };
  },
  produtos: (slug, { procura = '' }) => {
    if (!slug) {
      const found = findProducts(procura);
      const title = procura ? `Resultados para "${procura}"` : 'Novidades das lojas';
      return { title, text: found.length ? '' : 'Nada encontrado.', list: found.map(productEntry) };
    }
    const product = findProducts('').find((one) => one.slug === slug);
    const { title, note, picture } = product ? productEntry(product) : {};
    return product && { title, text: `À venda na loja ${note}.`, picture };
  },
  opiniao: () => ({
    title: 'Como correu?',
    text: 'Conte-nos no balcão de informações ou por e-mail: a sua opinião ajuda-nos a melhorar.',
  }),
  novidades: () => ({
    title: 'O terraço já abriu',
    text: 'Quatro restaurantes, música ao vivo às quintas e a melhor vista sobre o rio. Suba ao piso 2 e fique para o pôr do sol.',
    picture: contentPicture('hero-terrace'),
  }),
  mensagens: () => ({ title: 'Fale connosco', text: 'A equipa do balcão de informações responde todos os dias, das 10h às 23h.' }),
  termos: () => ({ title: 'Termos de utilização', text: 'Este é um centro inventado. A conta serve apenas para experimentar a aplicação.' }),
  privacidade: () => ({ title: 'Política de privacidade', text: 'Os dados ficam na memória deste servidor e desaparecem quando ele termina.' }),
};

export const site = ({ segments: [, name, detail], query }) => {
  const found = Object.hasOwn(pages, name) ? pages[name](detail, query) : undefined;
  const page = found ?? { title: 'Centro da Ribeira', text: 'Lojas, sabores e cultura à beira-rio.', picture: contentPicture('hero-terrace') };
  return { body: pageOf(page), headers: { 'content-type': 'text/html; charset=utf-8' } };
};
