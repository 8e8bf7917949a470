/*
 * Links each kind of feedback to the text key under which its form's address is found, so the
 * addresses live among the translations and not in the code. Most kinds are members of
 * `QUVAConfigType`; the car location and the baby stroller are plain strings added by
 * `FeedbackModalProps`. The record is partial, so a lookup can give undefined and callers have to
 * check for it.
 */
import { QUVAConfigType } from '@/store/config/configTypes';

import type { FeedbackModalProps } from './baseModalProps';

/**
 * Shared by the five personal shopper kinds, which therefore lead to one form.
 */
const personalShopperKey = 'quva_personal_shopper_feedback_link';

/** Text keys whose values are the addresses of the feedback forms. A kind without one is not asked about. */
export const feedbackAddressKeys: Partial<Record<FeedbackModalProps['quvaConfigType'], string>> = {
  [QUVAConfigType.MEETING_PODS]: 'quva_meeting_pods_feedback_link',
  [QUVAConfigType.CO_WORKING]: 'quva_co_working_feedback_link',
  [QUVAConfigType.PARKING_SPOT]: 'quva_parking_spot_feedback_link',
  [QUVAConfigType.CYCLING_HUB]: 'quva_cycling_hub_feedback_link',
  [QUVAConfigType.SMART_PARKING]: 'quva_smart_parking_feedback_link',
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY]: personalShopperKey,
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE]: personalShopperKey,
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING]: personalShopperKey,
  [QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS]: personalShopperKey,
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM]: personalShopperKey,
  [QUVAConfigType.HOSPITAL_TEDDORA]: 'quva_hospital_teddora_feedback_link',
  [QUVAConfigType.OBRU]: 'quva_obru_feedback_link',
  CAR_LOCATION: 'quva_save_car_location_feedback_link',
  BABY_STROLLER: 'quva_baby_stroller_feedback_link',
};
