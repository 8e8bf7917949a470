/**
 * Tells the browser where the font files are. It loads a face when a text first uses it and draws the text in a
 * font of the system until then.
 */
type Face = [faceName: string, address: unknown, weight: number, style?: 'italic'];

const faces: Face[] = [
  ['Lato-LightItalic', require('../../../assets/fonts/web/Lato-LightItalic.ttf'), 300, 'italic'],
  ['Lato-Light', require('../../../assets/fonts/web/Lato-Light.ttf'), 300],
  ['Lato-Regular', require('../../../assets/fonts/web/Lato-Regular.ttf'), 400],
  ['Lato-Medium', require('../../../assets/fonts/web/Lato-Medium.ttf'), 500],
  ['Lato-Semibold', require('../../../assets/fonts/web/Lato-Semibold.ttf'), 600],
  ['Lato-Bold', require('../../../assets/fonts/web/Lato-Bold.ttf'), 700],
  ['Lato-Black', require('../../../assets/fonts/web/Lato-Black.ttf'), 900],
  ['Oswald-ExtraLight', require('../../../assets/fonts/web/Oswald-ExtraLight.ttf'), 200],
  ['Oswald-Light', require('../../../assets/fonts/web/Oswald-Light.ttf'), 300],
  ['Oswald-Regular', require('../../../assets/fonts/web/Oswald-Regular.ttf'), 400],
  ['Oswald-Medium', require('../../../assets/fonts/web/Oswald-Medium.ttf'), 500],
  ['Oswald-Bold', require('../../../assets/fonts/web/Oswald-Bold.ttf'), 700],
  ['Montserrat-Regular', require('../../../assets/fonts/web/Montserrat-Regular.ttf'), 400],
  ['Montserrat-Medium', require('../../../assets/fonts/web/Montserrat-Medium.ttf'), 500],
  ['Montserrat-SemiBold', require('../../../assets/fonts/web/Montserrat-SemiBold.ttf'), 600],
  ['Montserrat-Bold', require('../../../assets/fonts/web/Montserrat-Bold.ttf'), 700],
];

const rule = (family: string, address: unknown, weight: string, style = 'normal') =>
  `@font-face{font-family:"${family}";src:url("${String(address)}");font-weight:${weight};` +
  `font-style:${style};font-display:swap}`;

const rules = faces.flatMap(([faceName, address, weight, style]) => [
  // By its own name a face serves every weight, except that bold parts of a light text are to look bold.
  rule(faceName, address, weight < 600 ? '100 500' : '100 900'),
  // Rich texts name the family and a weight.
  rule(faceName.split('-')[0], address, String(weight), style),
  ...(faceName === 'Lato-Light' ? [rule('Lato Light', address, '100 500')] : []),
]);

const sheet = document.createElement('style');
sheet.textContent = rules.join('');
document.head.append(sheet);

// What every first screen draws with comes along with the configuration, so that no text changes its face in view.
['Lato-Regular', 'Lato-Medium', 'Lato-Semibold', 'Lato-Bold', 'Oswald-Bold'].forEach((faceName) => {
  document.fonts.load(`1em ${faceName}`).catch(() => undefined);
});

export {};
