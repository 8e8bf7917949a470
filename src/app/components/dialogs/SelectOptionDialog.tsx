/*
 * Shows a list of options as radio rows, with a search field above it if the caller asks for one.
 * The options pass through the search hook, which returns the ones to show, and the chosen option
 * is kept apart from them. A press marks the row first and then tells the caller. The dialog does
 * not dismiss itself after a choice, so the mark can be seen to move.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { useChosenOption } from '@/components/form/useChosenOption';
import { useDebouncedSearch } from '@/components/form/useDebouncedSearch';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { NoResultsPlaceholder } from '@/components/placeholders/NoResultsPlaceholder';
import { AppText } from '@/components/text/AppText';
import { AppTextInput } from '@/components/text/AppTextInput';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';
import type { SelectOption, SelectOptionDialogProps } from '@/notices/dialogProps';
import { useText } from '@/services/useText';

import { BaseDialog } from './BaseDialog';
import { BaseDialogFlatList } from './BaseDialogFlatList';
import { DialogTitle } from './DialogTitle';

/**
 * Kept outside the component so that a missing list is the same array on each render. An inline []
 * would be a new one every time and look like a change to whatever compares by reference.
 */
const noOptions: readonly SelectOption[] = [];

/**
 * Also defined once, so the search hook gets the same function on each render.
 */
const getName = ({ name }: SelectOption) => name;

/**
 * The mark is only drawn, so the role and aria-checked are what tell a screen reader which option
 * is chosen.
 */
const OptionRow = ({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) => (
  <PressArea style={styles.row} onPress={onPress} accessibilityRole="radio" aria-checked={isChosen}>
    <View style={styles.mark}>{isChosen && <View style={styles.markDot} />}</View>
    <AppText style={[styles.name, isChosen && styles.nameChosen]}>{name}</AppText>
  </PressArea>
);

/** Lets the visitor pick one of a list, which a search may narrow. */
export const SelectOptionDialog = () => {
  const text = useText();
  const {
    title,
    options = noOptions,
    showSearch,
    onOptionPress,
    selectedOption,
    onDismiss,
  } = useNoticeProps<SelectOptionDialogProps>();
  const { searchText, setSearchText, shownOptions } = useDebouncedSearch(options, getName);
  const [chosenOption, setChosenOption] = useChosenOption(selectedOption);

  // The index counts within the rows shown, not within the full list. If a search narrows A, B, C
  // to C alone, pressing it reports index 0; the option itself identifies the choice.
  const handleOptionPress = (option: SelectOption, index: number) => {
    setChosenOption(option);
    onOptionPress?.(option, index);
  };

  // The placeholder needs both an empty result and a search field; an empty list without search
  // draws just an empty list. Since a choice leaves the data untouched, extraData is what makes
  // the list redraw its rows. Rows compare ids rather than objects, so an equal option from
  // another array is still marked. With taps "handled", a row reacts to the first tap while the
  // keyboard is up.
  return (
    <BaseDialog onClosePress={onDismiss}>
      <DialogTitle>{title}</DialogTitle>
      {showSearch && (
        <AppTextInput
          testID="option-search"
          style={styles.search}
          value={searchText}
          onChangeText={setSearchText}
          placeholder={text('select_option_dialog_search_input_placeholder')}
          placeholderTextColor={Colors.gray70}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
        />
      )}
      {shownOptions.length === 0 && showSearch ? (
        <View style={styles.noResults}>
          <NoResultsPlaceholder title="" description={text('general_list_empty_description_label')} />
        </View>
      ) : (
        <BaseDialogFlatList
          style={styles.list}
          data={shownOptions}
          extraData={chosenOption}
          keyExtractor={({ id }) => String(id)}
          initialNumToRender={25}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item, index }) => (
            <OptionRow
              name={item.name}
              isChosen={item.id === chosenOption?.id}
              onPress={() => handleOptionPress(item, index)}
            />
          )}
        />
      )}
    </BaseDialog>
  );
};

/**
 * The mark and its dot are circles because each radius is half the side. The border of 2 leaves 16
 * inside the mark, so the centred dot of 10 has 3 free on each side.
 */
const styles = StyleSheet.create({
  search: {
    ...fonts.lato.regular,
    height: 44,
    // A browser's field would give way to a long list.
    flexShrink: 0,
    marginTop: 8,
    paddingHorizontal: 0,
    borderBottomWidth: 1,
    borderColor: Colors.gray30,
    fontSize: 16,
    color: Colors.gray100,
  },
  list: {
    marginTop: 12,
  },
  noResults: {
    height: 160,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 8,
  },
  mark: {
    width: 20,
    height: 20,
    marginRight: 14,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: Colors.gray80,
  },
  markDot: {
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: Colors.gray80,
  },
  name: {
    ...textStyles.lead,
    flex: 1,
    color: Colors.gray90,
  },
  nameChosen: {
    ...fonts.lato.bold,
    color: Colors.gray100,
  },
});
