/*
 * Explains a campaign in numbered steps and then leads to the receipt form. The campaign's type
 * picks the picture, the text prefix and the accent colour; the prefix in turn finds the title and
 * the list of steps in the translations. Each step is turned into text, with tappable documents
 * where it names some. The campaign and any filled form pass through to the next screen unchanged.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { LinkText } from '@/components/text/LinkText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateScanReceiptsForm, navigateWebView } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { isRecord } from '@/services/outsideData';
import { renderStringWithEmbeddedLinks } from '@/services/texts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { FirebaseScanReceiptsCampaignType } from '@/store/data/receiptRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { OnboardingInstructionItem } from '../components/OnboardingInstructionItem';

/** A step, with names in braces that stand for documents. */
interface LinkedInstruction {
  /**
   * Both fields are optional because the steps come from config and are only known to be records,
   * not checked further.
   */
  string?: string;
  /**
   * Keyed by the name used in `string`; an entry may be missing or incomplete, and the renderer
   * below copes with both.
   */
  links?: Record<string, { label?: string; url?: string } | undefined>;
}

/**
 * `texts` is a prefix, not a full key: `_title_label` and `_instructions` are added to it. A new
 * look therefore needs both texts under its prefix.
 */
const looks = {
  levels: { picture: Images.imgScanReceiptsLevelsOnboarding, texts: 'scan_receipts_onboarding_screen_levels' },
  default: { picture: Images.imgScanReceiptsDefaultOnboarding, texts: 'scan_receipts_onboarding_screen_default' },
};

/** How a campaign works, before the first receipt. */
const ScanReceiptsOnboardingScreen = () => {
  // `campaignConfig` may be absent; the screen then takes the default look and still goes on to
  // the form.
  const flow = useScreenParams<'ScanReceiptsOnboarding'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const isLevels = flow.campaignConfig?.type === FirebaseScanReceiptsCampaignType.LEVELS;
  const { picture, texts } = isLevels ? looks.levels : looks.default;
  // Read straight from the translations config because the value is a list, not a single text.
  // Anything but an array shows no steps.
  const instructions = useAppSelector((state) => ConfigSelectors.translationsConfig(state)?.[`${texts}_instructions`]);
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  // One colour for step numbers, links and the button, so they stay alike: fixed for levels
  // campaigns, taken from the theme otherwise.
  const accent = isLevels ? Colors.victoria : actionColor;

  // Accepts a step in two forms. A record goes through the link renderer, while any other value is
  // shown as plain text, with null and undefined giving an empty string.
  const renderInstruction = (instruction: unknown) => {
    if (!isRecord(instruction)) return String(instruction ?? '');
    const { string = '', links } = instruction as LinkedInstruction;
    // The callback supplies what stands in place of each name. For the string "Read {terms}" with
    // a `terms` entry labelled "the rules" and an address, the result is "Read " followed by a
    // tappable "the rules".
    return renderStringWithEmbeddedLinks(string, (key, name) => {
      // The empty object keeps destructuring from throwing when `links` is absent or has no entry
      // of this name.
      const { label, url } = links?.[name] ?? {};
      // Without an address there is nothing to open, so the label stays plain text; for an unknown
      // name it is undefined.
      if (!url) return label;
      return (
        <LinkText
          key={key}

          onPress={() => dispatch(navigateWebView({ url, typeUri: 'application/pdf' }))}
          style={[styles.link, { color: accent }]}
        >
          {label}
        </LinkText>
      );
    });
  };

  // The continue button grows by the bottom inset and pads by the same amount, so its label keeps
  // the usual height above the system area: an inset of 34 makes it 34 taller. The steps are
  // numbered from 1, though their keys start at 0.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar title="" backgroundColor={Colors.transparent} backIconTintColor={Colors.black} style={styles.header} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <AppImage source={picture} style={styles.picture} />
        <AppText accessibilityRole="header" style={styles.title}>
          {text(`${texts}_title_label`)}
        </AppText>
        {Array.isArray(instructions) &&
          instructions.map((instruction, index) => (
            <OnboardingInstructionItem
              key={index}
              index={index + 1}
              indexColor={accent}
              label={renderInstruction(instruction)}
              style={styles.instruction}
            />
          ))}
      </ScrollView>
      <ActionButton
        color={accent}
        label={text('scan_receipts_onboarding_screen_continue_button')}
        onPress={() => navigateScanReceiptsForm({ campaignConfig: flow.campaignConfig, filledForm: flow.filledForm })}
        style={[styles.button, { height: defaultActionButtonHeight + bottom, paddingBottom: bottom }]}
      />
    </View>
  );
};

/**
 * `paddingVertical: 0` clears the button's vertical padding, while the inline `paddingBottom`
 * still applies, being the more specific property.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  header: { borderBottomWidth: 0 },
  content: { paddingHorizontal: SIDE_MARGIN, paddingTop: gaps.normal, paddingBottom: gaps.far },
  picture: { width: 100, height: 100, alignSelf: 'center' },
  title: { ...textStyles.heading, marginTop: gaps.wide, marginBottom: gaps.tight, textAlign: 'center' },
  instruction: { marginTop: gaps.wide },
  link: { textDecorationLine: 'underline' },
  button: { borderRadius: 0, paddingVertical: 0 },
});

export default ScanReceiptsOnboardingScreen;
