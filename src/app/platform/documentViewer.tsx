import type { StyleProp, ViewStyle } from 'react-native';
import Pdf from 'react-native-pdf';

export interface DocumentViewerProps {
  /** Address of a PDF document. */
  uri: string;
  style?: StyleProp<ViewStyle>;
}

/** For Android, whose web view shows no documents. */
export const DocumentViewer = ({ uri, style }: DocumentViewerProps) => (
  <Pdf source={{ uri, cache: true }} trustAllCerts={false} style={style} />
);
