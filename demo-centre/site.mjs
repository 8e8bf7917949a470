/*
 * Turns an address below the site into an HTML page. The router tries trailers, deals and fonts
 * first, then looks the name up in a table of functions, which get the next part of the address,
 * the query and the time and give back plain data or nothing. One template then draws that data.
 */
import { fileURLToPath } from 'node:url';

import { contentPages, contentPicture, films } from './contentPages.mjs';
import { cinema, describeStore, stores } from './data/stores.mjs';
import { dealPage } from './dealPage.mjs';
import { findProducts, storeOfProduct } from './services/products.mjs';
import { trailerPage } from './trailerPage.mjs';
import { fileBelow, sendFile } from './webBuild.mjs';
import { escape, webPage } from './webPage.mjs';

/** The few web pages that the app links to. */

const listOf = (entries) =>
  entries
    .map(
      (entry) =>
        `<li><a href="${entry.href}"><img src="${entry.picture}" alt=""><span>${escape(entry.title)}<small>${escape(entry.note)}</small></span></a></li>`,
    )
    .join('');

/** What is written stays in the page: nobody reads it, and no address carries it. */
const formOf = ({ label, button }) => `
<form><input type="hidden" name="enviado" value="1">
<label>${escape(label)}<textarea rows="5" required></textarea></label>
<button>${escape(button)}</button></form>`;

/**
 * Spaces are for the eye: the link itself becomes +351220000100.
 */
const contactsOf = ({ phone, email }) => `
<p class="contacts"><a href="tel:${phone.replaceAll(' ', '')}">${escape(phone)}</a> <a href="mailto:${email}">${escape(email)}</a></p>`;

/**
 * Only the title is needed. Each other part is left out when it is missing or empty, so a page
 * function can give an empty text instead of choosing its fields.
 */
const contentOf = ({ title, lead, text, picture, list = [], form, contacts }) => `
${picture ? `<img class="wide" src="${picture}" alt="">` : ''}
<h1>${escape(title)}</h1>
${lead ? `<p class="lead">${escape(lead)}</p>` : ''}
${text ? `<p>${escape(text)}</p>` : ''}
${form ? formOf(form) : ''}
${contacts ? contactsOf(contacts) : ''}
${list.length ? `<ul>${listOf(list)}</ul>` : ''}`;

const desk = { phone: '+351 220 000 100', email: 'ola@centrodaribeira.exemplo.pt' };

const productEntry = (product) => ({
  href: `/site/produtos/${product.slug}`,
  picture: `/outside/storage/files/public/products/${product.picture}.png`,
  title: product.title,
  note: `${storeOfProduct(product)} · ${product.price}`,
});

/**
 * The id from the address is text while the data may hold numbers, so the strict comparison needs
 * both as text.
 */
const byId = (entries, id) => entries.find((entry) => String(entry.id) === id);

/**
 * The key is the part of the address after the site's own. A function that gives undefined leads
 * to the welcome page, not to an error.
 */
