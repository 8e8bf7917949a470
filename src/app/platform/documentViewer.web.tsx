import { PlatformWebView } from '@/platform/webView';

import type { DocumentViewerProps } from './documentViewer';

/** The browser has a viewer of its own. */
export const DocumentViewer = ({ uri, style }: DocumentViewerProps) => (
  <PlatformWebView source={{ uri }} style={style} />
);
