/*
 * Lays instructions, a marker and one button over a camera that reads QR codes. The parent owns
 * the state: it gets each code through onQRCodeScan and answers by switching between 'scan' and
 * 'validated', which exchanges the words and the button and shows or hides the marker. The camera
 * itself stays mounted through both states.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BaseQRCodeCamera } from '@/components/camera/BaseQRCodeCamera';
import { BaseQRCodeCameraMarker } from '@/components/camera/BaseQRCodeCameraMarker';
import { baseQRCodeCameraStyles } from '@/components/camera/baseQRCodeCameraStyles';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { LoyaltyActionButton } from './LoyaltyActionButton';

interface LoyaltyShopkeeperCameraScreenProps {
  /** Looking for a code, or holding one that can be used. */
  state: 'scan' | 'validated';
  headerBarTitle: string;
  /**
   * Shown only while scanning, in two lines at most.
   */
  scanLabel: string;
  /**
   * Handed to the camera in both states, so it is up to the parent what a code means that arrives
   * while one is already held.
   */
  onQRCodeScan: (code: string) => void;
  onEnterCodePress: () => void;
  /**
   * Offered only in the state 'validated', in the place where scanning offers to enter a code by
   * hand.
   */
  onNextPress: () => void;
}

/** Reads the codes of customers' coupons. */
export const LoyaltyShopkeeperCameraScreen = ({
  state,
  headerBarTitle,
  scanLabel,
  onQRCodeScan,
  onEnterCodePress,
  onNextPress,
}: LoyaltyShopkeeperCameraScreenProps) => {
  const text = useText();
  const { top } = useSafeAreaInsets();
  const color = useAppSelector((store) => ConfigSelectors.themeConfig(store).action_color);
  const isValidated = state === 'validated';

  // The camera counts the time between two codes anew for every other function.
  const latest = useRef(onQRCodeScan);
  // Without a list of dependencies this runs after every render, so the ref holds the newest
  // handler along with the props and state it closes over.
  useEffect(() => {
    latest.current = onQRCodeScan;
  });
  // The initialiser runs once, so the camera gets the same function for as long as the screen
  // lives. Passing onQRCodeScan directly would start the camera's count again whenever the parent
  // renders with a new function.
  const [passOn] = useState(() => (code: string) => latest.current(code));

  // With box-none the container takes no touches itself: its buttons can be pressed, and the rest
  // goes through to what lies below. It starts under the header bar and the safe area.
  return (
    <BaseQRCodeCamera headerBarTitle={headerBarTitle} onQRCodeScan={passOn}>
      <View
        pointerEvents="box-none"
        style={[baseQRCodeCameraStyles.instructionsContainer, { top: headerBarHeight + top }]}
      >
        <View style={styles.words}>
          {isValidated ? (
            <View style={styles.validated}>
              <View style={styles.disc}>
                <AppImage source={Images.icQrCodeCheck} style={styles.check} tintColor={color} />
              </View>
              <AppText numberOfLines={1} style={[styles.label, styles.capitals]}>
                {text('loyalty_shopkeeper_camera_screen_validated_label')}
              </AppText>
            </View>
          ) : (
            <AppText numberOfLines={2} style={styles.label}>
              {scanLabel}
            </AppText>
          )}
        </View>
        <BaseQRCodeCameraMarker show={!isValidated} />
        {isValidated ? (
          <LoyaltyActionButton
            label={text('loyalty_shopkeeper_camera_screen_next_button')}
            onPress={onNextPress}
            style={styles.button}
          />
        ) : (
          <LoyaltyActionButton
            label={text('loyalty_shopkeeper_camera_screen_enter_qr_code_button')}
            labelStyle={styles.enterLabel}
            onPress={onEnterCodePress}
            style={[styles.button, styles.enter]}
          />
        )}
      </View>
    </BaseQRCodeCamera>
  );
};

/**
 * The words have a fixed height of 60, so the marker and the button keep their places when one or
 * two lines give way to the disc with its check mark. The transparent background of 'enter'
 * replaces the action colour, because LoyaltyActionButton applies the given style last.
 */
const styles = StyleSheet.create({
  words: { justifyContent: 'center', height: 60, paddingHorizontal: 32 },
  label: { ...textStyles.subject, color: Colors.white1, textAlign: 'center' },
  capitals: { textTransform: 'uppercase' },
  validated: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: Colors.white1,
  },
  check: { width: 14, height: 14 },
  button: { minWidth: 260 },
  enter: { backgroundColor: Colors.transparent },
  enterLabel: { textDecorationLine: 'underline' },
});
