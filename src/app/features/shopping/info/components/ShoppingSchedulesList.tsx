/*
 * Shows the opening hours held in the store as a strip of chips, with the lines and note of one
 * block below. If the info is neither there nor loading, it is requested, and a retry dispatches
 * that same request. The chosen block is local state and falls back to the first one, so something
 * is shown as soon as blocks arrive. While there is no block to show, `SectionState` receives the
 * loading, failed and empty flags and stands in for the content.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { useMissingData } from '@/components/section/useMissingData';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { textStyles } from '@/constants/textStyles';
import { SectionState } from '@/features/content/components/SectionState';
import { hasMouse } from '@/platform/mouse';
import { removeHTMLFromText } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { ShoppingInfoOpeningHoursBlock } from '@/store/shopping/shoppingRecords';
import { ShoppingSelectors } from '@/store/shopping/shoppingSlice';

import { requestShoppingInfo } from '../store/requestShoppingInfo';

/**
 * Half of this is the chip's corner radius, which gives it fully round ends, so height and radius
 * have to change together.
 */
const SHOPPING_SCHEDULES_LIST_ITEM_HEIGHT = 40;
const stripPadding = 24;
/**
 * Comes to 28 + 40 + 2 * 24 = 116. It is both the content's minimum height and the height given to
 * `SectionState`, so the two agree while nothing is loaded.
 */
const smallestHeight = 28 + SHOPPING_SCHEDULES_LIST_ITEM_HEIGHT + 2 * stripPadding;

interface ShoppingSchedulesListItemProps {
  item: ShoppingInfoOpeningHoursBlock;
  isSelected: boolean;
  onPress: (item: ShoppingInfoOpeningHoursBlock) => void;
}

/**
 * One chip of the strip. It acts as a radio button because one block is shown at a time, and hands
 * its whole item back to the list, which keeps that as the choice.
 */
const ShoppingSchedulesListItem = ({ item, isSelected, onPress }: ShoppingSchedulesListItemProps) => (
  <PressArea accessibilityRole="radio" aria-checked={isSelected} onPress={() => onPress(item)} style={styles.chip}>
    <AppText numberOfLines={1} style={[styles.chipLabel, !isSelected && styles.otherChipLabel]}>
      {item.title}
    </AppText>
  </PressArea>
);

/**
 * `showIcon` also sets the side margin: 20 with the icon, 16 without.
 */
interface ShoppingSchedulesListProps {
  showIcon: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Kept outside the component so that missing info gives the same empty array on every render.
 */
const noBlocks: ShoppingInfoOpeningHoursBlock[] = [];

/** The timetables of the centre's parts, one at a time. */
export const ShoppingSchedulesList = ({ showIcon, style }: ShoppingSchedulesListProps) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const blocks = useAppSelector(ShoppingSelectors.info)?.openingHoursList ?? noBlocks;
  // Tells info that never arrived from info that arrived without blocks: the first is passed on as
  // a failure, the second as empty.
  const hasInfo = useAppSelector((state) => Boolean(ShoppingSelectors.info(state)));
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.GET_FETCH_SHOPPING_INFO));
  // Undefined until a chip is pressed, which leaves the choice to the fallback below.
  const [chosenBlock, setChosenBlock] = useState<ShoppingInfoOpeningHoursBlock>();
  // The loading check keeps a request that is already under way from being repeated.
  useMissingData(!hasInfo && !isLoading, requestShoppingInfo);

  // Stays undefined when the list is empty; that hides the strip and the details and makes the
  // section count as empty.
  const selected = chosenBlock ?? blocks[0];
  // In line with the titles of the home tab, or with the page that has an icon for it.
  const side = showIcon ? 20 : 16;
  // Reduced to plain text first, because an empty result decides two things below: the note is
  // left out, and if the block has no lines either, a text says that there are no details.
  const note = removeHTMLFromText(selected?.additionalNote);

  return (
    <View style={style}>
      <MainContentTabSectionTitle
        titleLabel={text('shopping_schedules_list_title_label')}
        titleColor={Colors.mineShaft1}
        LeftComponent={showIcon ? <AppImage source={Images.icTime} style={styles.icon} /> : undefined}
        style={{ marginHorizontal: side }}
      />
      <View style={styles.content}>
        {selected && (
          <>
            <AppText style={[styles.description, { marginHorizontal: side }]}>
              {text('shopping_schedules_list_description_label')}
            </AppText>
            <ScrollView
              horizontal
              accessibilityRole="radiogroup"
              contentContainerStyle={[styles.strip, { paddingHorizontal: side }]}
              showsHorizontalScrollIndicator={hasMouse}
            >
              {blocks.map((block, index) => (
                <ShoppingSchedulesListItem
                  key={`${index}${block.title}`}
                  item={block}
                  isSelected={block.title === selected.title}
                  onPress={setChosenBlock}
                />
              ))}
            </ScrollView>
            <View style={[styles.details, { marginHorizontal: side }]}>
              {selected.openingHoursEntries.map((line, index) => (
                <AppText key={index} style={styles.line}>
                  {line}
                </AppText>
              ))}
              {note !== '' && <AppText style={styles.note}>{note}</AppText>}
              {selected.openingHoursEntries.length === 0 && note === '' && (
                <AppText style={styles.line}>{text('shopping_schedules_list_details_empty_label')}</AppText>
              )}
            </View>
          </>
        )}
        <SectionState
          hasFailed={!hasInfo}
          height={smallestHeight}
          isEmpty={!selected}
          isLoading={isLoading}
          onRetry={() => void dispatch(requestShoppingInfo())}
        />
      </View>
    </View>
  );
};

/**
 * The minimum height of `content` holds the place of the timetable, so what follows moves less
 * when the blocks arrive.
 */
const styles = StyleSheet.create({
  icon: { width: 20, height: 20, marginRight: 8 },
  content: { minHeight: smallestHeight },
  description: { ...textStyles.label, marginTop: 8, color: Colors.gray80 },
  strip: { gap: 10, paddingVertical: stripPadding },
  chip: {
    height: SHOPPING_SCHEDULES_LIST_ITEM_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: SHOPPING_SCHEDULES_LIST_ITEM_HEIGHT / 2,
    backgroundColor: Colors.white1,
    ...Shadows.dp4,
  },
  chipLabel: { ...fonts.lato.bold, fontSize: 13, color: Colors.black },
  otherChipLabel: { opacity: 0.36 },
  details: { gap: 4, marginBottom: 24 },
  line: textStyles.name,
  note: { ...textStyles.label, color: Colors.gray80 },
});
