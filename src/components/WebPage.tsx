import { type ComponentRef, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { openUrl } from '@/platform/openUrl';
import { useBackButton } from './useBackButton';
import { useBottomSpace } from './useBottomSpace';
import type { WebPageProps } from './WebPage.types';

const ALL = ['*'];

/** Telephone numbers and other apps are the phone's to open. The library asks whether it can, and phones say no. */
function stays({ url }: { url: string }): boolean {
  if (/^(https?|about):/i.test(url)) return true;
  void openUrl(url).catch(() => undefined);
  return false;
}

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
      originWhitelist={ALL}
      onShouldStartLoadWithRequest={stays}
      onNavigationStateChange={({ canGoBack }) => setDeeper(canGoBack)}
      startInLoadingState
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      containerStyle={{ marginBottom: bottom }}
    />
  );
}
