/*
 * Draws one tab of the chart switch and passes its own type to the parent when pressed. It keeps
 * no selection itself: the parent decides through isPressed which tab is filled with the theme's
 * action colour. The exported sizes let the parent fit its layout around the button.
 */
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/**
 * The names are also part of the text keys: 'daily' is labelled by
 * plan_your_visit_screen_daily_chart_type_button, so a new type needs a text as well.
 */
export type ChartType = 'daily' | 'weekly' | 'yearly';

export const PLAN_YOUR_VISIT_CHART_TYPE_BUTTON_HEIGHT = 53;
/**
 * Shared with the row around the buttons, so that the fill of a pressed end button follows the
 * row's corners.
 */
export const PLAN_YOUR_VISIT_CHART_TYPE_BUTTON_BORDER_RADIUS = 6;

interface PlanYourVisitDetailsChartTypeButtonProps {
  type: ChartType;
  isPressed: boolean;
  onPress: (type: ChartType) => void;
}

/** One side of the switch between the charts. */
export const PlanYourVisitDetailsChartTypeButton = ({
  type,
  isPressed,
  onPress,
}: PlanYourVisitDetailsChartTypeButtonProps) => {
  const text = useText();
  const { action_color: actionColor } = useAppSelector(ConfigSelectors.themeConfig);

  return (
    <PressArea
      accessibilityRole="tab"
      aria-selected={isPressed}
      onPress={() => onPress(type)}
      style={[styles.button, isPressed && { backgroundColor: actionColor }]}
    >
      <AppText numberOfLines={2} style={[styles.label, isPressed && styles.pressedLabel]}>
        {text(`plan_your_visit_screen_${type}_chart_type_button`)}
      </AppText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: PLAN_YOUR_VISIT_CHART_TYPE_BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PLAN_YOUR_VISIT_CHART_TYPE_BUTTON_BORDER_RADIUS,
  },
  label: { ...fonts.lato.bold, fontSize: 13, textAlign: 'center', color: Colors.gray70 },
  pressedLabel: { color: Colors.white1 },
});
