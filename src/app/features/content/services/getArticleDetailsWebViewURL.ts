/**
 * The address with which a page of the site is shown in the app. Content that is reserved shows without the site's own
 * sign-in: who gets there is signed in already. All else in the address stays as it was written.
 */
export const getArticleDetailsWebViewURL = (address: string, isExclusive: boolean): string => {
  const [, page = '', query, fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s.exec(address) ?? [];
  const parameter = `no_login=${isExclusive}`;
  const parameters = query ? query.split('&') : [];
  const position = parameters.findIndex((one) => one === 'no_login' || one.startsWith('no_login='));
  if (position < 0) {
    parameters.push(parameter);
  } else {
    parameters[position] = parameter;
  }
  return `${page}?${parameters.join('&')}${fragment}`;
};
