declare module '@/navigation/routeParams' {
  interface RouteParams {
    WebView: {
      url: string;
      title?: string;
      /** Runs in place of going back when the header's arrow is pressed. */
      onBackPress?: (goBack: () => void) => void;
      /** "application/pdf" for documents. */
      typeUri?: string;
    };
  }
}

export {};
