/*
 * Draws the centre's map with three sections below it, for location, opening hours and contacts,
 * and scrolls to the section that the route names. Each section reports its place after layout,
 * and each changed place restarts a timer; when the timer runs out, the screen scrolls, unless the
 * visitor has dragged the list meanwhile. The texts come from the record in the store, and no
 * loading is started here.
 */
import { useEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { openEmailLink, openLink, openPhoneLink } from '@/services/links';
import type { StoreTask } from '@/store/appStore';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ShoppingInfoContactEntry } from '@/store/shopping/shoppingRecords';
import { ShoppingSelectors } from '@/store/shopping/shoppingSlice';

import { CentreMap } from '../components/CentreMap';
import { ShoppingInfoTitleLabel } from '../components/ShoppingInfoTitleLabel';

/** Long enough for all sections to have their places. */
const scrollDelay = 1000;

/**
 * Made as a store task because a web address needs dispatch for the network check, while email and
 * phone links are opened directly. An entry of another type, such as "fax", matches no line and
 * pressing it does nothing.
 */
const openContact =
  ({ type, value }: ShoppingInfoContactEntry): StoreTask<void> =>
  (dispatch) => {
    if (type === 'email') void openEmailLink(value);
    if (type === 'phone') void openPhoneLink(value);
    if (type === 'url') dispatch(checkNetworkConnection(() => openLink(value)));
  };

/** How to get to the centre, when its parts are open and whom to ask. */
const ShoppingInfoScreen = () => {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { scrollToSection } = useScreenParams<'ShoppingInfo'>();
  // Before there is a record the sections are drawn without content and still report their places.
  // When it arrives the sections grow, the lower ones move, and the new places start the wait
  // again.
  const info = useAppSelector(ShoppingSelectors.info);
  const scroller = useRef<ScrollView>(null);
  // A ref and not a state: changing it draws nothing anew, and the timer reads the value of the
  // moment it fires, not of the moment it was set.
  const hasMoved = useRef(false);
  // Section name to vertical place. A name is missing until its section has been laid out.
  const [positions, setPositions] = useState<Partial<Record<string, number>>>({});

  // A new target may scroll again even if the visitor dragged the list before. A mere change of
  // places does not reset the mark.
  useEffect(() => {
    hasMoved.current = false;
  }, [scrollToSection]);

  // Waits for a full second without changes. If the last place comes in 400 ms after the first
  // timer was set, the scroll happens at 1400 ms instead of 1000.
  useEffect(() => {
    const timer = setTimeout(() => {
      // Nobody is taken away from what they are reading.
      if (!hasMoved.current) {
        // Without a target, or with a name that no section has reported, the list goes to its top.
        scroller.current?.scrollTo({ y: positions[scrollToSection ?? ''] ?? 0, animated: true });
      }
    }, scrollDelay);
    // Also runs when the screen goes away, so no timer is left behind.
    return () => clearTimeout(timer);
  }, [scrollToSection, positions]);

  // The name is the key under which scrollToSection looks up the place, so it must equal the value
  // that routes pass. The sections have to remain direct children of the scrolled content:
  // onLayout measures y from the parent, and only then does it serve as a scroll offset.
  const renderSection = (name: string, title: string | undefined, content: ReactNode) => (
    <View
      onLayout={({ nativeEvent }) => {
        // Taken out first, so that the updater, which React may run later, holds a plain number
        // and not the event.
        const { y } = nativeEvent.layout;
        // Handing back the same object for an unchanged place lets React skip the update; a new
        // object would restart the timer. Building on the known places keeps what other sections
        // reported in the same batch.
        setPositions((known) => (known[name] === y ? known : { ...known, [name]: y }));
      }}
      style={styles.section}
    >
      <ShoppingInfoTitleLabel labelStyle={styles.sectionTitle}>{title}</ShoppingInfoTitleLabel>
      {content}
    </View>
  );

  // The map stands outside the ScrollView and so stays in place while the sections move. The
  // header lies over the map, and "box-none" lets touches beside its buttons through to the map.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <CentreMap style={{ width, height: 0.7 * width }} />
      <HeaderBar
        title=""
        backgroundColor={Colors.transparent}
        backIconTintColor={Colors.black}
        style={[styles.header, { pointerEvents: 'box-none' }]}
      />
      <ScrollView
        ref={scroller}
        contentContainerStyle={{ paddingBottom: 32 + insets.bottom }}
        onScrollBeginDrag={() => {
          // Only a drag by the visitor comes here; the scroll that the timer starts does not.
          hasMoved.current = true;
        }}
        overScrollMode="never"
      >
        {renderSection(
          'location',
          info?.locationTitle,
          info?.locationList.map(({ icon, title, description }, index) => (
            <View key={index} style={styles.block}>
              <ShoppingInfoTitleLabel
                icon={icon && Images[icon]}
                iconColor={Colors.mineShaft1}
                labelStyle={textStyles.subject}
              >
                {title}
              </ShoppingInfoTitleLabel>
              <AppText style={styles.text}>{description}</AppText>
            </View>
          )),
        )}
        {renderSection(
          'opening_hours',
          info?.openingHoursTitle,
          info?.openingHoursList.map(({ title, openingHoursEntries, additionalNote }, index) => (
            <View key={index} style={styles.block}>
              <ShoppingInfoTitleLabel labelStyle={textStyles.subject}>{title}</ShoppingInfoTitleLabel>
              {openingHoursEntries.map((line, position) => (
                <AppText key={position} style={styles.text}>
                  {line}
                </AppText>
              ))}
              {additionalNote && <AppText style={styles.text}>{additionalNote}</AppText>}
            </View>
          )),
        )}
        {renderSection(
          'contacts',
          info?.contactsTitle,
          info?.contactsList.map(({ title, contactEntries }, index) => (
            <View key={index} style={styles.block}>
              <ShoppingInfoTitleLabel labelStyle={textStyles.subject}>{title}</ShoppingInfoTitleLabel>
              {contactEntries.map((entry, position) => (
                <PressArea
                  key={position}
                  accessibilityRole="link"
                  gapY={CONTACT_GAP}
                  onPress={() => dispatch(openContact(entry))}
                  style={styles.contact}
                >
                  <AppText style={[styles.text, styles.contactText]}>{entry.value}</AppText>
                </PressArea>
              ))}
            </View>
          )),
        )}
      </ScrollView>
    </View>
  );
};

export default ShoppingInfoScreen;

/**
 * The block already puts a gap of 4 between its children, so the contact adds 12 - 4 = 8 to reach
 * 12 in all. It must be declared before the styles, which use it while the module loads.
 */
const CONTACT_GAP = 12;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  header: { position: 'absolute', top: 0, left: 0, right: 0, borderBottomWidth: 0 },
  section: { paddingTop: 32, paddingHorizontal: 20 },
  sectionTitle: { ...fonts.oswald.extraLight, fontSize: 33, color: Colors.gray100 },
  block: { marginTop: 20, gap: 4 },
  text: { ...textStyles.body, textAlign: 'center' },
  contact: { alignSelf: 'center', marginTop: CONTACT_GAP - 4 },
  contactText: { color: Colors.gray100, textDecorationLine: 'underline' },
});
