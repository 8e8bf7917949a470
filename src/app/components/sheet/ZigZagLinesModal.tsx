/*
 * Puts its children on a white body between two toothed bands and lets `BottomModal` slide the
 * whole in and out. It keeps no state: `onModalClose` only reports the press on the close button,
 * and the caller ends the showing by turning `isVisible` false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { BottomModal } from '@/components/sheet/BottomModal';
import { ZIGZAG_LINES_HEIGHT, ZigZagLines } from '@/components/sheet/ZigZagLines';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';

interface ZigZagLinesModalProps {
  isVisible: boolean;
  onModalClose?: () => void;
  /** The close button shows unless this is true. */
  showClose?: boolean;
  children?: ReactNode;
}

/** Modal that looks like a torn-off ticket. */
export const ZigZagLinesModal = ({ isVisible, onModalClose, showClose, children }: ZigZagLinesModalProps) => {
  const { width } = useWindowDimensions();
  // The teeth are computed for the whole window, while the margins of 20 on both sides make the
  // place narrower: of 390, 350 show and the band cuts off the rest.
  const edge = { width, height: ZIGZAG_LINES_HEIGHT, color: Colors.white1, backgroundColor: Colors.transparent };

  // No backdrop or back action is handed on, so neither closes the ticket.
  return (
    <BottomModal isVisible={isVisible} style={styles.modal}>
      <SafeAreaView style={styles.container}>
        {!showClose && (
          <HeaderBarButton
            icon={Images.icClose}
            iconColor={Colors.white1}
            iconSize={14}
            onPress={onModalClose}
            style={styles.closeButton}
            testID="sheet-close"
          />
        )}
        <View style={styles.ticket}>
          <ZigZagLines {...edge} position="top" />
          <View style={styles.body}>{children}</View>
          <ZigZagLines {...edge} position="bottom" />
        </View>
      </SafeAreaView>
    </BottomModal>
  );
};

/**
 * The close button ends at 15 + 40 = 55, above the ticket's margin of 70.
 */
const styles = StyleSheet.create({
  modal: { marginHorizontal: 20 },
  container: {
    marginBottom: 80,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: Colors.transparent,
  },
  closeButton: {
    position: 'absolute',
    top: 15,
    right: 0,
    width: 40,
    height: 40,
  },
  ticket: { marginTop: 70 },
  body: { backgroundColor: Colors.white1 },
});
