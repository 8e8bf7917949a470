/*
 * Describes each font face in the form that the running platform can resolve, and lists the font
 * names that rich texts may use. `face` makes the choice once, when the module loads. The bare
 * import of `fontFaces` is there for its side effect: in the browser it registers the faces under
 * the names used here, and on phones it does nothing.
 */
import type { TextStyle } from 'react-native';

import '@/constants/fontFaces';
import { IS_IOS } from '@/constants/platform';

/**
 * Leaves out size and colour, so a face can be spread into a text style without touching them.
 */
type FontStyle = Pick<TextStyle, 'fontFamily' | 'fontWeight' | 'fontStyle'>;

/** iOS finds a face by family and weight, Android and the browser by the name of its file. */
const face = (faceName: string, iosStyle: FontStyle): FontStyle => (IS_IOS ? iosStyle : { fontFamily: faceName });

/**
 * `fonts.lato.bold` is family `Lato` with weight 700 on iOS, and just family `Lato-Bold`
 * elsewhere, where the name alone picks the weight. For the browser the first argument must match
 * a face name in `fontFaces.web.ts` to the letter, or the text falls back to another font. On iOS
 * `light` goes by a family of its own, `Lato Light`, and sets no weight.
 */
export const fonts = {
  lato: {
    lightItalic: face('Lato-LightItalic', { fontFamily: 'Lato', fontStyle: 'italic' }),
    light: face('Lato-Light', { fontFamily: 'Lato Light' }),
    regular: face('Lato-Regular', { fontFamily: 'Lato', fontWeight: '400' }),
    medium: face('Lato-Medium', { fontFamily: 'Lato', fontWeight: '500' }),
    semiBold: face('Lato-Semibold', { fontFamily: 'Lato', fontWeight: '600' }),
    bold: face('Lato-Bold', { fontFamily: 'Lato', fontWeight: '700' }),
    ultraBold: face('Lato-Black', { fontFamily: 'Lato', fontWeight: '900' }),
  },
  oswald: {
    extraLight: face('Oswald-ExtraLight', { fontFamily: 'Oswald', fontWeight: '200' }),
    light: face('Oswald-Light', { fontFamily: 'Oswald', fontWeight: '300' }),
    regular: face('Oswald-Regular', { fontFamily: 'Oswald', fontWeight: '400' }),
    medium: face('Oswald-Medium', { fontFamily: 'Oswald', fontWeight: '500' }),
    bold: face('Oswald-Bold', { fontFamily: 'Oswald', fontWeight: '700' }),
  },
  montserrat: {
    regular: face('Montserrat-Regular', { fontFamily: 'Montserrat', fontWeight: '400' }),
    medium: face('Montserrat-Medium', { fontFamily: 'Montserrat', fontWeight: '500' }),
    semiBold: face('Montserrat-SemiBold', { fontFamily: 'Montserrat', fontWeight: '600' }),
    bold: face('Montserrat-Bold', { fontFamily: 'Montserrat', fontWeight: '700' }),
  },
} as const;

/** Fonts that every platform has, as far as rich texts may name them. */
const platformFonts = IS_IOS
  ? ['San Francisco', 'Arial', 'ArialHebrew', 'AvenirNext', 'Courier', 'Courier New', 'Georgia', 'Helvetica', 'Menlo']
  : ['Roboto', 'sans-serif', 'sans-serif-light', 'sans-serif-medium', 'serif', 'monospace'];

/** The fonts that rich texts may use. */
export const systemFonts: readonly string[] = [
  'Lato',
  'Lato-LightItalic',
  'Lato Light',
  'Lato-Light',
  'Lato-Regular',
  'Lato-Semibold',
  'Lato-Bold',
  'Oswald',
  'Oswald-ExtraLight',
  'Oswald-Light',
  'Oswald-Regular',
  'Oswald-Medium',
  'Oswald-Bold',
  'Montserrat',
  'Montserrat-Regular',
  'Montserrat-Medium',
  'Montserrat-SemiBold',
  'Montserrat-Bold',
  ...platformFonts,
];
