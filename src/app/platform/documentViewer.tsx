import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Pdf from 'react-native-pdf';

export interface DocumentViewerProps {
  /** Address of a PDF document. */
  uri: string;
  /** Shows until the document is there. */
  renderLoading: () => ReactElement;
  /** Runs when it cannot be fetched or read. */
  onFailure: () => void;
  style?: StyleProp<ViewStyle>;
}

/** For Android, whose web view shows no documents. */
export const DocumentViewer = ({ uri, renderLoading, onFailure, style }: DocumentViewerProps) => (
  <Pdf
    source={{ uri, cache: true }}
    trustAllCerts={false}
    renderActivityIndicator={renderLoading}
    onError={onFailure}
    style={style}
  />
);
