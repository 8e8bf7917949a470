import type { StyleProp, TextStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { fonts } from '@/constants/fonts';

interface BoldTextProps {
  /** Holds "{bold}" where the word goes. */
  children: string;
  word: string;
  style?: StyleProp<TextStyle>;
}

/** A text with one word that stands out. */
export const BoldText = ({ children, word, style }: BoldTextProps) => {
  const [before, after] = children.split('{bold}');
  return (
    <AppText style={style}>
      {before}
      <AppText style={fonts.lato.bold}>{word}</AppText>
      {after}
    </AppText>
  );
};
