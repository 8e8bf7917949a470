interface OverlayKeys {
  /** A dialog, a panel or a sheet is open. */
  hasWindow: boolean;
  isLoading: boolean;
}

/** A phone's keys reach nothing but the field that has the focus. */
export const useOverlayKeys = (_keys: OverlayKeys): void => undefined;
