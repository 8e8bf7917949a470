import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Animations } from '@/constants/Animations';
import { ScreenColors } from '@/constants/Colors';
import { headerBarHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { userSession } from '@/features/userAuth/store/userSession';
import { useAppDispatch } from '@/store/hooks';

interface CardResultProps {
  animation: 'check' | 'error';
  title: string;
  description?: string;
  /** The ways on. */
  children: ReactNode;
}

/** How something with the retail card ended. The account is read again: it knows by now. */
export const CardResult = ({ animation, title, description, children }: CardResultProps) => {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => {
    void dispatch(userSession.fetchUserData());
  }, [dispatch]);

  return (
    <View style={[styles.screen, { paddingTop: headerBarHeight + top, paddingBottom: bottom + gaps.normal }]}>
      <ScreenStatusBar />
      <ScrollView contentContainerStyle={styles.content}>
        <LoopingAnimation source={Animations[animation]} style={styles.animation} />
        <AppText accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        {!!description && <AppText style={styles.description}>{description}</AppText>}
      </ScrollView>
      <View style={styles.buttons}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: gaps.wide },
  animation: { width: 96, height: 96 },
  title: { ...textStyles.title, marginTop: gaps.wide, textAlign: 'center' },
  description: { ...textStyles.lead, marginTop: gaps.near, textAlign: 'center' },
  buttons: { gap: gaps.tight },
});
