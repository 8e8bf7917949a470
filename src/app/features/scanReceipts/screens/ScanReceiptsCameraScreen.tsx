/*
 * Obtains a receipt from the camera, the gallery or the file picker and sends all three through
 * handOver. That function opens the form with the campaign and the filled form received in the
 * route parameters, or drops the picture if this screen is no longer the current route. A
 * photograph is also kept as takenUri, which replaces the live camera and its tools with the
 * still. Refs hold the camera handle and the lock on the shutter, as neither has to cause a
 * render.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { BaseCamera } from '@/components/camera/BaseCamera';
import { BaseQRCodeCameraMarker } from '@/components/camera/BaseQRCodeCameraMarker';
import { AppImage } from '@/components/image/AppImage';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { SIDE_MARGIN } from '@/constants/spacing';
import { navigateScanReceiptsFormFromCamera } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showScanBaseModal } from '@/notices/baseModals';
import { handlePickFileOrPhoto, pickMediaFromGallery } from '@/notices/mediaPickers';
import type { CameraHandle } from '@/platform/camera';
import { pickedFiles } from '@/platform/pickedFiles';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { GalleryFilesPickerModal } from '../components/GalleryFilesPickerModal';

/** Enough to read a receipt, and quickly sent. */
const PICTURE_QUALITY = 0.1;

/** Gets the receipt: a photograph, a picture of the library or a file. It goes back to the form. */
const ScanReceiptsCameraScreen = () => {
  // Identifies this very instance of the route, so a second camera screen opened later isn't
  // mistaken for this one.
  const { key } = useRoute();
  const { campaignConfig, filledForm } = useScreenParams<'ScanReceiptsCamera'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { top, bottom } = useSafeAreaInsets();
  const camera = useRef<CameraHandle>(null);
  // A ref changes at once, whereas state would change with the next render and let a quick second
  // press through.
  const isTaking = useRef(false);
  /** The photograph just taken; without one the camera is on. */
  const [takenUri, setTakenUri] = useState<string>();
  const [isPickerVisible, setIsPickerVisible] = useState(false);

  // The stored state is read asynchronously, so the visitor may be gone when it arrives; the flag
  // keeps the modal from appearing over another screen.
  useEffect(() => {
    let isMounted = true;
    void LocalStorage.getReceiptsScanModaShownState().then((isEnough) => {
      if (isMounted && !isEnough) dispatch(showScanBaseModal());
    });
    return () => {
      isMounted = false;
    };
  }, [dispatch]);

  /** Who has left before the picture is there sends no receipt. */
  const isInView = () => navigationService.getCurrentRoute()?.key === key;
  // The type comes from the file picker alone: the gallery callback passes just the address, and
  // so does takePicture. On the way out the picture is forgotten here, since no form will take it
  // over.
  const handOver = (pictureUri: string, type?: string) => {
    if (isInView()) navigateScanReceiptsFormFromCamera({ campaignConfig, filledForm, pictureUri, type });
    else pickedFiles.forget(pictureUri);
  };

  // The lock is set before the first await and released in `finally`, which also runs after the
  // early return and after an error. A press that brought no picture therefore doesn't block the
  // shutter for good.
  const takePicture = async () => {
    if (isTaking.current) return;
    isTaking.current = true;
    try {
      // Without a camera handle this gives undefined, and the press ends without effect.
      const picture = await camera.current?.takePicture({ quality: PICTURE_QUALITY });
      if (!picture) return;
      // Has to come before handOver, which navigates: afterwards this route would no longer be in
      // view and the still would not be set.
      if (isInView()) setTakenUri(picture.uri);
      // Called even when the screen is out of view, because handOver is what forgets the file
      // then.
      handOver(picture.uri);
    } catch {
      // The camera has no picture yet; the next press may have more luck.
    } finally {
      isTaking.current = false;
    }
  };

  // Returning true ends the press here; false lets it go on to the next handler. With a still on
  // show, the first press just brings the camera back.
  const handleBackPress = () => {
    if (takenUri) {
      setTakenUri(undefined);
      return true;
    }
    // The press goes on and closes the form too: it has nothing to show without a receipt. A form in a tab stays.
    navigationService.goBack();
    // Asked after goBack, so it describes the stack as it is without this screen.
    return !navigationService.isInStack('ScanReceiptsForm');
  };

  // The tools let touches through between their buttons. Gallery pictures are picked with the same
  // quality as photographs are taken.
  return (
    <>
      <AndroidBackHandlerWithNavigationListener onBackPress={handleBackPress} />
      <BaseCamera
        cameraRef={(handle) => {
          // Follows the camera as it comes and goes: the handle is replaced here whenever
          // BaseCamera reports one.
          camera.current = handle;
        }}
        headerBarTitle={text('scan_receipts_screen_header_label')}
        overrideRenderCamera={!takenUri}
      >
        {takenUri ? (
          <AppImage source={{ uri: takenUri }} style={StyleSheet.absoluteFill} />
        ) : (
          <View style={[styles.tools, { paddingTop: top + 100, paddingBottom: bottom + 40 }]} pointerEvents="box-none">
            <BaseQRCodeCameraMarker
              label={text('scan_receipts_camera_screen_instructions_label')}
              style={styles.frame}
            />
            <View style={styles.buttons}>
              <PressArea
                accessibilityLabel={text('media_picker_modal_files_button')}
                onPress={() => setIsPickerVisible(true)}
                style={styles.upload}
              >
                <AppImage source={Images.icFileUpload} style={styles.icon} tintColor={Colors.white1} />
              </PressArea>
              <PressArea
                accessibilityLabel={text('scan_receipts_screen_header_label')}
                onPress={() => void takePicture()}
                style={styles.shutter}
                testID="shutter"
              >
                <View style={styles.disc}>
                  <AppImage source={Images.icCamera} style={styles.icon} tintColor={Colors.gray100} />
                </View>
              </PressArea>
            </View>
          </View>
        )}
      </BaseCamera>
      <BottomSheet isVisible={isPickerVisible} title="" onClosePress={() => setIsPickerVisible(false)}>
        <GalleryFilesPickerModal
          onFilesPress={() => void handlePickFileOrPhoto(handOver)}
          onGalleryPress={() => void dispatch(pickMediaFromGallery('photo', PICTURE_QUALITY, (uri) => handOver(uri)))}
        />
      </BottomSheet>
    </>
  );
};

/**
 * The upload button is placed absolutely at the left margin, so it takes no room and the shutter
 * stays centred across the row.
 */
const styles = StyleSheet.create({
  tools: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  frame: { flex: 1 },
  buttons: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 40,
    paddingHorizontal: SIDE_MARGIN,
  },
  upload: {
    position: 'absolute',
    left: SIDE_MARGIN,
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.white1_20Pct,
  },
  shutter: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 30,
    borderColor: Colors.white1,
  },
  disc: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: Colors.white1,
  },
  icon: { width: 24, height: 24 },
});

export default ScanReceiptsCameraScreen;
