import { createContext, useContext } from 'react';

/**
 * What a dialog or a panel was opened with, given by the host that draws it. Not read from the store: while one is being
 * replaced, the store already holds what belongs to the next.
 */
export const NoticePropsContext = createContext<object | undefined>(undefined);

/** The texts and callbacks of the dialog or panel; which ones they are, its kind tells. */
export const useNoticeProps = <Props extends object>(): Partial<Props> => useContext(NoticePropsContext) ?? {};
