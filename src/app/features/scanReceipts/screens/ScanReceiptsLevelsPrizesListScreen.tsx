/*
 * Lists all levels of a campaign's accumulator as prizes under a fixed title, with the start
 * button kept outside the scrolling part. Campaign and accumulator come in as screen params and
 * nothing is fetched here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { Colors } from '@/constants/Colors';
import { ownWords } from '@/constants/ownWords';
import { gaps } from '@/constants/spacing';
import { useScreenParams } from '@/navigation/useScreenParams';

import { ScanReceiptsLevelsPrizesVerticalList } from '../components/ScanReceiptsLevelsPrizesVerticalList';
import { StartCampaignButton } from '../components/StartCampaignButton';

const ScanReceiptsLevelsPrizesListScreen = () => {
  // Both params are read without a null check, so the caller has to pass them. An accumulator
  // without `levels` gives an empty list, not an error.
  const { campaignConfig, userAccumulator } = useScreenParams<'ScanReceiptsLevelsPrizesList'>();

  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.alabaster} />
      <HeaderBar title="" backgroundColor={Colors.alabaster} backIconTintColor={Colors.black} />
      <ScrollView style={styles.page}>
        <MainContentTabSectionTitle titleLabel={ownWords.allPrizes} style={styles.title} />
        <ScanReceiptsLevelsPrizesVerticalList
          campaignId={campaignConfig.campaign_id}
          data={userAccumulator.levels ?? []}
        />
      </ScrollView>
      <StartCampaignButton campaignId={campaignConfig.campaign_id} />
    </View>
  );
};

/**
 * `page` fills the space that header bar and button leave, so only the prizes scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  page: { flex: 1 },
  title: { marginVertical: gaps.normal },
});

export default ScanReceiptsLevelsPrizesListScreen;
