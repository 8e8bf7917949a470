import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

import { PulsingCircle } from './PulsingCircle';

interface ShoppingServicesStatusProps {
  color: string;
  /** How many bookings run. */
  value: number;
  isQuickAccessCard?: boolean;
  /** At the lower right corner of its card; without it at the upper left. */
  isExlusiveContentService?: boolean;
}

/** Counter on the corner of a card, which pulses as long as something runs. */
export const ShoppingServicesStatus = memo(function ShoppingServicesStatus({
  color,
  value,
  isExlusiveContentService,
}: ShoppingServicesStatusProps) {
  return (
    <View pointerEvents="none" style={[styles.box, isExlusiveContentService ? styles.lowerRight : styles.upperLeft]}>
      <PulsingCircle color={color}>
        <AppText style={styles.value}>{value}</AppText>
      </PulsingCircle>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { position: 'absolute', width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  upperLeft: { top: 0, left: 0 },
  lowerRight: { right: 0, bottom: -8 },
  value: { ...fonts.lato.bold, fontSize: 13, lineHeight: 16, color: Colors.white1 },
});
