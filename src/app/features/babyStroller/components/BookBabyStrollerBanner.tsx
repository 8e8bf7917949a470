/*
 * Draws a pressable row whose text and counter depend on how many pushchairs the store holds as
 * borrowed. The count comes from the automated locks slice and the icon's tint from the theme
 * configuration. A press dispatches startBookBabyStrollerFlowFromInside, which chooses between
 * onboarding, sign-in and camera.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { commonStyles } from '@/constants/banner';
import { fonts } from '@/constants/fonts';
import { textForCount } from '@/services/textForCount';
import { useText } from '@/services/useText';
import { AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { startBookBabyStrollerFlowFromInside } from '../store/bookBabyStrollerActions';

/** Leads to the pushchairs, and counts those that the visitor has borrowed. */
export const BookBabyStrollerBanner = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Selecting the length and not the list leaves a plain number to compare: a store change that
  // keeps the count at 2 does not by itself redraw the banner.
  const count = useAppSelector((state) => AutomatedLocksSelectors.babyStrollers(state).length);
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);

  // The counter is tested with count > 0 and not with count alone: at 0 the latter would leave the
  // number 0 as a child outside a text element, which React Native rejects.
  return (
    <PressArea
      onPress={() => void dispatch(startBookBabyStrollerFlowFromInside())}
      style={[commonStyles.mainContainer, commonStyles.mainContainerShadow, styles.row]}
    >
      <AppImage source={Images.icBabyStroller} style={commonStyles.icon} tintColor={color} />
      <AppText ellipsizeMode="tail" numberOfLines={2} style={[commonStyles.label, styles.label]}>
        {count > 0
          ? textForCount(text, 'book_baby_stroller_banner_booked_title_label', count)
          : text('book_baby_stroller_banner_no_booked_title_label')}
      </AppText>
      {count > 0 && (
        <View style={styles.counter}>
          <AppText numberOfLines={1} style={styles.count}>
            {count}
          </AppText>
        </View>
      )}
      <AppImage source={Images.icArrowNext} style={commonStyles.arrowIcon} tintColor={Colors.black} />
    </PressArea>
  );
};

/**
 * The radius 14.5 is half of the side 29, which makes the counter a circle.
 */
const styles = StyleSheet.create({
  row: { gap: 10, paddingLeft: 20, paddingRight: 30 },
  label: { color: Colors.black },
  counter: {
    width: 29,
    height: 29,
    borderRadius: 14.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.mineShaft2,
  },
  count: { ...fonts.lato.bold, fontSize: 11, lineHeight: 13, textAlign: 'center', color: Colors.white1 },
});
