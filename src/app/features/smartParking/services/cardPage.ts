import { Colors } from '@/constants/Colors';

interface CardPage {
  formContext: string;
  transactionId: string;
  websiteUrl: string;
  scriptUrl: string;
}

/** A text as a literal in a script of a page: nothing in it may end the script. */
const quote = (text: string): string =>
  JSON.stringify(text)
    .replace(/</g, '\\u003C')
    .replace(/\u2028/g, '\\u2028')
    .replace(/\u2029/g, '\\u2029');

/** Where the gateway sends the visitor once the card was entered. */
export const getRedirectUrl = (websiteUrl: string): string => `${websiteUrl}/pagar-parque-mobileapp/`;

/** Whether a page that opens is the one at the end, and not one that only names it, as a bank's page may. */
export const isRedirect = (address: string, websiteUrl: string): boolean =>
  websiteUrl !== '' && address.startsWith(getRedirectUrl(websiteUrl).replace(/\/$/, ''));

/** The page in which the payment gateway's script draws its form. What is typed there stays between the two. */
export const makeCardPage = ({ formContext, transactionId, websiteUrl, scriptUrl }: CardPage): string => {
  const config = {
    paymentMethodList: ['CARD'],
    language: 'pt',
    redirectUrl: getRedirectUrl(websiteUrl),
    hideAmount: true,
    hideCardTemplate: true,
    hideCardholderName: false,
    labelPay: 'SUBMIT',
    description: 'sds osjd',
  };
  const style = { color: { primary: Colors.gray100, body: { background: '#F8F8F8', text: '#323232' } } };

  return `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1, shrink-to-fit=no">
<title>Cartão</title>
</head>
<body>
<div id="testcard"></div>
<script>
window.addEventListener('load', function () {
  var form = document.createElement('form');
  form.className = 'paymentSPG';
  form.setAttribute('spg-context', ${quote(formContext)});
  form.setAttribute('spg-config', ${quote(JSON.stringify(config))});
  form.setAttribute('spg-style', ${quote(JSON.stringify(style))});
  document.getElementById('testcard').appendChild(form);
  var script = document.createElement('script');
  script.id = 'spgWidget';
  script.type = 'text/javascript';
  script.src = ${quote(`${scriptUrl}?id=`)} + encodeURIComponent(${quote(transactionId)});
  document.head.appendChild(script);
});
</script>
</body>
</html>`;
};
