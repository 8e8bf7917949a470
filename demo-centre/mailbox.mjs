/*
 * Renders a list of messages as one page. The messages are expected oldest first, since the
 * finished articles are reversed before they are joined. The script hands a pressed link's hash to
 * the window that opened the page, then closes the page.
 */
import { escape, webPage } from './webPage.mjs';

const look = `
  article { margin: 16px 0; padding: 16px 20px; border: 1px solid #e4e9ea; border-radius: 12px; background: #fff; }
  h2 { margin: 4px 0; font-size: 19px; line-height: 1.3; }
  p { margin: 4px 0; }
  /* One press takes the whole code. */
  code { display: inline-block; margin: 8px 0 0; font: 700 28px/1.4 ui-monospace, monospace; letter-spacing: 4px; -webkit-user-select: all; user-select: all; }
  a.button { display: inline-block; margin: 12px 0 4px; padding: 10px 24px; border-radius: 30px; background: #171717; color: #fff; text-decoration: none; }`;

/** As on a phone, the app that led here takes the link; without it, a new one opens. */
const handLinksOver = `
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a');
    if (!link || !window.opener) return;
    event.preventDefault();
    window.opener.location.hash = link.hash;
    window.close();
  });`;

/**
 * Subject, code and address are optional, and a falsy one leaves out its element. Any kind other
 * than sms is labelled as e-mail. The message's strings pass through escape because they land in
 * markup; time is formatted by Date, in the time zone of this process.
 */
const article = ({ kind, to, time, subject, text, code, address }) => `
<article>
<small>${kind === 'sms' ? 'SMS' : 'E-mail'} para ${escape(to)}, às ${new Date(time).toLocaleTimeString('pt-PT')}</small>
${subject ? `<h2>${escape(subject)}</h2>` : ''}
<p>${escape(text)}</p>
${code ? `<code>${escape(code)}</code>` : ''}
${address ? `<a class="button" href="${escape(address)}">Abrir na aplicação</a>` : ''}
</article>`;

/** What the centre "sent", as people read it: the newest first. */
export const mailbox = (messages) =>
  webPage(
    'Mensagens',
    `<style>${look}</style>
<h1>Mensagens</h1>
${messages.map(article).reverse().join('') || '<p>Ainda não foi enviada nenhuma mensagem.</p>'}
<script>${handLinksOver}</script>`,
  );
