/*
 * Merges the parameters of the two event screens into the shared RouteParams interface.
 */
import type { EventDetails } from './services/eventRecords';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    EventsList: { exclusiveChannelId?: string | number };
    EventDetails: { data: EventDetails };
  }
}
