/*
 * Lets the visitor pick a unit of the chosen service, or none in particular, and hands that choice
 * on to the booking zones. One section load delivers the units, their places and their free days,
 * while the consultants come from the booking section in the store and are matched to the units by
 * id. A pressed card goes through onCardPress, which books a workshop at once but shows a person
 * in a modal first; both ways end in openBooking. The free days of this load travel along with the
 * unit.
 */
import { useRoute } from '@react-navigation/native';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { textStyles } from '@/constants/textStyles';
import { navigateQUVABookingZones } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { hideBaseModal, showConsultantBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { DashedLine } from '../components/DashedLine';
import { QUVABookingConsultantItem, QUVABookingNoPreferenceItem } from '../components/QUVABookingConsultantItem';
import { startAnew } from '../components/startAnew';
import type { QUVAConsultant } from '../configSections';
import { getServiceGroup } from '../services/serviceGroups';
import { getBookingSection } from '../store/bookingSections';
import { fetchConsultants } from '../store/fetchConsultants';

/** The people or the workshops of a service: whom or what to book is chosen before the day. */
const QUVAZonesListScreen = () => {
  // The service arrives as data and is renamed, because data below is the loaded list. It may be
  // undefined: the title then falls back to an empty string, and the image, the description and
  // the divider are left out.
  const { navigationCallbackKey, quvaConfigType, email, bookNow, data: service } = useScreenParams<'QUVAZonesList'>();
  // The key of this very route goes along in navigationCallbackParams, so that whoever runs the
  // callback knows from which screen the booking set out.
  const { key: initialNavigationRouteKey } = useRoute();
  const dispatch = useAppDispatch();
  const text = useText();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Undefined when the section or its consultants are absent. The lookup by id further down then
  // yields undefined for each unit, and the cards get no consultant data.
  const consultants = useAppSelector((state) => getBookingSection(state, quvaConfigType)?.consultants);
  const { data, isLoading, hasFailed, reload } = useSectionLoad(
    fetchConsultants(quvaConfigType),
    LoadingTypes.FETCH_QUVA_ZONES_AND_UNITS_LIST,
  );
  // Before data is there the list counts as empty, so its length alone cannot tell loading,
  // failure and an empty answer apart. isLoading and hasFailed decide between them below.
  const units = data?.units ?? [];
  const isWorkshop = getServiceGroup(quvaConfigType) === 'workshop';

  // Called with no unit by the row without a preference; the unit param is then undefined and the
  // person stays open. The free days are passed in both cases.
  const openBooking = (unit?: QUVAUnit) => {
    // A person's modal is still open when its booking button is pressed and has to go before the
    // next screen comes. The row without a preference opens no modal, so it has none to hide.
    if (unit) dispatch(hideBaseModal());
    navigateQUVABookingZones({
      navigationCallbackKey,
      navigationCallbackParams: { initialNavigationRouteKey },
      quvaConfigType,
      email,
      bookNow,
      data: service,
      unit,
      unitsFreeDays: data?.unitsFreeDays,
      unitsAllDays: data?.unitsAllDays,
    });
  };

  const onCardPress = (unit: QUVAUnit, consultant: QUVAConsultant | undefined, image: string) => {
    if (isWorkshop) {
      openBooking(unit);
      return;
    }
    const onBookingPress = () => openBooking(unit);
    // A unit without a matching consultant hands over an empty object, so the modal finds missing
    // fields and not an undefined consultant. The navigation goes along as a function already
    // bound to this unit.
    dispatch(showConsultantBaseModal({ item: unit, consultant: consultant ?? {}, image, onBookingPress }));
  };

  // While the first load runs, neither the box nor the placeholder is drawn, or an empty list
  // would be announced too early. Two people give card, line, card, line and the row without a
  // preference; a single person gets no such row, as there is nothing to choose between, and
  // neither do workshops. On a window 400 wide the image is 160 high.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar backgroundColor={ScreenColors.main} title={service?.serviceTitle ?? ''} />
      <View style={styles.frame}>
        <ScrollView contentContainerStyle={{ paddingBottom: bottom + gaps.wide }} showsVerticalScrollIndicator={false}>
          {!!service?.image && (
            <AppImage fit="cover" source={{ uri: service.image }} style={[styles.image, { height: width * 0.4 }]} />
          )}
          {!!service?.description && <AppText style={styles.description}>{service.description}</AppText>}
          {!!(service?.image || service?.description) && <View style={styles.divider} />}
          <AppText accessibilityRole="header" style={styles.title}>
            {text(
              isWorkshop
                ? 'quva_personal_shopper_booking_units_list_workshop_title'
                : 'quva_personal_shopper_booking_units_list_screen_title',
            )}
          </AppText>
          {units.length > 0 ? (
            <View style={styles.box}>
              {units.map((unit, index) => (
                <Fragment key={unit.id}>
                  {index > 0 && <DashedLine />}
                  <QUVABookingConsultantItem
                    availableBookings={data?.places[unit.id]}
                    consultantData={consultants?.find(({ id }) => id === unit.id)}
                    data={unit}
                    onCardPress={onCardPress}
                    quvaConfigType={quvaConfigType}
                  />
                </Fragment>
              ))}
              {!isWorkshop && units.length > 1 && (
                <>
                  <DashedLine />
                  <QUVABookingNoPreferenceItem
                    label={text('quva_personal_shopper_booking_units_list_screen_no_preference_label')}
                    onCardPress={() => openBooking()}
                  />
                </>
              )}
            </View>
          ) : (
            !isLoading && (
              <NothingToShow
                onRetry={reload}
                reason={hasFailed ? 'notLoaded' : 'nothingThere'}
                style={styles.nothing}
              />
            )
          )}
        </ScrollView>
        <Loading handleAndroidBackPress={false} animateShowing={false} show={isLoading} style={styles.loading} />
      </View>
    </View>
  );
};

/**
 * In nothing, flex 0 with an automatic basis lets the placeholder take the height of its content
 * inside the scroll view. In loading, the background stands behind the spread style so that it
 * wins over one set there.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  frame: { flex: 1 },
  image: { width: '100%', backgroundColor: Colors.gray20 },
  description: { ...textStyles.body, marginTop: gaps.normal, paddingHorizontal: SIDE_MARGIN },
  divider: { height: 8, marginTop: gaps.wide, backgroundColor: Colors.gray10 },
  title: { ...textStyles.sectionTitle, marginTop: gaps.normal, paddingHorizontal: SIDE_MARGIN },
  box: {
    gap: gaps.normal,
    marginTop: gaps.near,
    marginHorizontal: SIDE_MARGIN,
    padding: gaps.normal,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
    backgroundColor: Colors.gray0,
  },
  nothing: { flex: 0, flexBasis: 'auto', marginTop: gaps.far },
  loading: { ...loadingPlaceholderStyle, backgroundColor: ScreenColors.main },
});

export default startAnew(QUVAZonesListScreen);
