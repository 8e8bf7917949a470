/*
 * Draws a round phone button with a text label to its left, either of which starts a phone call or
 * a WhatsApp chat. The number and the kind of contact come from the configuration, the button's
 * colour from the theme. The parent decides through props whether the label shows and how high the
 * pair stands; the component itself keeps just the label's opacity.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { textStyles } from '@/constants/textStyles';
import { openPhoneLink, openWhatsappLink } from '@/services/links';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { CALL_PHONE_FLOATING_BUTTON_HEIGHT } from '../services/headerVisibility';

interface CallPhoneFloatingButtonProps {
  /** The bar of active bookings stands below. */
  hasService?: boolean;
  isLabelVisible: boolean;
}

/** Calls the centre, or opens a chat with it. For the lower right corner of a tab; no tab has it so far. */
export const CallPhoneFloatingButton = ({ hasService = false, isLabelVisible }: CallPhoneFloatingButtonProps) => {
  const text = useText();
  const { action_color: color } = useAppSelector(ConfigSelectors.themeConfig);
  // Without a configuration the button is still drawn, but `type` is undefined and a press does
  // nothing.
  const { type, phone_number: phoneNumber = '' } = useAppSelector(ConfigSelectors.callPhoneFloatingButtonConfig) ?? {};
  // The initializer makes the value once, and later renders keep it. It starts at its target, so
  // nothing fades when the button first appears.
  const [opacity] = useState(() => new Animated.Value(isLabelVisible ? 1 : 0));

  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: isLabelVisible ? 1 : 0,
      duration: 250,
      useNativeDriver: Platform.OS !== 'web',
    });
    fading.start();
    // If the label is switched off halfway, at an opacity of 0.4 say, the next fade starts from
    // there and takes the full 250 ms to reach 0.
    return () => fading.stop();
  }, [isLabelVisible, opacity]);

  const call = () => {
    if (type === 'phone') void openPhoneLink(phoneNumber);
    if (type === 'whatsapp') void openWhatsappLink(phoneNumber);
  };

  // The row spans its parent's width but for 10 on each side, so "box-none" lets presses on its
  // empty part reach what lies below. A label at opacity 0 would still take presses, hence "none"
  // while it is hidden.
  return (
    <View pointerEvents="box-none" style={[styles.row, { bottom: hasService ? 80 : 10 }]}>
      <Animated.View pointerEvents={isLabelVisible ? 'auto' : 'none'} style={[styles.label, { opacity }]}>
        <PressArea onPress={call}>
          <AppText numberOfLines={2} ellipsizeMode="tail" style={styles.labelText}>
            {text('call_phone_floating_button')}
          </AppText>
        </PressArea>
      </Animated.View>
      <PressArea
        accessibilityLabel={text('call_phone_floating_button')}
        onPress={call}
        style={[styles.button, { backgroundColor: color }]}
      >
        <AppImage source={Images.icPhone} tintColor={Colors.white1} style={styles.icon} />
      </PressArea>
    </View>
  );
};

/**
 * The label shrinks, so a long text is cut after two lines and does not push the button out of the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    right: 10,
    left: 10,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 10,
  },
  label: {
    flexShrink: 1,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 25,
    backgroundColor: Colors.white1,
    ...Shadows.dp4,
  },
  labelText: { ...textStyles.label, color: Colors.gray100 },
  button: {
    width: CALL_PHONE_FLOATING_BUTTON_HEIGHT,
    height: CALL_PHONE_FLOATING_BUTTON_HEIGHT,
    borderRadius: CALL_PHONE_FLOATING_BUTTON_HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
    ...Shadows.dp4,
  },
  icon: { width: 24, height: 24 },
});
