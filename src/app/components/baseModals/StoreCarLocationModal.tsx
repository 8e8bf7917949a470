/*
 * Offers two ways on from the saved place of the car, in one panel with two faces. The first shows
 * the service's icon and title above the buttons for directions and for clearing. Clearing only
 * turns the panel to its second face, a yes or no question, and the store is changed after a yes.
 * Both finished actions close the panel, while a no leads back to the first face.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { runFeatureTask } from '@/navigation/featureTasks';
import type { StoreCarLocationModalProps } from '@/notices/baseModalProps';
import { hideBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { StoreCarLocationActions } from '@/store/storeCarLocation/storeCarLocationSlice';

import { PanelContent } from './PanelContent';
import { panelStyles } from './panelStyles';

/** What the visitor can do with the saved place of the car: go there, or forget it after a second question. */
export const StoreCarLocationModal = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // The item may be absent, so the first face reads its fields with `?.` and still draws its
  // buttons without one.
  const { item } = useNoticeProps<StoreCarLocationModalProps>();
  // Local to the panel, so each newly mounted one starts with the two choices and not with the
  // question.
  const [isConfirming, setIsConfirming] = useState(false);

  // Starts the task and closes the panel at once, without waiting for the task's outcome.
  const showDirections = () => {
    void dispatch(runFeatureTask('showCarLocation'));
    dispatch(hideBaseModal());
  };

  const clearLocation = () => {
    dispatch(StoreCarLocationActions.clear());
    dispatch(hideBaseModal());
  };

  // This early return has to stay below the hooks: React needs the same hooks in the same order on
  // both faces.
  if (isConfirming) {
    return (
      <PanelContent>
        <AppText accessibilityRole="header" style={[panelStyles.title, panelStyles.centred]}>
          {text('clear_store_car_location_dialog_title_label')}
        </AppText>
        <View style={styles.choices}>
          <MainButton label={ownWords.yes} onPress={clearLocation} style={styles.choice} />
          <MainButton
            label={ownWords.no}
            look="outlined"
            onPress={() => setIsConfirming(false)}
            style={styles.choice}
          />
        </View>
      </PanelContent>
    );
  }

  return (
    <PanelContent>
      <View style={styles.titleRow}>
        <ImageOrSvg
          url={item?.icon ?? ''}
          imageStyle={styles.serviceIcon}
          svgWidth={32}
          svgHeight={32}
          tintColor={Colors.gray100}
        />
        <AppText accessibilityRole="header" style={[panelStyles.title, styles.serviceTitle]}>
          {item?.serviceTitle}
        </AppText>
      </View>
      <View style={styles.choices}>
        <MainButton
          icon={Images.icDirections}
          label={text('open_gate_dialog_button_label')}
          onPress={showDirections}
          style={styles.choice}
        />
        <MainButton
          icon={Images.icTrash}
          label={text('clear_store_car_location_dialog_button')}
          look="outlined"
          onPress={() => setIsConfirming(true)}
          style={styles.choice}
        />
      </View>
    </PanelContent>
  );
};

/**
 * Both faces share `choices` and `choice`: `flex: 1` gives the two buttons equal widths. The
 * padding of 8 replaces the 16 of `BaseButton`, which leaves more room for the one-line labels.
 * `flexShrink` lets a long service title wrap beside the icon.
 */
const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  serviceIcon: {
    width: 32,
    height: 32,
  },
  serviceTitle: {
    flexShrink: 1,
  },
  choices: {
    flexDirection: 'row',
    gap: 12,
    marginTop: 24,
  },
  choice: {
    flex: 1,
    paddingHorizontal: 8,
  },
});
