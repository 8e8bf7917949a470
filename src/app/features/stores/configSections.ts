/**
 * Adds an optional stores section to the type of the remote configuration.
 */
declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    stores?: {
      with_services?: { booking_service_filters?: string[] };
      highlight_open_soon_opening_status_label?: boolean;
    };
  }
}

/**
 * Makes this file a module, so that the declaration above extends the existing one instead of
 * replacing it.
 */
export {};
