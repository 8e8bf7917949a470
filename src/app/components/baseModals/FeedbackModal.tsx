/*
 * Shows a web form chosen by the service type in the notice props, under a loading indicator that
 * goes away when the page has finished loading.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { useUnseenTitle } from '@/components/overlay/headings';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppWebView } from '@/components/webView/AppWebView';
import { ownWords } from '@/constants/ownWords';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import type { FeedbackModalProps } from '@/notices/baseModalProps';
import { feedbackAddressKeys } from '@/notices/feedbackAddressKeys';
import { useText } from '@/services/useText';

import { PanelContent } from './PanelContent';

/** The centre's feedback form for a service that the visitor has just used. */
export const FeedbackModal = () => {
  const text = useText();
  const { quvaConfigType } = useNoticeProps<FeedbackModalProps>();
  // Only ever changes from true to false, so a later page within the form does not bring the
  // indicator back.
  const [isLoading, setIsLoading] = useState(true);
  useUnseenTitle(ownWords.yourOpinion);
  // The address takes two lookups: the type gives a text key, and the app's texts give the address
  // for that key. A missing type, or one without an entry, results in an empty uri.
  const addressKey = quvaConfigType && feedbackAddressKeys[quvaConfigType];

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
