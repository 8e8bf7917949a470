/** The usual width of a card, or what a narrow window has room for beside the next one. */
const fitting = (width: number, smallestWindow: number) => (windowWidth: number) =>
  windowWidth >= smallestWindow ? width : windowWidth - 60;

export const getExclusiveContentArticleCardWidth = fitting(295, 375);
export const getExclusiveContentEventsCardListItemWidth = fitting(250, 310);
export const getExclusiveContentVantorHubDealsCardListItemWidth = fitting(270, 330);
