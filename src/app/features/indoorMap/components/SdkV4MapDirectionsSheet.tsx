/*
 * Shows the directions sheet in one of two forms: the two ends of the way with a button to swap
 * them, or the list of steps. Only the choice between the forms is held here; the ends, the
 * accessible option and the way itself come in as props, and presses go back out through
 * callbacks. The steps are derived from `pathDrawnData` at each render. The row of options stays
 * below both forms, and it holds the button that switches between them.
 */
import { useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PressArea } from '@/components/buttons/PressArea';
import { FormToggle } from '@/components/form/FormToggle';
import { AppImage } from '@/components/image/AppImage';
import { scrolledByKeys } from '@/components/list/scrolledByKeys';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import type { MapDirections, MapFloor } from '@/platform/indoorMap/mapRecords';
import { useText } from '@/services/useText';

import { DashedRule } from './DashedRule';
import { SdkV4MapBaseSheet } from './SdkV4MapBaseSheet';
import { SdkV4MapDirectionsSheetInput } from './SdkV4MapDirectionsSheetInput';
import { SdkV4MapDirectionsSheetListItem } from './SdkV4MapDirectionsSheetListItem';

interface SdkV4MapDirectionsSheetProps {
  style?: StyleProp<ViewStyle>;
  /** Names of the ends; none while not chosen. */
  startLocationInput?: string;
  /**
   * Also goes to the base sheet as its `destination` and to each step row, beside the name of the
   * start.
   */
  destinationLocationInput?: string;
  /**
   * Controlled by the caller: the toggle shows this value and its press only calls
   * `onToggleAccessibleDirectionsPress`, so nothing moves until a new value comes in.
   */
  useAccessibleDirections?: boolean;
  /**
   * Governs the button alone. Whether the steps are open is separate state, which this prop does
   * not reset.
   */
  showViewTextDirectionsButton?: boolean;
  /**
   * Not used by the sheet itself; the step rows need the floors to word a step.
   */
  maps: MapFloor[];
  /** The way that the map shows. */
  pathDrawnData?: MapDirections;
  onStartLocationInputPress?: () => void;
  onDestinationLocationInputPress?: () => void;
  /**
   * Called by the swap button through a wrapper that passes no arguments; without a handler the
   * press does nothing. The ends are swapped by the caller, never here.
   */
  onToggleDirectionsPress?: () => void;
  onToggleAccessibleDirectionsPress?: () => void;
  /**
   * Reached only while the ends are shown. With the steps open, the first back press returns to
   * the ends and the second one comes here.
   */
  onBackPress?: () => void;
  onClosePress?: () => void;
  /** Something else lies over the sheet. */
  isCovered?: boolean;
}

