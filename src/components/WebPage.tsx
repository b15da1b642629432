import { WebView } from 'react-native-webview';
import type { WebPageProps } from './WebPage.types';

/** A page of the web, within the app. */
export const WebPage = ({ url }: WebPageProps) => (
  <WebView source={{ uri: url }} startInLoadingState allowsInlineMediaPlayback allowsFullscreenVideo />
);
