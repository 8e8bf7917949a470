/**
 * Merges the section `vantor_hub_user` into the remote configuration's type; each level is
 * optional, so readers must expect gaps.
 */
declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    vantor_hub_user?: {
      profile?: { tabs?: string[] };
      edit_notifications?: {
        newsletter_notification_option?: { title?: string; consent_item?: ConsentItem };
      };
    };
  }
}

/**
 * Makes this a module, so that the declaration above extends the other one instead of standing in
 * for it.
 */
export {};
