import { type ReactNode, useEffect } from 'react';

import { ResultScreen } from '@/components/screen/ResultScreen';
import { Animations } from '@/constants/Animations';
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
export const CardResult = ({ animation, ...rest }: CardResultProps) => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    void dispatch(userSession.fetchUserData());
  }, [dispatch]);

  return <ResultScreen {...rest} animation={Animations[animation]} />;
};
