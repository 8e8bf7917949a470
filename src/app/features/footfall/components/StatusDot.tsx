import { View } from 'react-native';

interface StatusDotProps<State extends string> {
  /** Diameter */
  dotSize: number;
  /** Colour of each state; a state without one leaves the dot empty. */
  states: Partial<Record<State, string>>;
  activeState: State;
}

export const StatusDot = <State extends string>({ dotSize, states, activeState }: StatusDotProps<State>) => (
  <View style={{ width: dotSize, height: dotSize, borderRadius: dotSize / 2, backgroundColor: states[activeState] }} />
);
