import { useState } from 'react';
import type { ReactNode } from 'react';

import { useAppSelector } from '@/store/hooks';
import { NetInfoSelectors } from '@/store/netInfo/netInfoSlice';

import { NoInternetPlaceHolder } from './NoInternetPlaceHolder';

/**
 * Keeps content that is nothing without the network from being opened offline. What has opened stays open when the
 * connection drops, and the way in is the visitor's press: nothing changes under their hands.
 */
export const NetworkRequiredComponent = ({ children }: { children: ReactNode }) => {
  const isConnected = useAppSelector(NetInfoSelectors.isNetworkConnected);
  const [online, setOnline] = useState(isConnected);

  return online ? children : <NoInternetPlaceHolder onButtonPress={() => setOnline(isConnected)} />;
};
