import { useState } from 'react';

import { LoadingOverlay, type LoadingOverlayProps } from '@/components/loading/LoadingOverlay';

type LoadingProps = Omit<LoadingOverlayProps, 'onHidden'>;

/** A loading overlay in the place where it is written. It stays until its hiding has been played to the end. */
export const Loading = (props: LoadingProps) => {
  const isShown = props.show === true;
  const [isMounted, setIsMounted] = useState(isShown);
  const [wasShown, setWasShown] = useState(isShown);

  if (isShown !== wasShown) {
    setWasShown(isShown);
    if (isShown) {
      setIsMounted(true);
    }
  }

  return isMounted ? <LoadingOverlay {...props} onHidden={() => setIsMounted(false)} /> : null;
};
