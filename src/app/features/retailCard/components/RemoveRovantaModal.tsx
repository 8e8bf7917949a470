/*
 * Shows the question, its button and a loading layer as the content of a sheet. It holds no state:
 * the owner opens and closes the sheet, does the removing in `onPress` and reports progress
 * through `isLoading`.
 */
import { StyleSheet } from 'react-native';

import { PanelButton } from '@/components/baseModals/PanelButton';
import { PanelContent } from '@/components/baseModals/PanelContent';
import { PanelMessage } from '@/components/baseModals/PanelMessage';
import { Loading } from '@/components/loading/Loading';
import { ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { useText } from '@/services/useText';

interface RemoveRovantaModalProps {
  /**
   * Nothing is closed here after the press, so the caller has to do that itself.
   */
  onPress: () => void;
  isLoading: boolean;
}

/** Asks once more before the card is taken off the account. */
export const RemoveRovantaModal = ({ onPress, isLoading }: RemoveRovantaModalProps) => {
  const text = useText();

  return (
    <PanelContent>
      <PanelMessage picture={Images.icInfo} pictureSize={72} title={text('rovanta_card_remove_modal_title_label')} />
      <PanelButton label={text('rovanta_card_remove_modal_button_label')} onPress={onPress} />
      <Loading animateShowing={false} handleAndroidBackPress={false} show={isLoading} style={styles.loading} />
    </PanelContent>
  );
};

/**
 * The background colour comes after the spread and so wins over one in the shared style.
 */
const styles = StyleSheet.create({
  loading: { ...loadingPlaceholderStyle, backgroundColor: ScreenColors.main },
});
