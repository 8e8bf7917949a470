import { PlatformWebView } from '@/platform/webView';

import type { DocumentViewerProps } from './documentViewer';

/**
 * The browser has a viewer of its own, which tells how far it is. Without one it saves the document, and no load ever
 * ends.
 */
export const DocumentViewer = ({ uri, style }: DocumentViewerProps) => (
  <PlatformWebView source={{ uri }} style={style} />
);
