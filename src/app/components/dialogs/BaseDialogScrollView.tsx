import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

/** A scrolling dialog body: it takes the height of its content as far as the dialog has room. */
export const BaseDialogScrollView = ({ style, ...props }: ScrollViewProps) => {
  const scrollView = useRef<ScrollView>(null);

  useEffect(() => {
    scrollView.current?.flashScrollIndicators();
  }, []);

  return <ScrollView ref={scrollView} alwaysBounceVertical={false} style={[styles.body, style]} {...props} />;
};

const styles = StyleSheet.create({
  body: {
    flexGrow: 0,
    flexShrink: 1,
  },
});
