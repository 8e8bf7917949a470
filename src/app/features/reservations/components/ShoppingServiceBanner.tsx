import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { hasMouse } from '@/platform/mouse';
import { useText } from '@/services/useText';

import { ServiceIcons } from './ServiceIcons';

interface ShoppingServiceBannerProps {
  hasActiveServices: boolean;
  /** At the foot of the screen itself, where no tabs lie below. */
  smartParkingDashboard?: boolean;
}

/** Lies over the foot of its parent while the visitor has something under way, and leads there. */
export const ShoppingServiceBanner = ({ hasActiveServices, smartParkingDashboard }: ShoppingServiceBannerProps) =>
  hasActiveServices && <SetShoppingServiceBanner smartParkingDashboard={smartParkingDashboard} />;

const SetShoppingServiceBanner = ({
  smartParkingDashboard = false,
}: Pick<ShoppingServiceBannerProps, 'smartParkingDashboard'>) => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.panel, { paddingBottom: 8 + (smartParkingDashboard ? bottom : 0) }]}>
      <AppImage source={Images.icActive} style={styles.icon} tintColor={Colors.gray100} />
      <AppText ellipsizeMode="tail" numberOfLines={1} style={styles.label}>
        {text('active_services_banner_label')}
      </AppText>
      <ScrollView
        bounces={false}
        contentContainerStyle={styles.services}
        horizontal
        showsHorizontalScrollIndicator={hasMouse}
        style={styles.row}
      >
        <ServiceIcons />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 8,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.yellow50,
  },
  icon: { width: 20, height: 20 },
  label: { ...textStyles.name, flexShrink: 1 },
  // The height of an icon, so that the bar stays where it is when they arrive.
  row: { flex: 1, height: 44, marginRight: -16 },
  services: { flexGrow: 1, justifyContent: 'flex-end', gap: 16, paddingRight: 16 },
});
