export const CALL_PHONE_FLOATING_BUTTON_HEIGHT = 50;

const threshold = 2 * CALL_PHONE_FLOATING_BUTTON_HEIGHT;

interface ScrollPosition {
  offset: number;
  lastOffset: number;
  contentHeight: number;
  visibleHeight: number;
}

/** The header hides on the way down and comes back on the way up, but not when the list bounces at its end. */
export const isHeaderVisibleAfterScroll = (
  isVisible: boolean,
  { offset, lastOffset, contentHeight, visibleHeight }: ScrollPosition,
): boolean => {
  if (offset < threshold) return true;
  if (isVisible) return offset <= lastOffset;
  return offset < lastOffset && offset <= contentHeight - (visibleHeight + threshold);
};
