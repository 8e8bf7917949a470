import { fileURLToPath } from 'node:url';

import * as content from './data/content.mjs';
import { describeStore, stores } from './data/stores.mjs';
import { findProducts, storeOfProduct } from './services/products.mjs';
import { fileBelow, sendFile } from './webBuild.mjs';
import { escape, webPage } from './webPage.mjs';

/** The few web pages that the app links to. */

const contentPicture = (name) => `/outside/storage/files/public/content/${name}.png`;

const listOf = (entries) =>
  entries
    .map(
      (entry) =>
        `<li><a href="${entry.href}"><img src="${entry.picture}" alt=""><span>${escape(entry.title)}<small>${escape(entry.note)}</small></span></a></li>`,
    )
    .join('');

const contentOf = ({ title, text, picture, list = [] }) => `
${picture ? `<img class="wide" src="${picture}" alt="">` : ''}
<h1>${escape(title)}</h1>
${text ? `<p>${escape(text)}</p>` : ''}
${list.length ? `<ul>${listOf(list)}</ul>` : ''}`;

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
  mensagens: () => ({
    title: 'Fale connosco',
    text: 'A equipa do balcão de informações responde todos os dias, das 10h às 23h.',
  }),
  termos: () => ({
    title: 'Termos de utilização',
    text: 'Este é um centro inventado. A conta serve apenas para experimentar a aplicação.',
  }),
  privacidade: () => ({
    title: 'Política de privacidade',
    text: 'Os dados ficam na memória deste servidor e desaparecem quando ele termina.',
  }),
};

/** The app's own letters, so that a page looks at home in it. */
const fonts = fileURLToPath(new URL('../assets/fonts/web', import.meta.url));

export const site = ({ segments: [, name, detail = ''], query, incoming }) => {
  const font = name === 'fonts' && fileBelow(fonts, detail);
  if (font) return { file: (response) => sendFile(incoming, response, font, 'public, max-age=3600') };

  const found = Object.hasOwn(pages, name) ? pages[name](detail, query) : undefined;
  const page = found ?? {
    title: 'Centro da Ribeira',
    text: 'Lojas, sabores e cultura à beira-rio.',
    picture: contentPicture('hero-terrace'),
  };
  return webPage(page.title, contentOf(page));
};
