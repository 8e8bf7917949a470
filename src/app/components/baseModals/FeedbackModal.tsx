import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppWebView } from '@/components/webView/AppWebView';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import type { FeedbackModalProps } from '@/notices/baseModalProps';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';

import { PanelContent } from './PanelContent';

const personalShopperKey = 'quva_personal_shopper_feedback_link';

/** Text keys whose values are the addresses of the feedback forms. */
const addressKeys: Partial<Record<FeedbackModalProps['quvaConfigType'], string>> = {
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

/** The centre's feedback form for a service that the visitor has just used. */
export const FeedbackModal = () => {
  const text = useText();
  const { quvaConfigType } = useNoticeProps<FeedbackModalProps>();
  const [isLoading, setIsLoading] = useState(true);
  const addressKey = quvaConfigType && addressKeys[quvaConfigType];

  return (
    <PanelContent bottomSpace={15} style={styles.content}>
      <AppWebView
        source={{ uri: addressKey ? text(addressKey) : '' }}
        javaScriptEnabled
        domStorageEnabled
        startInLoadingState
        onLoadEnd={() => setIsLoading(false)}
      />
      <Loading show={isLoading} style={loadingPlaceholderStyle} animateShowing={false} handleAndroidBackPress={false} />
    </PanelContent>
  );
};

const styles = StyleSheet.create({
  content: {
    flex: 1,
    paddingTop: 0,
    paddingHorizontal: 0,
  },
});
