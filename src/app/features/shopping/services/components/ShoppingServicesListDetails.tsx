/*
 * Shows a service's description and beneath it a line for each additional info it can handle.
 * Every info is first turned into a Line of text plus an optional opener: places open the map, the
 * other types go through lineOf. Lines with an opener become underlined links, the rest stay plain
 * text.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { runFeatureTask } from '@/navigation/featureTasks';
import { openEmailLink, openLink, openPhoneLink } from '@/services/links';
import { removeHTMLFromText, sanitizeHTMLEncodedText } from '@/services/texts';
import { useAppDispatch } from '@/store/hooks';
import { MapStateActionType } from '@/store/map/mapTypes';
import type { ShoppingService, ShoppingServiceAdditionalInfo } from '@/store/shopping/shoppingRecords';

import { isPlace } from '../additionalInfos';

interface ShoppingServicesListDetailsProps {
  selectedService?: ShoppingService;
  /** Laid over every text. */
  textStyle?: StyleProp<TextStyle>;
}

interface Line {
  /**
   * Also decides the look: only a line with open is underlined and can be pressed.
   */
  text?: string;
  /** Left out where there is nothing to open. */
  open?: () => unknown;
}

/**
 * The type picks the fields: a link shows its label but opens its url, while email and phone show
 * the very value they open. An unknown type gives undefined, which the caller filters out, so new
 * types in the data are skipped instead of leaving an empty line.
 */
const lineOf = ({ type, label, url, email, phone, text }: ShoppingServiceAdditionalInfo): Line | undefined => {
  switch (type) {
    case 'link':
      // A missing or empty url leaves open undefined, and the label stays readable as plain text.
      return { text: label, open: url ? () => openLink(url) : undefined };
    case 'email':
      return { text: email, open: email ? () => openEmailLink(email) : undefined };
    case 'phone':
      return { text: phone, open: phone ? () => openPhoneLink(phone) : undefined };
    case 'text':
      // A missing text is turned into an empty string before the two cleaning steps. This type has
      // no opener.
      return { text: removeHTMLFromText(sanitizeHTMLEncodedText(text ?? '')) };
    default:
      return undefined;
  }
};

/** What a service is, and where to find it. */
export const ShoppingServicesListDetails = ({ selectedService, textStyle }: ShoppingServicesListDetailsProps) => {
  const dispatch = useAppDispatch();
  if (!selectedService) return null;

  const showPlace = (id?: string) => dispatch(runFeatureTask('navigateMap', id, MapStateActionType.SET_LOCATION));
  // Places are told apart first and never reach lineOf. A link, an unknown type and a place thus
  // give two lines, in their original order.
  const lines = selectedService.additionalInfos
    .map((info) =>
      isPlace(info) ? { text: info.label, open: () => showPlace(info.mappedinLocationId) } : lineOf(info),
    )
    .filter((line) => line !== undefined);

  return (
    <View style={styles.block}>
      <AppText style={[styles.description, textStyle]}>{selectedService.description}</AppText>
      {lines.length > 0 && (
        <View style={styles.lines}>
          {lines.map(({ text, open }, index) => {
            // Built once for both forms. textStyle comes last, so the caller can override colour,
            // size and even the underline.
            const words = <AppText style={[styles.line, open && styles.link, textStyle]}>{text}</AppText>;
            // The index serves as key because lines have no id and their texts may repeat; that
            // works while lines hold no state of their own.
            return open ? (
              <PressArea
                accessibilityRole="link"
                gapY={16}
                key={index}
                onPress={() => void open()}
                style={styles.press}
              >
                {words}
              </PressArea>
            ) : (
              <View key={index}>{words}</View>
            );
          })}
        </View>
      )}
    </View>
  );
};

/**
 * alignSelf keeps a link's press area as wide as its words rather than the whole row. The gap of
 * 16 separates the lines, so no line needs a margin.
 */
const styles = StyleSheet.create({
  block: { marginHorizontal: 20 },
  description: { ...fonts.lato.light, fontSize: 16, lineHeight: 28, color: Colors.gray100 },
  lines: { marginTop: 20, gap: 16 },
  press: { alignSelf: 'flex-start' },
  line: { ...fonts.lato.bold, fontSize: 16, lineHeight: 28, color: Colors.gray100 },
  link: { textDecorationLine: 'underline' },
});
