/*
 * Draws the bar with the people and car park statuses side by side and, at its right end, the
 * arrow that leads to the visit plan. The footfall config decides which of the three appear, while
 * the levels themselves come from the data slice. A press on a status sends its flag to a thunk,
 * which reads the texts from the store and opens either the legend dialog or the one for missing
 * data. Props can still the whole bar, so that another screen can show it as a picture.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import type { FootfallDialogType } from '@/notices/dialogProps';
import { showFootfallMessageDialog, showMessageDialog } from '@/notices/dialogs';
import { getText, useText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { DataSelectors, type FootfallFlag } from '@/store/data/dataSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ShoppingSelectors } from '@/store/shopping/shoppingSlice';

import { planYourVisitActions } from '../store/planYourVisitActions';
import { FootfallStatus } from './FootfallStatus';

interface FootfallBannerProps {
  /** Shows it as a picture of itself. */
  disableInterations?: boolean;
  /**
   * Takes away the arrow but not its 45 wide box, so the statuses keep the same room.
   */
  hideNavigateButton?: boolean;
  hideIfShoppingIsClosed?: boolean;
}

/**
 * GRAY is left out on purpose of the check below: it, like a flag not listed here, leads to the
 * dialog for missing data.
 */
const levels: readonly FootfallFlag[] = ['GREEN', 'ORANGE', 'RED'];

/** What the levels mean, or that there is none to tell of. */
const explainFlag =
  (type: FootfallDialogType, flag: FootfallFlag): StoreTask<void> =>
  (dispatch, getState) => {
    // A thunk cannot call hooks, so the texts are read from the state at the moment of the press.
    // For type 'cars' the title key becomes footfall_banner_cars_dialog_title_label.
    const text = (name: string) => getText(getState(), `footfall_banner_${name}`);
    const title = text(`${type}_dialog_title_label`);
    dispatch(
      levels.includes(flag)
        ? showFootfallMessageDialog(
            title,
            text(`${type}_dialog_description_label`),
            type,
            text(`${type}_dialog_button`),
          )
        : showMessageDialog(title, text('no_data_dialog_description_label'), text('no_data_dialog_button')),
    );
  };

/** How busy the centre and its car park are now, and the way to when they usually are. */
export const FootfallBanner = ({
  disableInterations = false,
  hideNavigateButton = false,
  hideIfShoppingIsClosed = true,
}: FootfallBannerProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const config = useAppSelector(ConfigSelectors.footfallConfig);
  const peopleFlag = useAppSelector(DataSelectors.footfallPeopleFlag);
  const carsFlag = useAppSelector(DataSelectors.footfallCarsFlag);
  const isOpen = useAppSelector(ShoppingSelectors.isOpen);
  // Must stay below the hooks: React needs the same hooks in the same order on each render, also
  // when the centre opens or closes in between.
  if (hideIfShoppingIsClosed && !isOpen) return null;

  // Without a handler FootfallStatus draws a plain view, so a still banner has no pressable
  // statuses.
  const renderStatus = (type: FootfallDialogType, flag: FootfallFlag) => (
    <View style={styles.column}>
      <FootfallStatus
        type={type}
        flag={flag}
        showIcon
        onPress={disableInterations ? undefined : (pressed) => dispatch(explainFlag(type, pressed))}
      />
    </View>
  );
  const arrow = <AppImage source={Images.icArrowNext} style={styles.arrow} tintColor={Colors.white1} />;

  // The arrow has three outcomes: an empty box when the config or the caller leaves it out, a bare
  // arrow when only interactions are off, and otherwise a button. While there is no config, just
  // the bar and the empty box are drawn.
  return (
    <View style={styles.bar}>
      <View style={styles.statuses}>
        {config?.show_people_footfall && renderStatus('people', peopleFlag)}
        {config?.show_cars_footfall && renderStatus('cars', carsFlag)}
      </View>
      {!config?.show_plan_your_visit_button || hideNavigateButton || disableInterations ? (
        <View style={styles.button}>{config?.show_plan_your_visit_button && !hideNavigateButton ? arrow : null}</View>
      ) : (
        <PressArea
          accessibilityLabel={text('plan_your_visit_screen_header_bar')}
          onPress={() => dispatch(planYourVisitActions.navigatePlanYourVisitDetails())}
          style={styles.button}
        >
          {arrow}
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 45,
    paddingLeft: 20,
    paddingRight: 8,
    backgroundColor: Colors.mineShaft1,
  },
  statuses: { flex: 1, flexDirection: 'row', gap: 6 },
  column: { flex: 1, alignItems: 'center' },
  button: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 10, height: 16 },
});
