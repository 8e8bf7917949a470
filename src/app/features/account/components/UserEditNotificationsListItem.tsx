/*
 * Shows one notification choice: a title with a switch, and below it the consent text with its
 * links turned into pressable labels. The item keeps no state of its own; the switch shows the
 * value it is given and reports the wish upwards. Links are looked up in the item's own consent
 * entry by the token found in the text, and a press opens the document in the web view.
 */
import { StyleSheet, View } from 'react-native';

import { FormToggle } from '@/components/form/FormToggle';
import { AppText } from '@/components/text/AppText';
import { LinkText } from '@/components/text/LinkText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateWebView } from '@/navigation/navigate';
import { renderStringWithEmbeddedLinks } from '@/services/texts';
import type { ConsentItem } from '@/store/config/remoteConfiguration';
import { useAppDispatch } from '@/store/hooks';

import { findConsentLink } from '../services/findConsentLink';

/**
 * Both parts are optional: without a consent the text below the switch is rendered from an empty
 * string.
 */
export interface NotificationOption {
  title?: string;
  /** What the visitor agrees to, with links to its documents. */
  consent_item?: Pick<ConsentItem, 'string' | 'links'>;
}

interface UserEditNotificationsListItemProps {
  item: NotificationOption;
  value: boolean;
  /**
   * Receives the value that is wanted, not the one shown: a press while value is true calls it
   * with false.
   */
  onPress: (value: boolean) => void;
}

/** One thing that the visitor can be told about, and whether they want it. */
export const UserEditNotificationsListItem = ({ item, value, onPress }: UserEditNotificationsListItemProps) => {
  const dispatch = useAppDispatch();
  const { title, consent_item: consent } = item;

  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <AppText style={styles.title}>{title}</AppText>
        <FormToggle accessibilityLabel={title} onPress={() => onPress(!value)} value={value} />
      </View>
      <AppText style={styles.text}>
        {renderStringWithEmbeddedLinks(consent?.string ?? '', (key, token) => {
          // A token without a matching link gives undefined, so nothing is drawn in its place. A
          // link without an address still shows its label, but pressing it does nothing.
          const link = findConsentLink(consent, token);
          return (
            link && (
              <LinkText
                key={key}
                onPress={() => link.url && dispatch(navigateWebView({ url: link.url, typeUri: 'application/pdf' }))}
                style={styles.link}
              >
                {link.label}
              </LinkText>
            )
          );
        })}
      </AppText>
    </View>
  );
};

const styles = StyleSheet.create({
  item: { gap: gaps.near, paddingHorizontal: SIDE_MARGIN, paddingVertical: gaps.wide },
  head: { flexDirection: 'row', alignItems: 'center', gap: gaps.normal },
  title: { ...textStyles.subject, flex: 1 },
  text: textStyles.body,
  link: { ...fonts.lato.bold, color: Colors.gray100 },
});
