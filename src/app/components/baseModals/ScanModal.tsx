/*
 * Shows what scanning receipts is about, with a check box and one button. The tick lives in the
 * component's own state until the button stores it and closes the panel.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FormCheckBox } from '@/components/form/FormCheckBox';
import { Images } from '@/constants/Images';
import { hideBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { PanelButton } from './PanelButton';
import { PanelContent } from './PanelContent';
import { PanelMessage } from './PanelMessage';

/**
 * Names both the field and the check box record inside it, so the two stay the same.
 */
const CHECK_BOX_ID = 'scan_modal_shown_state';

/** Explains receipt scanning, until the visitor ticks that once was enough. */
export const ScanModal = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const [isEnough, setIsEnough] = useState(false);

  // The tick is stored here and not when the box is pressed, so a panel that closes another way
  // stores nothing from here. An unticked box is stored too, as false. The write isn't waited for
  // before the panel closes.
  const handlePress = () => {
    void LocalStorage.setReceiptsScanModalShownState(isEnough);
    dispatch(hideBaseModal());
  };

  return (
    <PanelContent>
      <PanelMessage
        picture={Images.icScan}
        title={text('scan_base_modal_title')}
        description={text('scan_base_modal_description')}
      />
      <FormCheckBox
        style={styles.checkBox}
        id={CHECK_BOX_ID}
        checkbox={{ id: CHECK_BOX_ID, string: text('scan_base_modal_checkbox_label'), links: {} }}
        value={isEnough}
        onPress={() => setIsEnough(!isEnough)}
      />
      <PanelButton label={text('scan_base_modal_button_label')} onPress={handlePress} />
    </PanelContent>
  );
};

const styles = StyleSheet.create({
  checkBox: {
    marginTop: 24,
  },
});
