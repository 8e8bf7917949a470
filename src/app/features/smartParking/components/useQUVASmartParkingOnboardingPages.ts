import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

const pictures = [
  Images.imgSmartParkingOnboardingPage1,
  Images.imgSmartParkingOnboardingPage2,
  Images.imgSmartParkingOnboardingPage3,
];

/** The pages of the introduction; the last one is about the retail card, where the centre has it. */
export const useQUVASmartParkingOnboardingPages = () => {
  const text = useText();
  const hasRetailCard = useAppSelector(ConfigSelectors.footfallConfig)?.show_rovanta_feature === true;

  return pictures.slice(0, hasRetailCard ? 3 : 2).map((image, index) => ({
    image,
    title: text(`quva_smart_parking_onboarding_screen_page_${index + 1}_title_label`),
    description: text(`quva_smart_parking_onboarding_screen_page_${index + 1}_description_label`),
  }));
};
