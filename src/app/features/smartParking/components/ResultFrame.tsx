import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { MainButton } from '@/components/buttons/MainButton';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Animations } from '@/constants/Animations';
import { Colors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';

interface ResultFrameProps {
  isSuccess: boolean;
  /** A few words above the title. */
  label: string;
  title: string;
  description: ReactNode;
  onContinuePress: () => void;
}

/** How a way through smart parking ended, with the two ways on. */
export const ResultFrame = ({ isSuccess, label, title, description, onContinuePress }: ResultFrameProps) => {
  const text = useText();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + gaps.near }]}>
      <ScreenStatusBar backgroundColor={Colors.alabaster} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <LoopingAnimation source={isSuccess ? Animations.check : Animations.error} style={styles.animation} />
        <AppText style={styles.label}>{label}</AppText>
        <AppText accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        {!!description && <AppText style={styles.description}>{description}</AppText>}
      </ScrollView>
      <MainButton
        label={text('smart_parking_register_data_success_screen_primary_continue_label')}
        onPress={onContinuePress}
      />
      <MainButton
        label={text('smart_parking_register_data_success_screen_secundary_continue_label')}
        look="plain"
        onPress={() => navigateMain(true)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SIDE_MARGIN, backgroundColor: Colors.alabaster },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: gaps.wide },
  animation: { width: 96, height: 96 },
  label: { ...textStyles.lead, marginTop: gaps.wide, textAlign: 'center' },
  title: { ...textStyles.title, marginTop: gaps.tight, textAlign: 'center' },
  description: { ...textStyles.lead, marginTop: gaps.normal, textAlign: 'center' },
});
