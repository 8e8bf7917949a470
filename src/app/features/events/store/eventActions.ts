/*
 * Holds what a visitor can do with an event: open its details, put it into the calendar and share
 * its page. The first two are dispatched to the store, while sharing is a plain async function
 * that needs no state. Adding to the calendar and sharing report to analytics only after the
 * system's dialog has ended without being called off, and both swallow failures.
 */
import { IS_IOS } from '@/constants/platform';
import { openDetails } from '@/features/content/store/openDetails';
import { trackEvent, TrackingEventActions, TrackingEventCategories } from '@/navigation/analytics';
import { navigationHelpers } from '@/navigation/navigationHelpers';
import { showErrorDialog } from '@/notices/dialogs';
import { calendar } from '@/platform/calendar';
import { shareLink } from '@/services/links';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';

import type { Event } from '../services/eventRecords';
import { eventsService } from '../services/eventsService';

/**
 * The texts are read from the state when the dialog is dispatched. The name completes the key, so
 * 'button' looks up required_calendar_permission_dialog_button.
 */
const showRequiredCalendarPermissionDialog = (): StoreTask<void> => (dispatch, getState) => {
  const text = (name: string) => getText(getState(), `required_calendar_permission_dialog_${name}`);
  dispatch(showErrorDialog(text('title_label'), text('description_label'), text('button')));
};

/** Offers the event to the phone's calendar, as an entry of whole days. */
const addEventArticleToCalendar =
  ({ id, title, startDate, endDate, shareLink: link }: Event): StoreTask<Promise<void>> =>
  async (dispatch) => {
    try {
      const answer = await calendar.addEventToCalendar({
        title,
        startDate,
        endDate,
        allDay: true,
        ...(IS_IOS ? { url: link } : { notes: link }),
      });
      // A refusal is explained in a dialog, a cancellation passes silently, and any other answer
      // counts as added and is tracked with the event's id.
      if (answer === 'refused') {
        dispatch(showRequiredCalendarPermissionDialog());
      } else if (answer !== 'cancelled') {
        trackEvent({
          eventCategory: TrackingEventCategories.EVENTS,
          eventAction: TrackingEventActions.ADD_TO_CALENDAR,
          eventName: id,
        });
      }
    } catch {
      // There is no calendar on this phone, or its dialog is open already.
    }
  };

export const eventActions = {
  navigateEventDetails: ({ id, isExclusive }: Pick<Event, 'id' | 'isExclusive'>) =>
    openDetails({
      id,
      isExclusive,
      // Both steps are handed over as functions, so nothing is requested or navigated to until
      // openDetails calls them.
      fetchDetails: () => eventsService.fetchEventDetails(id),
      open: (data) => navigationHelpers.navigateEventDetails({ data }),
      eventCategory: TrackingEventCategories.EVENTS,
    }),
  addEventArticleToCalendar,
};

/** Shares the event's page, and reports where it went. */
export const eventCardListItemShareOnPress = async ({ shareLink: link }: Pick<Event, 'shareLink'>): Promise<void> => {
  try {
    // The event's own field is renamed to link in the parameters; under its old name it would hide
    // the imported shareLink function called here.
    const { message, isDismissed } = await shareLink(link);
    if (isDismissed) return;
    trackEvent({
      eventCategory: TrackingEventCategories.EVENTS,
      eventAction: TrackingEventActions.SHARE_TO_APP,
      eventName: message,
    });
  } catch {
    // The system has nothing to share with.
  }
};
