import { StyleSheet } from 'react-native';

/** How long a ring takes to spread; the circle swells and shrinks meanwhile. */
export const PULSE_DURATION = 1800;

export interface PulsingCircleProps {
  color: string;
  /** Stands in the circle. */
  children: React.ReactNode;
}

export const pulsingCircleStyles = StyleSheet.create({
  ring: { position: 'absolute', width: 44, height: 44, borderRadius: 22 },
  circle: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
});
