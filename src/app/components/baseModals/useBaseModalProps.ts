import { createContext, useContext } from 'react';

import { BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { useAppSelector } from '@/store/hooks';

/** The record of the panel that the host draws; a panel that is being closed keeps reading its own from here. */
export const BaseModalPropsContext = createContext<object | undefined>(undefined);

/** The property record of the open panel; which fields it has, the panel's kind tells. */
export const useBaseModalProps = <Props extends object>(): Partial<Props> => {
  const ownProps = useContext(BaseModalPropsContext);
  const openProps = useAppSelector(BaseModalSelectors.baseModalProps);
  return (ownProps ?? openProps ?? {}) as Partial<Props>;
};
