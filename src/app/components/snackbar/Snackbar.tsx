/*
 * Shows one notice at a time, with text and type from the store or from props, and runs its cycle:
 * slide in, stay, slide out, then report the end to the store. The cycle begins when the local
 * `isShown` or the store's `isVisible` is true, and is broken off when both are false or the
 * component goes. Only a screen's own notice is moved by the animation; for the app's it serves as
 * a clock.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  type ImageRequireSource,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/buttons/IconButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { useAnnouncement } from '@/components/text/useAnnouncement';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';
import { currentNotice, endNotice, hideSnackbar, SNACKBAR_SLIDE_MS, SNACKBAR_STAY_MS } from '@/notices/snackbar';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SnackbarSelectors } from '@/store/snackbar/snackbarSlice';

interface Look {
  background: string;
  border: string;
  content: string;
  icon: ImageRequireSource;
}

/**
 * A type without an entry is drawn without colours of its own, and without an icon unless
 * `customIcon` gives one.
 */
const looks: Partial<Record<AlertType, Look>> = {
  [AlertType.ERROR]: {
    background: Colors.pink10,
    border: Colors.pink20,
    content: Colors.pink60,
    icon: Images.icInfo,
  },
  [AlertType.SUCCESS]: {
    background: Colors.green10,
    border: Colors.green20,
    content: Colors.green80,
    icon: Images.icCheck,
  },
};

/** In browsers the whole notice is an alert, and would be heard twice. */
const liveRegion = Platform.OS === 'web' ? undefined : 'polite';

interface SnackbarProps {
  /** Makes the notice a screen's own: it slides in when it is mounted, stays a while and slides out. */
  customMessage?: string;
  customType?: AlertType;
  customIsPressDisable?: boolean;
  /** Takes the place of the type's icon. */
  customIcon?: ImageRequireSource;
  /** Of a screen's own notice: its close button was pressed. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The short notice at the foot of the screen: the app's, or with a message of its own a screen's. */
export const Snackbar = ({
  customMessage,
  customType,
  customIsPressDisable,
  customIcon,
  onClose,
  style,
}: SnackbarProps) => {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const storedMessage = useAppSelector(SnackbarSelectors.message);
  const storedType = useAppSelector(SnackbarSelectors.type);
  const storedIsPressDisable = useAppSelector(SnackbarSelectors.isPressDisable);
  const title = useAppSelector(SnackbarSelectors.title);
  const isVisible = useAppSelector(SnackbarSelectors.isVisible);
  // An empty string counts as a message of its own; null and undefined leave the place to the
  // store's.
  const isLocal = customMessage !== undefined && customMessage !== null;
  // Set from the props at mounting only: a message passed later does not turn it true. The close
  // button alone makes it false, so a notice that has slid out stays mounted below its place.
  const [isShown, setIsShown] = useState(isLocal);
  /** 0 below its place, 1 in place, -1 gone down again. */
  const [position] = useState(() => new Animated.Value(0));
  // Stays true when an app notice arrives during a screen's own, so the effect does not start
  // over.
  const isInCycle = isShown || isVisible;

  useEffect(() => {
    if (!isInCycle) {
      return undefined;
    }
    // Taken at the start, so that the end of this cycle names the notice it began with and not a
    // later one.
    const notice = currentNotice();
    const slideTo = (toValue: number) =>
      Animated.timing(position, { toValue, duration: SNACKBAR_SLIDE_MS, useNativeDriver: Platform.OS !== 'web' });
    const slideIn = slideTo(1);
    const slideOut = slideTo(-1);
    let timer: ReturnType<typeof setTimeout> | undefined;
    // A stopped animation also runs its callback, with `finished` false; then no stay may begin.
    slideIn.start(({ finished: isIn }) => {
      if (isIn) {
        timer = setTimeout(
          () => slideOut.start(({ finished: isOut }) => isOut && dispatch(endNotice(notice))),
          SNACKBAR_STAY_MS,
        );
      }
    });
    // Closing or unmounting can come in any phase, so each one is stopped. The slide in goes
    // first, before the timer that it may set is cleared.
    return () => {
      slideIn.stop();
      clearTimeout(timer);
      slideOut.stop();
    };
  }, [isInCycle, position, dispatch]);

  const message = isLocal ? customMessage : storedMessage;
  // A missing title leaves no stray comma: "Not saved" and "Try again" give "Not saved, Try
  // again", the message alone just itself. As a hook it has to stand above the early return.
  useAnnouncement(isInCycle ? [title, message].filter(Boolean).join(', ') : undefined);

  if (!isInCycle) {
    return null;
  }

  const closeOwn = () => {
    setIsShown(false);
    onClose?.();
  };

  // Without `customType` a screen's own notice takes the type in the store.
  const type = customType ?? storedType;
  const look = type && looks[type];
  const icon = customIcon ?? look?.icon;
  const textColor = look && { color: look.content };
  // On mounting it comes up from 75 below and later leaves to 150 below; halfway in, at 0.5, it
  // stands 37.5 low.
  const translateY = position.interpolate({ inputRange: [-1, 0, 1], outputRange: [150, 75, 0] });

  return (
    <Animated.View
      style={[
        styles.container,
        { marginBottom: insets.bottom + 15 },
        isShown && { transform: [{ translateY }] },
        style,
      ]}
      role="alert"
    >
      <PressArea
        // As one element for screen readers it would hide its close button from them.
        accessible={false}
        accessibilityRole={undefined}
        style={[styles.row, look && { backgroundColor: look.background, borderColor: look.border }]}
        activeOpacity={(customIsPressDisable ?? storedIsPressDisable) ? 1 : defaultActionButtonActiveOpacity}
      >
        {icon && <AppImage source={icon} style={styles.icon} tintColor={look?.content} />}
        <View accessible accessibilityLiveRegion={liveRegion} style={styles.texts}>
          {!!title && <AppText style={[styles.title, textColor]}>{title}</AppText>}
          <AppText style={[title ? styles.messageUnderTitle : styles.message, textColor]}>{message}</AppText>
        </View>
        <IconButton
          icon={Images.icClose}
          size={14}
          color={look?.content}
          onPress={() => (isLocal ? closeOwn() : dispatch(hideSnackbar()))}
          style={styles.close}
          testID="snackbar-close"
        />
      </PressArea>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 20,
    bottom: 0,
    width: '90%',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.transparent,
  },
  icon: {
    width: 20,
    height: 20,
  },
  close: {
    margin: 3,
  },
  texts: {
    flex: 1,
  },
  title: {
    ...fonts.lato.bold,
    fontSize: 15,
    lineHeight: 20,
  },
  messageUnderTitle: {
    ...fonts.lato.medium,
    fontSize: 12,
    lineHeight: 16,
  },
  message: {
    ...fonts.lato.medium,
    fontSize: 14,
    lineHeight: 18,
  },
});
