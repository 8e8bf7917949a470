/*
 * Shows the countries as a list of radio rows under a search field and reports the one tapped.
 * Typed text goes through a debounced search that narrows the list by country name, and the chosen
 * option is held locally so that the mark moves with a tap. A pick then goes to the caller, and
 * the shared base modal is closed unless the picker sits in a screen's own sheet.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { useChosenOption } from '@/components/form/useChosenOption';
import { useDebouncedSearch } from '@/components/form/useDebouncedSearch';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { AppTextInput } from '@/components/text/AppTextInput';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';
import type { CountryOption } from '@/notices/baseModalProps';
import { hideBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

interface PhoneSelectProps {
  options: readonly CountryOption[];
  selectedOption?: CountryOption | null;
  /** `index` is the place of the option in the list as shown, after filtering. */
  onOptionPress?: (option: CountryOption, index: number) => void;
  /** True inside a screen's own sheet: a pick leaves the sheet to the screen, and the picker fills it. */
  onModal?: boolean;
  /** Callers name the list and ask for the search; the sheet has the title and the search is always there. */
  title?: string;
  showSearch?: boolean;
}

/** A searchable list of countries with their dialling prefixes. */
export const PhoneSelect = ({ options, selectedOption, onOptionPress, onModal = false }: PhoneSelectProps) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  // Two paces: searchText follows every key so that the input stays responsive, while shownOptions
  // changes only after a pause in typing.
  const { searchText, setSearchText, shownOptions } = useDebouncedSearch(options, getCountryName);
  // The prop gives the first mark. A tap moves it without waiting for the caller to pass a new
  // selectedOption.
  const [chosenOption, setChosenOption] = useChosenOption(selectedOption);

  // The order matters: the caller is told while the modal is still open, and only then is it
  // hidden. The index counts within the filtered list, so it must not be used to look up an entry
  // in options.
  const handleOptionPress = (option: CountryOption, index: number) => {
    setChosenOption(option);
    onOptionPress?.(option, index);
    if (!onModal) {
      dispatch(hideBaseModal());
    }
  };

  // A pick leaves the data unchanged, so extraData is what makes the list draw its rows again with
  // the new mark. The "handled" setting lets a tap choose a row while the keyboard is open;
  // otherwise the first tap would only close the keyboard.
  return (
    <View style={[styles.container, { height: onModal ? '100%' : '70%', paddingBottom: bottom + 10 }]}>
      <View style={styles.search}>
        <AppImage source={Images.icSearch1} style={styles.searchIcon} tintColor={Colors.gray90} />
        <AppTextInput
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={setSearchText}
          placeholder={text('select_option_dialog_search_input_placeholder')}
          placeholderTextColor={Colors.gray50}
          returnKeyType="done"
          testID="country-search"
          style={styles.searchInput}
          value={searchText}
        />
      </View>
      <FlatList
        data={shownOptions}
        extraData={chosenOption}
        initialNumToRender={20}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item, index }) => (
          <CountryRow
            isChosen={item.id === chosenOption?.id}
            onPress={() => handleOptionPress(item, index)}
            option={item}
          />
        )}
        style={styles.list}
      />
    </View>
  );
};

/**
 * The only text the search sees, so typing "+351" finds nothing. It stands outside the component
 * and thus stays the same function on every render.
 */
const getCountryName = ({ country }: CountryOption) => country.name;

interface CountryRowProps {
  option: CountryOption;
  /**
   * Decided by comparing ids, so an equal option held in another object is still marked.
   */
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The label joins name and prefix, as in "Portugal +351", so that a screen reader reads the row as
 * one radio button. The tests find rows by this role and label.
 */
const CountryRow = ({ option: { country }, isChosen, onPress }: CountryRowProps) => (
  <PressArea
    accessibilityLabel={`${country.name} ${country.phone_prefix}`}
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={styles.row}
  >
    <AppText style={styles.flag}>{country.emoji}</AppText>
    <AppText style={styles.prefix}>{country.phone_prefix}</AppText>
    <AppText numberOfLines={1} style={styles.name}>
      {country.name}
    </AppText>
    {isChosen && <AppImage source={Images.icCheck} style={styles.check} tintColor={Colors.green70} />}
  </PressArea>
);

/**
 * Flag and prefix have fixed widths, 40 and 80, so every name starts 120 from the row's left edge,
 * however long its prefix is.
 */
const styles = StyleSheet.create({
  container: { flexShrink: 1, paddingTop: 16, paddingHorizontal: 16, backgroundColor: ScreenColors.main },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 24,
    backgroundColor: Colors.gray10,
  },
  searchIcon: { width: 20, height: 20, marginRight: 12 },
  searchInput: { ...fonts.lato.medium, flex: 1, minWidth: 0, padding: 0, fontSize: 18, color: Colors.gray50 },
  list: { flex: 1, marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  flag: { width: 40, fontSize: 24 },
  prefix: { ...textStyles.row, width: 80, color: Colors.gray50 },
  name: { ...textStyles.row, flex: 1, color: Colors.gray80 },
  check: { width: 20, height: 20, marginLeft: 12 },
});
