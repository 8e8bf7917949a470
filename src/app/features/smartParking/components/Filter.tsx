/*
 * Lets a visitor put together a filter and hands it over when asked. Presses change a draft held
 * in state, which starts from the filter in force, and `change` merges each of them into it. The
 * caller learns of the draft through `onSelectedFilter`: `seeResults` sends it and closes, while
 * `clearFilters` sends a reset one and stays open. Dates are kept as text in one local format and
 * become `Date` objects just for the picker. One state names the field whose picker is open, so
 * two pickers can't show at once.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { PressArea } from '@/components/buttons/PressArea';
import { FormCheckBox } from '@/components/form/FormCheckBox';
import { FormInput } from '@/components/form/underlinedField';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { IS_ANDROID } from '@/constants/platform';
import { headerBarHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { DatePicker } from '@/platform/datePicker';
import { dayjs, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { ProfileType } from '@/store/quva/paymentTypes';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { emptyFilter, type ParkingHistoryFilter } from '../services/parkingHistoryFilter';
import { SectionTitle } from './SectionTitle';

interface FilterProps {
  /** The filter in force */
  filterResults?: ParkingHistoryFilter;
  onClosePress: () => void;
  onSelectedFilter: (filter: ParkingHistoryFilter) => void;
}

/**
 * Also keys of `ParkingHistoryFilter`, so one value tells which field to read, which picker to
 * show and which entry to write.
 */
type DateField = 'start_date' | 'end_date';

const dateFields = [
  { name: 'start_date', labelKey: 'smart_parking_filter_date_start' },
  { name: 'end_date', labelKey: 'smart_parking_filter_date_end' },
] as const;

/** Adds an entry to a list, or takes it out. */
const toggle = <Entry,>(list: Entry[], entry: Entry): Entry[] =>
  list.includes(entry) ? list.filter((one) => one !== entry) : [...list, entry];

/**
 * An empty field opens the picker on today. The text is parsed with the format that `chooseDay`
 * writes, so the two must change together.
 */
const toDate = (text: string): Date => (text ? dayjs(text, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT).toDate() : new Date());

/** Narrows the list of stays by days, cars and receivers of invoices. */
export const Filter = ({ filterResults = emptyFilter, onClosePress, onSelectedFilter }: FilterProps) => {
  const text = useText();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const plates = useAppSelector(SmartParkingSelectors.licensePlates) ?? [];
  const config = useAppSelector(ConfigSelectors.smartParkingConfig);
  // The prop only gives the draft its start: a later `filterResults` has no effect while this
  // stays mounted, and a draft that isn't applied is lost on unmount.
  const [filter, setFilter] = useState(filterResults);
  const [shownPicker, setShownPicker] = useState<DateField>();

  // Builds on the current state rather than the rendered one, so two changes in a row to different
  // fields both survive.
  const change = (changes: Partial<ParkingHistoryFilter>) => setFilter((current) => ({ ...current, ...changes }));

  // Without a date the field stays as it was and the picker closes. With a date, the picker stays
  // open except on Android, so the visitor can go on choosing.
  const chooseDay = (field: DateField, date?: Date) => {
    if (date) change({ [field]: dayjs(date).format(ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT) });
    // Android's picker is a window of its own, which has closed by now.
    if (!date || IS_ANDROID) setShownPicker(undefined);
  };

  const seeResults = () => {
    onSelectedFilter(filter);
    onClosePress();
  };

  const clearFilters = () => {
    // The payment state can't be set among these fields, so it outlives the clearing: of a state,
    // two cars and a start date, only the state remains.
    const cleared = { ...emptyFilter, state: filter.state };
    setFilter(cleared);
    setShownPicker(undefined);
    // Sends `cleared` itself, since `filter` still holds the old draft until the next render.
    onSelectedFilter(cleared);
  };

  // A box appears only if the configuration has its consent item, which supplies the checkbox and
  // its id.
  const profileBoxes = [
    { type: ProfileType.PERSONAL, item: config?.smartparking_filter_personal?.consent_item },
    { type: ProfileType.BUSINESS, item: config?.smartparking_filter_business?.consent_item },
  ];

  // In a window 800 high the sheet takes at most 760 less the header bar. Beyond that the fields
  // scroll, while the two buttons stay below them in view.
  return (
    <View style={[styles.sheet, { maxHeight: height * 0.95 - headerBarHeight, paddingBottom: bottom + 10 }]}>
      <ScrollView bounces={false} contentContainerStyle={styles.content} style={styles.scroller}>
        <SectionTitle label={text('smart_parking_filter_date')} style={styles.firstTitle} />
        <View style={styles.pair}>
          {dateFields.map(({ name, labelKey }) => (
            <FormInput
              editable={false}
              hint={text(labelKey)}
              key={name}
              onPress={() => setShownPicker((shown) => (shown === name ? undefined : name))}
              RightComponent={<AppImage source={Images.icCalendar} style={styles.icon} tintColor={Colors.gray80} />}
              style={styles.half}
              value={filter[name]}
            />
          ))}
        </View>
        {shownPicker && (
          <DatePicker
            key={shownPicker}
            onChange={(date) => chooseDay(shownPicker, date)}
            value={toDate(filter[shownPicker])}
          />
        )}

        <SectionTitle label={text('smart_parking_dashboard_modal_detail_row_vehicle')} />
        <View style={styles.plates}>
          {plates.map(({ uuid, plateNumber }) => {
            // The filter stores plate numbers, not the `uuid` used as key. With A and B chosen,
            // pressing B leaves A alone, and pressing C gives A, B, C.
            const isChosen = filter.vehicles.includes(plateNumber);
            return (
              <PressArea
                accessibilityRole="checkbox"
                aria-checked={isChosen}
                key={uuid}
                onPress={() => change({ vehicles: toggle(filter.vehicles, plateNumber) })}
                style={[styles.plate, isChosen && styles.chosenPlate]}
              >
                <AppText numberOfLines={1} style={styles.plateLabel}>
                  {plateNumber}
                </AppText>
              </PressArea>
            );
          })}
        </View>

        <SectionTitle label={text('smart_parking_filter_profile')} />
        <View style={styles.pair}>
          {profileBoxes.map(
            ({ type, item }) =>
              item && (
                <FormCheckBox
                  checkbox={item}
                  id={item.id}
                  key={type}
                  onPress={() => change({ profiles: toggle<`${ProfileType}`>(filter.profiles, type) })}
                  style={styles.half}
                  value={filter.profiles.includes(type)}
                />
              ),
          )}
        </View>
      </ScrollView>
      <MainButton label={ownWords.apply} onPress={seeResults} />
      <MainButton label={ownWords.clear} look="outlined" onPress={clearFilters} style={styles.clear} />
    </View>
  );
};

/**
 * Three plates of 31% take 93% of a row, which leaves 7% for the two gaps of 8 between them.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
  scroller: { flexGrow: 0 },
  content: { paddingBottom: gaps.wide },
  firstTitle: { marginTop: gaps.tight },
  pair: { flexDirection: 'row', gap: gaps.normal, marginVertical: gaps.tight },
  half: { flex: 1 },
  icon: { width: 20, height: 20 },
  plates: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginVertical: gaps.tight },
  plate: {
    width: '31%',
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 8,
    backgroundColor: Colors.white1,
  },
  chosenPlate: { borderColor: Colors.yellow50, backgroundColor: Colors.yellow50 },
  plateLabel: { ...textStyles.name, textTransform: 'uppercase' },
  clear: { marginTop: gaps.near },
});