const pages = {
  ...contentPages,
  lojas: (id, _query, now) => {
    const store = byId(stores, id);
    return store && { title: store.name, text: describeStore(store), list: store.id === cinema ? films(now) : [] };
  },
  produtos: (slug, { procura = '' }) => {
    if (!slug) {
      const found = findProducts(procura);
      const title = procura ? `Resultados para "${procura}"` : 'Novidades das lojas';
      return { title, text: found.length ? '' : 'Nada encontrado.', list: found.map(productEntry) };
    }
    // The slug is looked for among the same products as the search. Each product must name a store
    // that exists, as its floor is read below.
    const product = findProducts('').find((one) => one.slug === slug);
    return (
      product && {
        title: product.title,
        lead: product.price,
        text: `À venda na loja ${storeOfProduct(product)}, piso ${byId(stores, String(product.storeId)).floor}.`,
        picture: `/outside/storage/files/public/products/wide/${product.picture}.png`,
      }
    );
  },
  // The last two digits make the ticket: a number ending in 78 gives 178. No number, an ending of
  // 00 or one that isn't digits gives 107, as zero and NaN both fall to 7.
  fila: (_event, { telefone = '' }) => ({
    title: 'Está na fila',
    lead: `Senha ${100 + (Number(telefone.slice(-2)) || 7)}`,
    text: telefone
      ? `Avisamos por SMS para ${telefone} quando faltarem cinco minutos. Até lá, aproveite o passeio.`
      : 'Volte à praça central dentro de 20 minutos. Até lá, aproveite o passeio.',
  }),
  // The form has no action, so sending it loads the same address again with enviado=1 from its
  // hidden field, and that turns the question into thanks.
  opiniao: (_service, { enviado }) =>
    enviado
      ? { title: 'Obrigado!', text: 'A sua opinião ajuda-nos a melhorar.' }
      : {
          title: 'Como correu?',
          text: 'O que correu bem, e o que podia correr melhor?',
          form: { label: 'A sua opinião', button: 'Enviar' },
        },
  // Without an email the lead is an empty text, which the template leaves out.
  festival: (_detail, { email = '' }) => ({
    title: 'Tárzio, o festival da Ribeira',
    lead: email && `A sua pulseira está reservada em nome de ${email}.`,
    text: 'Levante-a no balcão de informações a partir da véspera. Basta dizer o seu nome.',
    picture: contentPicture('dance-party'),
  }),
  novidades: () => ({
    title: 'O terraço já abriu',
    text: 'Quatro restaurantes, música ao vivo às quintas e a melhor vista sobre o rio. Suba ao piso 2 e fique para o pôr do sol.',
    picture: contentPicture('hero-terrace'),
  }),
  mensagens: (_detail, { enviado }) =>
    enviado
      ? {
          title: 'Mensagem enviada',
          text: 'Obrigado por nos escrever. Se tiver pressa, ligue para o balcão de informações.',
          contacts: desk,
        }
      : {
          title: 'Fale connosco',
          text: 'A equipa do balcão de informações responde todos os dias, das 10h às 23h.',
          form: { label: 'A sua mensagem', button: 'Enviar' },
          contacts: desk,
        },
  /** Where cards for parking end; the app leaves before anybody reads it. */
  'pagar-parque-mobileapp': () => ({ title: 'Só um momento…' }),
  cartao: () => ({
    title: 'Cartão Rovanta',
    lead: 'O número está no verso, por baixo do código de barras.',
    text: 'Tem 13 algarismos e começa por 185 ou 225. Ainda não tem cartão? Peça-o no balcão do supermercado: é gratuito.',
    picture: '/outside/storage/files/public/banners/card.png',
  }),
  vantagens: () => ({
    title: 'Vantagens da Ribeira',
    lead: 'Cada compra no centro conta para o próximo nível.',
    text: 'Digitalize os seus talões na aplicação. A cada nível escolhe uma vantagem: guarde-a na carteira ou use-a logo na loja.',
    picture: '/outside/storage/files/public/banners/rewards.png',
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

/**
 * The first segment is skipped: /site/lojas/12 gives the name lojas and the detail 12. Only
 * trailers use the fourth.
 */
export const site = ({ segments: [, name, detail = '', subdetail = ''], query, incoming }, centre) => {
  if (name === 'trailers') return trailerPage(subdetail);
  // A deal page that comes back empty doesn't end the request: the name goes on to the table and,
  // failing that, to the welcome page.
  const dealAnswer = name === 'ofertas' && dealPage(detail, query);
  if (dealAnswer) return dealAnswer;
  const font = name === 'fonts' && fileBelow(fonts, detail);
  if (font) return { file: (response) => sendFile(incoming, response, font, 'public, max-age=3600') };

  // hasOwn keeps a name such as toString from reaching what objects inherit; it gets the welcome
  // page like an unknown name.
  const found = Object.hasOwn(pages, name) ? pages[name](detail, query, centre.now()) : undefined;
  const page = found ?? {
    title: 'Centro da Ribeira',
    text: 'Lojas, sabores e cultura à beira-rio.',
    picture: contentPicture('hero-terrace'),
  };
  return webPage(page.title, contentOf(page));
};
