import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Images } from '@/constants/Images';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';

/** The eye of a password field; nothing for other fields. A password starts masked. */
export const usePasswordEye = (isPasswordField: boolean | undefined) => {
  const [isShown, setIsShown] = useState(false);

  if (!isPasswordField) return {};
  return {
    secureTextEntry: !isShown,
    RightComponent: (
      <TouchableOpacity
        accessibilityRole="switch"
        aria-checked={isShown}
        activeOpacity={defaultActionButtonActiveOpacity}
        hitSlop={12}
        onPress={() => setIsShown(!isShown)}
        style={styles.container}
        testID="password-eye"
      >
        <AppImage
          source={isShown ? Images.icPasswordMaskDisabled : Images.icPasswordMaskEnabled}
          style={styles.icon}
        />
      </TouchableOpacity>
    ),
  };
};

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingLeft: 16 },
  icon: { width: 22, height: 22 },
});
