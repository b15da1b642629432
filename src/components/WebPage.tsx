import { type ComponentRef, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { useBackButton } from './useBackButton';
import { useBottomSpace } from './useBottomSpace';
import type { WebPageProps } from './WebPage.types';

/** A page of the web, within the app. The phone's back button first goes back in it. */
export function WebPage({ url }: WebPageProps) {
  const view = useRef<ComponentRef<typeof WebView>>(null);
  const [deeper, setDeeper] = useState(false);
  const bottom = useBottomSpace(0);
  useBackButton(deeper, () => view.current?.goBack());
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      onNavigationStateChange={({ canGoBack }) => setDeeper(canGoBack)}
      startInLoadingState
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      containerStyle={{ marginBottom: bottom }}
    />
  );
}