/** Takes the two ends of a way and tells it step by step. */
export const SdkV4MapDirectionsSheet = ({
  style,
  startLocationInput,
  destinationLocationInput,
  useAccessibleDirections = false,
  showViewTextDirectionsButton = false,
  maps,
  pathDrawnData,
  onStartLocationInputPress,
  onDestinationLocationInputPress,
  onToggleDirectionsPress,
  onToggleAccessibleDirectionsPress,
  onBackPress,
  onClosePress,
  isCovered,
}: SdkV4MapDirectionsSheetProps) => {
  const text = useText();
  // Lives as long as the sheet stays mounted, so when a new way arrives while the steps are open,
  // the list stays open and shows the new steps.
  const [showsSteps, setShowsSteps] = useState(false);
  // Leaves out the steps with the action `ExitVortex`: four steps with one of these give three
  // rows. A step without an action is kept, since undefined differs from that name. Without a way
  // the result is an empty list, not undefined, so the list falls to its empty text.
  const steps = pathDrawnData?.instructions.filter(({ action }) => action?.type !== 'ExitVortex') ?? [];

  // Once there is a way, `box-none` is passed so that touches beside the sheet's children can go
  // through to the map, and the background turns transparent. The caller's `style` comes last and
  // wins over that. In the empty text, `||` is used and not `??`, so that an empty translation
  // also falls back to the app's own words. The steps are keyed by their index in the filtered
  // list.
  return (
    <SdkV4MapBaseSheet
      destination={destinationLocationInput}
      headerLabel={text('map_screen_directions_label')}
      isCovered={isCovered}
      onBackPress={showsSteps ? () => setShowsSteps(false) : onBackPress}
      onClosePress={onClosePress}
      pointerEvents={pathDrawnData && 'box-none'}
      style={[pathDrawnData && styles.seeThrough, style]}
    >
      <View style={styles.content}>
        {showsSteps ? (
          <FlatList
            data={steps}
            ItemSeparatorComponent={StepRule}
            keyExtractor={(_step, index) => String(index)}
            ListEmptyComponent={
              <AppText style={styles.noWay}>{text('map_screen_no_directions_label') || ownWords.noWay}</AppText>
            }
            renderItem={({ item }) => (
              <SdkV4MapDirectionsSheetListItem
                destinationName={destinationLocationInput}
                item={item}
                maps={maps}
                startName={startLocationInput}
              />
            )}
            style={styles.steps}
            {...scrolledByKeys}
          />
        ) : (
          <>
            <View style={styles.ends}>
              <View style={styles.drawing}>
                <View style={styles.startDot} />
                <DashedRule color={Colors.dodgerBlue} isVertical length={45} />
                <View style={styles.destinationRing} />
              </View>
              <View style={styles.fields}>
                <SdkV4MapDirectionsSheetInput
                  icon={Images.icLocation}
                  onPress={onStartLocationInputPress}
                  placeholder={text('map_screen_start_point_label')}
                  value={startLocationInput}
                />
                <SdkV4MapDirectionsSheetInput
                  icon={Images.icSearch1}
                  onPress={onDestinationLocationInputPress}
                  placeholder={text('map_screen_destination_point_label')}
                  style={styles.destinationField}
                  value={destinationLocationInput}
                />
              </View>
              <IconButton
                accessibilityLabel={ownWords.swapEnds}
                icon={Images.icSort}
                onPress={() => onToggleDirectionsPress?.()}
                size={20}
              />
            </View>
            <View style={styles.rule} />
          </>
        )}
        <View style={styles.options}>
          <AppImage source={Images.icAccessible} style={styles.accessible} tintColor={Colors.black} />
          <FormToggle
            accessibilityLabel={ownWords.avoidStairs}
            onPress={onToggleAccessibleDirectionsPress}
            value={useAccessibleDirections}
          />
          {showViewTextDirectionsButton && (
            <PressArea onPress={() => setShowsSteps(!showsSteps)} style={styles.stepsButton}>
              <AppImage
                source={showsSteps ? Images.icEyeSlashed : Images.icEye}
                style={styles.eye}
                tintColor={Colors.white1}
              />
              <AppText numberOfLines={1} style={styles.stepsButtonLabel}>
                {text(showsSteps ? 'map_screen_hide_text_directions_label' : 'map_screen_view_text_directions_label')}
              </AppText>
            </PressArea>
          )}
        </View>
      </View>
    </SdkV4MapBaseSheet>
  );
};

/**
 * Stands at module level so that it stays the same component between renders; one created inside
 * the sheet would be a new type each time, and React would mount every rule again.
 */
const StepRule = () => <View style={styles.stepRule} />;

/**
 * `content` has a background of its own because `seeThrough` takes away the one behind it.
 * `startDot` and `destinationRing` are circles only while the radius is half the side, 6 of 12 and
 * 9 of 18, so change these together. `steps` stops growing at a height of 300, after which the
 * list scrolls inside the sheet, and `marginLeft: 'auto'` pushes the steps button to the far end
 * of the options.
 */
const styles = StyleSheet.create({
  // The way stays in sight, and the map can be moved.
  seeThrough: { backgroundColor: Colors.transparent },
  content: { paddingBottom: 20, backgroundColor: ScreenColors.main },
  ends: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 12, paddingHorizontal: SIDE_MARGIN },
  drawing: { width: 18, alignItems: 'center', gap: 2 },
  startDot: {
    width: 12,
    height: 12,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: Colors.dodgerBlue,
    backgroundColor: Colors.white1,
  },
  destinationRing: { width: 18, height: 18, borderWidth: 2, borderRadius: 9, borderColor: Colors.dodgerBlue },
  fields: { flex: 1 },
  destinationField: { marginTop: 20 },
  rule: { height: StyleSheet.hairlineWidth, marginVertical: 20, backgroundColor: Colors.gray20 },
  steps: { maxHeight: 300, marginBottom: 20, borderBottomWidth: 1, borderBottomColor: Colors.gray50 },
  noWay: { ...textStyles.body, padding: SIDE_MARGIN, textAlign: 'center' },
  stepRule: { height: 1, marginHorizontal: SIDE_MARGIN, backgroundColor: Colors.white1 },
  options: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: SIDE_MARGIN },
  accessible: { width: 24, height: 24 },
  stepsButton: {
    width: 170,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginLeft: 'auto',
    paddingHorizontal: 12,
    borderRadius: 30,
    backgroundColor: Colors.gray100,
  },
  eye: { width: 22, height: 22 },
  stepsButtonLabel: { ...fonts.lato.semiBold, fontSize: 14, lineHeight: 18, color: Colors.gray0, flexShrink: 1 },
});
