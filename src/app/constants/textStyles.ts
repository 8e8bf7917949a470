import type { TextStyle } from 'react-native';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

/**
 * The app's text styles, each with the colour that it mostly has. A style sheet takes one and lays its own margins and,
 * where need be, another colour over it. A size of one's own is for texts whose size is prescribed.
 */
export const textStyles = {
  /** Title of a form or a page, once a screen. */
  title: { ...fonts.oswald.bold, fontSize: 32, color: Colors.gray100, textTransform: 'uppercase' },
  /** Title of a panel or of a part of a page. */
  heading: {
    ...fonts.oswald.bold,
    fontSize: 24,
    lineHeight: 34,
    color: Colors.gray100,
    textTransform: 'uppercase',
  },
  /** Title over a list, a row of cards or a group of fields. */
  sectionTitle: {
    ...fonts.oswald.bold,
    fontSize: 16,
    lineHeight: 30,
    color: Colors.gray100,
    textTransform: 'uppercase',
  },
  /** Title of a dialog or of an empty list. */
  notice: { ...fonts.lato.bold, fontSize: 25, lineHeight: 32, color: Colors.gray100 },
  /** What stands under a title. */
  lead: { ...fonts.lato.regular, fontSize: 16, lineHeight: 22, color: Colors.gray80 },
  /** Name of a thing on a large card, question above its answers. */
  subject: { ...fonts.lato.bold, fontSize: 16, lineHeight: 22, color: Colors.gray100 },
  /** Row of a menu or of a list to choose from. */
  row: { ...fonts.lato.medium, fontSize: 16, lineHeight: 20, color: Colors.gray100 },
  /** Running text. */
  body: { ...fonts.lato.medium, fontSize: 15, lineHeight: 22, color: Colors.gray80 },
  /** Name of a thing in a list, figure or word that counts within small text. */
  name: { ...fonts.lato.bold, fontSize: 14, lineHeight: 20, color: Colors.gray100 },
  /** Text on cards, chips and small buttons. */
  label: { ...fonts.lato.medium, fontSize: 14, lineHeight: 20, color: Colors.gray90 },
  /** Words of a button that is no more than its words. */
  link: {
    ...fonts.lato.semiBold,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.gray100,
    textDecorationLine: 'underline',
  },
  /** Second line of a list row, note, date. */
  caption: { ...fonts.lato.regular, fontSize: 12, lineHeight: 16, color: Colors.gray80 },
  /** State on a badge, legend of a chart: the smallest text there is. */
  badge: { ...fonts.lato.medium, fontSize: 11, lineHeight: 14, color: Colors.gray90 },
} as const satisfies Record<string, TextStyle>;
