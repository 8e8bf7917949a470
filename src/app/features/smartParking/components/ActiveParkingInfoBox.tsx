/*
 * Draws a box of rows from the props of its parent and adds a retail card part from the store. A
 * config flag decides whether that part exists at all; the user's card number then decides between
 * an offer row inside the box and a banner below it. The hint beside the payment method is masked
 * before it is shown, by a rule picked from the method's label.
 */
import type { ReactNode } from 'react';
import { type ImageRequireSource, StyleSheet, useWindowDimensions, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { usePictureRatio } from '@/components/image/usePictureRatio';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { navigateRovantaLandingPage } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { maskCard, maskMobile } from '../services/paymentMethods';

interface ActiveParkingInfoBoxProps {
  /** Changes who gets the invoice */
  onChangeButtonPress: () => void;
  /**
   * Shows or hides only the edit icon; the invoice row itself stays.
   */
  changeButtonEnable: boolean;
  /**
   * When absent, the car row is still drawn, with an empty label.
   */
  numberPlate?: string;
  billingProfile: string;
  paymentMethod: string;
  /** Mobile number or name of the card, of which only the end shows. */
  displayHint: string;
}

/** What the running session is about: the way to pay, the car, the invoice and the retail card. */
export const ActiveParkingInfoBox = ({
  onChangeButtonPress,
  changeButtonEnable,
  numberPlate,
  billingProfile,
  paymentMethod,
  displayHint,
}: ActiveParkingInfoBoxProps) => {
  const text = useText();
  const { width } = useWindowDimensions();
  // Only a literal true counts, so a missing config or flag hides both the offer and the banner.
  const hasRetailCards = useAppSelector(ConfigSelectors.footfallConfig)?.show_rovanta_feature === true;
  // An empty string counts as no card, as only truthiness is tested below. The invoice row is the
  // last one whenever the offer is not drawn: with the flag off, or with a card present.
  const card = useAppSelector(UserSelectors.user)?.associatedRovantaCardNumber;
  // The method arrives as a translated label, so it is compared with the same translation. The
  // parent must pass exactly that text, or a mobile number would be masked by the rule for cards.
  const isMobile = paymentMethod === text('smart_parking_dashboard_modal_payment_mbway');
  // Takes 32 off the window, so 390 gives 358. The banner gets the same width and lines up with
  // the box.
  const boxWidth = width - 32;

  return (
    <View style={{ width: boxWidth }}>
      <View style={styles.box}>
        <Row icon={Images.icCreditCard} label={paymentMethod}>
          {displayHint !== '' && (
            <AppText style={styles.hint}>{isMobile ? maskMobile(displayHint) : maskCard(displayHint)}</AppText>
          )}
        </Row>
        <Row icon={Images.icCar} label={numberPlate} />
        <Row icon={Images.icMail} isLast={!hasRetailCards || !!card} label={billingProfile}>
          {changeButtonEnable && <IconButton icon={Images.icEdit} onPress={onChangeButtonPress} size={22} />}
        </Row>
        {hasRetailCards && !card && (
          <View style={[styles.row, styles.lastRow, styles.cardOffer]}>
            <AppImage source={Images.icCreditCardOff} style={styles.icon} tintColor={Colors.gray100} />
            <View style={styles.offerTexts}>
              <AppText style={textStyles.row}>{text('smart_parking_active_parking_associate_rovanta_card')}</AppText>
              <PressArea accessibilityRole="link" onPress={navigateRovantaLandingPage}>
                <AppText style={textStyles.link}>
                  {text('smart_parking_active_parking_associate_rovanta_card_associate')}
                </AppText>
              </PressArea>
            </View>
          </View>
        )}
      </View>
      {hasRetailCards && !!card && <CardBanner width={boxWidth} />}
    </View>
  );
};

interface RowProps {
  icon: ImageRequireSource;
  label?: string;
  isLast?: boolean;
  children?: ReactNode;
}

/**
 * The label takes the free width and is cut to one line, which pushes the children to the right
 * end. The last row drops its bottom border, as it would lie right on that of the box.
 */
const Row = ({ icon, label, isLast = false, children }: RowProps) => (
  <View style={[styles.row, isLast && styles.lastRow]}>
    <AppImage source={icon} style={styles.icon} tintColor={Colors.gray100} />
    <AppText numberOfLines={1} style={styles.label}>
      {label}
    </AppText>
    {children}
  </View>
);

/** As high as the picture of the centre makes it. */
const CardBanner = ({ width }: { width: number }) => {
  // The ratio is height over width: at a width of 358, a ratio of 0.25 makes the banner 89.5 high.
  const ratio = usePictureRatio(useStorageUrl('public/assets/banner_rovanta.png'));
  return <AppImage source={Images.icRovaBannerSlim} style={{ width, height: width * ratio, marginTop: 8 }} />;
};

/**
 * The offer's corner radius of 11 is the box's 12 less its border of 1, so the yellow fill follows
 * the inside of the corner.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: Colors.gray20, borderRadius: 12, backgroundColor: Colors.white1 },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray20,
  },
  lastRow: { borderBottomWidth: 0 },
  icon: { width: 24, height: 24 },
  label: { ...textStyles.row, flex: 1 },
  hint: { ...textStyles.label, color: Colors.gray70 },
  cardOffer: {
    paddingVertical: 12,
    borderBottomLeftRadius: 11,
    borderBottomRightRadius: 11,
    backgroundColor: Colors.yellow20,
  },
  offerTexts: { flex: 1, alignItems: 'flex-start', gap: 4 },
});
