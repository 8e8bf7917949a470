import { useEffect } from 'react';

import { network, type NetworkReport } from '@/platform/network';

interface NetInfoStateListenerProps {
  onStateChange: (report: NetworkReport) => void;
}

/** Passes every change of the network state on for as long as it is mounted. */
export const NetInfoStateListener = ({ onStateChange }: NetInfoStateListenerProps) => {
  useEffect(() => network.subscribe(onStateChange), [onStateChange]);
  return null;
};
