import { useState } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppImage } from '@/components/image/AppImage';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { runFeatureTask } from '@/navigation/featureTasks';
import type { StoreCarLocationModalProps } from '@/notices/baseModalProps';
import { hideBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { StoreCarLocationActions } from '@/store/storeCarLocation/storeCarLocationSlice';

import { PanelContent } from './PanelContent';
import { panelStyles } from './panelStyles';

interface ChoiceProps {
  label: string;
  icon?: ImageRequireSource;
  isLight?: boolean;
  onPress: () => void;
}

const Choice = ({ label, icon, isLight, onPress }: ChoiceProps) => {
  const contentColor = isLight ? Colors.gray100 : Colors.gray0;
  return (
    <ActionButton
      style={styles.choice}
      color={isLight ? Colors.gray0 : Colors.gray100}
      labelStyle={{ color: contentColor }}
      leftComponent={icon && <AppImage source={icon} style={styles.choiceIcon} tintColor={contentColor} />}
      label={label}
      onPress={onPress}
    />
  );
};

/** What the visitor can do with the saved place of the car: go there, or forget it after a second question. */
export const StoreCarLocationModal = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { item } = useNoticeProps<StoreCarLocationModalProps>();
  const [isConfirming, setIsConfirming] = useState(false);

  const showDirections = () => {
    dispatch(runFeatureTask('showCarLocation'));
    dispatch(hideBaseModal());
  };

  const clearLocation = () => {
    dispatch(StoreCarLocationActions.clear());
    dispatch(hideBaseModal());
  };

  if (isConfirming) {
    return (
      <PanelContent>
        <AppText style={[panelStyles.title, panelStyles.centred]}>
          {text('clear_store_car_location_dialog_title_label')}
        </AppText>
        <View style={styles.choices}>
          <Choice label="Sim" onPress={clearLocation} />
          <Choice label="Não" onPress={() => setIsConfirming(false)} isLight />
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
        <AppText style={[panelStyles.title, styles.serviceTitle]}>{item?.serviceTitle}</AppText>
      </View>
      <View style={styles.choices}>
        <Choice label={text('open_gate_dialog_button_label')} icon={Images.icDirections} onPress={showDirections} />
        <Choice
          label={text('clear_store_car_location_dialog_button')}
          icon={Images.icTrash}
          onPress={() => setIsConfirming(true)}
          isLight
        />
      </View>
    </PanelContent>
  );
};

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
    height: defaultActionButtonHeight,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: Colors.gray100,
  },
  choiceIcon: {
    width: 20,
    height: 20,
    marginRight: 8,
  },
});
