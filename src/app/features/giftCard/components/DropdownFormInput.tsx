/*
 * Lets the user type a value or pick a preset from a bottom sheet. Both ways end in the same
 * setter, and the parent holds the text; only focus and the open sheet are local state. The
 * presets come from the translations configuration, and without them the field can only be typed
 * in.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/buttons/IconButton';
import { PressArea } from '@/components/buttons/PressArea';
import { FormInput } from '@/components/form/borderedField';
import { AppImage } from '@/components/image/AppImage';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { keyboard } from '@/platform/keyboard';
import { readRecords, readText } from '@/services/outsideData';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

interface DropdownFormInputProps {
  /**
   * The text as entered, not a number; an empty one lets the arrow to the presets return.
   */
  value: string;
  /**
   * Called with each typed change and with a chosen key, without any check of the range; the
   * parent reports a bad value through hasError.
   */
  setValue: (value: string) => void;
  hasError?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Comes from remote configuration, so both fields stay unknown until they are read as text.
 */
interface Preset {
  key?: unknown;
  label?: unknown;
}

/** The value of a card: typed, or chosen from the usual ones. */
export const DropdownFormInput = ({ value, setValue, hasError, style }: DropdownFormInputProps) => {
  const text = useText();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Needed besides the value: on focus the arrow gives way to the euro sign before anything is
  // typed.
  const [hasFocus, setHasFocus] = useState(false);
  const [isListOpen, setIsListOpen] = useState(false);
  const presets = readRecords(
    useAppSelector(ConfigSelectors.translationsConfig)?.gift_card_item_dropdown_input_data as Preset[] | undefined,
  );
  // Serves both as the hint of the field and as the title of the sheet.
  const hint = text('gift_card_item_dropdown_input_hint');

  // A key that cannot be read as text empties the field, so the parent always gets a string.
  const choose = (key: unknown) => {
    setValue(readText(key) ?? '');
    setIsListOpen(false);
  };

  // The arrow shows only while the field is empty, unfocused and has presets. With "25" entered
  // the euro sign stands there, so the field must be cleared before the sheet can be opened again.
  return (
    <>
      <FormInput
        RightComponent={
          hasFocus || value || !presets.length ? (
            <AppImage source={Images.icEuro} style={styles.icon} tintColor={Colors.gray80} />
          ) : (
            <IconButton
              accessibilityLabel={text('gift_card_item_value_label')}
              color={Colors.gray80}
              icon={Images.icArrowDown}
              onPress={() => setIsListOpen(true)}
              size={20}
            />
          )
        }
        errorText={text('gift_card_item_dropdown_input_invalid_error')}
        hint={hint}
        isInvalid={hasError}
        keyboardType="numeric"
        onBlur={() => setHasFocus(false)}
        onChangeText={setValue}
        onFocus={() => setHasFocus(true)}
        onSubmitEditing={keyboard.dismiss}
        returnKeyType="next"
        style={style}
        value={value}
      />
      <BottomSheet isVisible={isListOpen} onClosePress={() => setIsListOpen(false)} title={hint}>
        <View style={[styles.list, { paddingBottom: bottom + gaps.normal }]}>
          {presets.map(({ key, label }) => (
            <PressArea
              key={String(key)}
              onPress={() => choose(key)}
              style={[styles.preset, { width: (width - 2 * SIDE_MARGIN - gaps.near) / 2 }]}
            >
              <AppText style={textStyles.row}>{readText(label)}</AppText>
            </PressArea>
          ))}
        </View>
      </BottomSheet>
    </>
  );
};

/**
 * Two presets fill a row exactly: the tile width is the window less both side margins and one gap,
 * halved. The list's padding and gap must use the same constants as that formula, or the tiles
 * wrap one to a row or leave a space.
 */
const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: gaps.near,
    paddingHorizontal: SIDE_MARGIN,
    paddingTop: gaps.normal,
    backgroundColor: ScreenColors.main,
  },
  preset: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.gray20,
  },
});
