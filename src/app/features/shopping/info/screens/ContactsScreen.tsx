/*
 * Shows a map of the centre and, below it, one row each for phone, opening hours, website and
 * address, with a link to a contact page at the end. The row texts come from the centre's record
 * in the store, and the flag that it is absent goes to useMissingData together with the task that
 * loads it. While the record is absent the rows have no text and only their separators are drawn.
 * The map, the labels and the contact page do not depend on that record here.
 */
import type { ReactNode } from 'react';
import { type ImageRequireSource, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { TextLink } from '@/components/buttons/TextLink';
import { AppImage } from '@/components/image/AppImage';
import { useMissingData } from '@/components/section/useMissingData';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { navigateWebView } from '@/navigation/navigate';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { openLink, openPhoneLink } from '@/services/links';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ShoppingSelectors } from '@/store/shopping/shoppingSlice';

import { CentreMap, useCentreOnMap } from '../components/CentreMap';
import { requestShoppingInfo } from '../store/requestShoppingInfo';

interface ContactRowProps {
  icon: ImageRequireSource;
  /** Without a text there is no row. */
  text?: string;
  trailingIcon?: ImageRequireSource;
  /**
   * The result is ignored, so a handler may return a promise or the outcome of a dispatch. Without
   * a handler the row is a plain view that cannot be pressed.
   */
  onPress?: () => unknown;
}

/**
 * The separator stands outside both conditions, so it is drawn even when the row itself is left
 * out.
 */
const ContactRow = ({ icon, text, trailingIcon, onPress }: ContactRowProps) => {
  // Built once, so that the pressable row and the plain one cannot come to look different.
  const content: ReactNode = (
    <>
      <AppImage source={icon} style={styles.icon} tintColor={Colors.gray100} />
      <AppText style={styles.text}>{text}</AppText>
      {trailingIcon && <AppImage source={trailingIcon} style={styles.icon} tintColor={Colors.gray100} />}
    </>
  );
  return (
    <>
      {text && onPress && (
        <PressArea onPress={() => void onPress()} style={styles.row}>
          {content}
        </PressArea>
      )}
      {text && !onPress && <View style={styles.row}>{content}</View>}
      <View style={styles.separator} />
    </>
  );
};

/** Where the centre is, and how to reach who works there. */
const ContactsScreen = () => {
  const text = useText();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  // Follows the window, so the map gets a new size when the phone is turned.
  const { width } = useWindowDimensions();
  const info = useAppSelector(ShoppingSelectors.info);
  // While this gives nothing, centre?.open is undefined and the address is drawn as a plain row.
  const centre = useCentreOnMap();
  useMissingData(!info, requestShoppingInfo);

  // Only the title from the site is put in lower case, so the translated text has to be in lower
  // case already for the two to match. A block without a title is passed over.
  const contactBlock = info?.contactsList.find(
    ({ title }) => title?.toLocaleLowerCase() === text('contacts_screen_contact_info_title'),
  );
  // The first entry of the block supplies the number. When no block matches, or the block is
  // empty, this is undefined and the phone row has no text.
  const phoneNumber = contactBlock?.contactEntries[0]?.value;
  const siteUrl = info?.siteUrl;
  // Without an address for the contact page, pressing the footer link does nothing.
  const contactUrl = text('contact_us_screen_webview_url');

  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar
        title={text('contacts_screen_header_bar')}
        miniTitle={text('main_menu_screen_header_bar_label')}
        backgroundColor={ScreenColors.main}
      />
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom: 24 + insets.bottom }]}
        showsVerticalScrollIndicator={false}
      >
        <CentreMap style={[styles.map, { width: width - 2 * SIDE_MARGIN, height: 0.7 * width }]} />
        <ContactRow
          icon={Images.icPhone}
          text={phoneNumber}
          trailingIcon={Images.icArrowNext}
          onPress={() => openPhoneLink(phoneNumber ?? '')}
        />
        <ContactRow icon={Images.icHour} text={info?.centerHoursList[0]} />
        <ContactRow
          icon={Images.icWebsite}
          text={siteUrl}
          trailingIcon={Images.icArrowNext}
          onPress={() => dispatch(checkNetworkConnection(() => openLink(siteUrl ?? '')))}
        />
        <ContactRow
          icon={Images.icLocation}
          text={info?.mapLocation}
          trailingIcon={Images.icDirections}
          onPress={centre?.open}
        />
        <TextLink
          label={text('contacts_screen_contact_footer_label')}
          onPress={() =>
            contactUrl && dispatch(navigateWebView({ url: contactUrl, title: text('contact_us_screen_header_bar') }))
          }
          style={styles.footer}
        />
      </ScrollView>
    </View>
  );
};

export default ContactsScreen;

/**
 * Has to stand above the styles, which read it as soon as the module loads; the component reads it
 * only when it draws. On a window 360 wide the map becomes 360 - 2 * 16 = 328 wide and 0.7 * 360 =
 * 252 high.
 */
const SIDE_MARGIN = 16;

/**
 * The text takes all the space that is left in a row, which pushes the trailing icon to the right
 * edge. Its own values follow the spread, so they win over those of textStyles.row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  content: { paddingTop: 16 },
  map: { marginLeft: SIDE_MARGIN, marginBottom: 12, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56, paddingHorizontal: SIDE_MARGIN },
  icon: { width: 20, height: 20 },
  text: { ...textStyles.row, flex: 1, paddingVertical: 12 },
  separator: { height: 1, marginHorizontal: SIDE_MARGIN, backgroundColor: Colors.gray20 },
  footer: { alignSelf: 'center', marginTop: 32 },
});
