/*
 * Lists the day, the time and, for some services, the place of a booking on one card. The raw
 * times and the unit go through a store action that returns finished labels, and each label is
 * then set into a translated sentence by a shared line component. The kind of service decides
 * whether there is a place line and which wording and icon it has.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { renderStringWithEmbeddedLinks } from '@/services/texts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { getServiceKind } from '../services/serviceKinds';
import { isQUVACyclingHubBicycleZone, isQUVACyclingHubScooterZone } from '../store/bookingSections';
import { formatQUVABookingDetails } from '../store/formatQUVABookingDetails';
import { QUVABookingFormCard, QUVABookingFormCardTitleLabel } from './QUVABookingFormCard';

interface QUVABookingFormDetailsCardProps {
  quvaConfigType?: QUVAConfigType;
  startTime: string;
  endTime: string;
  /**
   * Its zone selects the cycling icon, and the unit as a whole goes into the labels.
   */
  unit?: QUVAUnit;
}

/** What is booked: day, time and place. */
export const QUVABookingFormDetailsCard = ({
  quvaConfigType,
  startTime,
  endTime,
  unit,
}: QUVABookingFormDetailsCardProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // A zone that counts as both scooter and bicycle gets the bicycle icon, as does one that counts
  // as neither. The selector returns a plain boolean, so store changes that leave the answer alone
  // cause no new render.
  const isScooterZone = useAppSelector(
    (state) => isQUVACyclingHubScooterZone(state, unit?.zone) && !isQUVACyclingHubBicycleZone(state, unit?.zone),
  );
  // Dispatched for its return value during render. The labels are read straight away below, so the
  // action has to return them synchronously; a promise would leave every value undefined.
  const labels = dispatch(formatQUVABookingDetails(quvaConfigType, startTime, endTime, unit));
  // Undefined for kinds of service without these settings; the card then ends after the time line.
  const older = getServiceKind(quvaConfigType).older;
  const cyclingIcon = isScooterZone ? Images.icCyclingHubDetailsPlaceScooter : Images.icCyclingHubDetailsPlaceBicycle;
  // For the cycling hub the icon depends on the zone and takes the place of the one in the
  // settings. The line itself still appears only if older is set, because its wording comes from
  // there.
  const placeIcon = quvaConfigType === QUVAConfigType.CYCLING_HUB ? cyclingIcon : older?.placeIcon;

  return (
    <QUVABookingFormCard>
      <QUVABookingFormCardTitleLabel>
        {text('quva_booking_form_screen_details_section_label')}
      </QUVABookingFormCardTitleLabel>
      <DetailsLine
        icon={Images.icQUVADetailsCalendar}
        lines={1}
        text={text('quva_booking_form_screen_details_date_label')}
        token="date"
        value={labels.dateLocal2Label}
      />
      <DetailsLine
        icon={Images.icQUVADetailsClock}
        lines={1}
        text={text('quva_booking_form_screen_details_time_label')}
        token="time"
        value={`${labels.startTimeLabel} - ${labels.endTimeLabel}`}
      />
      {older && <DetailsLine icon={placeIcon} text={text(older.placeKey)} token="place" value={labels.placeLabel} />}
    </QUVABookingFormCard>
  );
};

interface DetailsLineProps {
  icon?: ImageRequireSource;
  text: string;
  /** Word in braces that stands for the value. */
  token: string;
  value: string;
  /**
   * Left out for the place, which sets no limit of its own here; date and time are held to one
   * line.
   */
  lines?: number;
}

/**
 * Puts the value into the sentence where its token stands, in bold. With the token "time" and the
 * value "10:00 - 11:00", a text such as "At {time}" shows the range in place of the word. For
 * other words the callback returns undefined. The token must match the word in the translation
 * exactly, or the value does not appear.
 */
const DetailsLine = ({ icon, text, token, value, lines }: DetailsLineProps) => {
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  return (
    <View style={styles.line}>
      <AppImage source={icon} style={styles.icon} tintColor={actionColor} />
      <AppText numberOfLines={lines} style={styles.text}>
        {renderStringWithEmbeddedLinks(text, (key, word) =>
          word === token ? (
            <AppText key={key} style={[styles.value, token === 'date' && styles.capitalized]}>
              {value}
            </AppText>
          ) : undefined,
        )}
      </AppText>
    </View>
  );
};

/**
 * Capitalizing is applied to the date alone, so a label such as "monday" is shown as "Monday"
 * without changing the string.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 24 },
  icon: { width: 20, height: 20 },
  text: { ...fonts.lato.regular, flex: 1, fontSize: 14, lineHeight: 24 },
  value: { ...fonts.lato.bold },
  capitalized: { textTransform: 'capitalize' },
});
