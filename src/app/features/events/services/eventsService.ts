import { type ContentListFilters, wordPressAPI } from '@/features/content/services/wordPressAPI';
import type { APIResponse } from '@/services/apiResponse';
import { dayjs } from '@/services/dates';
import { mapData } from '@/services/mapData';
import { mapRecords } from '@/services/outsideData';

import { mapFetchEventDetailsResponse, mapFetchEventsResponse } from './eventMapper';
import type { Event, EventDetailsDTO, EventDTO } from './eventRecords';

/** An event is on through the whole of its last day. */
const isCurrent = ({ endDate }: Event): boolean => !dayjs().isAfter(dayjs(endDate), 'day');

export const eventsService = {
  /** One page of events, without those that are over: a page may be shorter than asked for. */
  fetchEvents: (filters: ContentListFilters) =>
    mapData(wordPressAPI.fetchEvents(filters) as Promise<APIResponse<EventDTO[]>>, (posts) =>
      mapRecords(posts, mapFetchEventsResponse).filter(isCurrent),
    ),
  fetchEventDetails: (id: string) =>
    mapData(wordPressAPI.fetchEventDetails(id) as Promise<APIResponse<EventDetailsDTO>>, mapFetchEventDetailsResponse),
};
