import type { StyleProp, TextStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { LinkText } from '@/components/text/LinkText';
import { textStyles } from '@/constants/textStyles';
import { navigateWebView } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

interface TextWithLinkProps {
  /** Keys of what stands before the link, of its words, and of what follows. */
  keys: readonly [before: string, link: string, after: string];
  /** Key of the address; a centre without one has a link that does nothing. */
  addressKey: string;
  style?: StyleProp<TextStyle>;
}

/** A paragraph with a link to a page about the card. */
export const TextWithLink = ({ keys: [before, link, after], addressKey, style }: TextWithLinkProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const url = text(addressKey);

  return (
    <AppText style={[textStyles.lead, style]}>
      {text(before)}
      <LinkText onPress={() => url && dispatch(navigateWebView({ url }))} style={{ textDecorationLine: 'underline' }}>
        {text(link)}
      </LinkText>
      {text(after)}
    </AppText>
  );
};
