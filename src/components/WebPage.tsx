import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { openUrl } from '@/platform/openUrl';
import { useLook } from '@/theme/look';
import { pageAddress } from '@/utils/webAddress';
import { LoadFailed } from './LoadFailed';
import { OtherLink } from './otherLink';
import { useBackButton } from './useBackButton';
import { useBottomSpace } from './useBottomSpace';
import { useReconnect } from './useReconnect';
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
  const [{ opened, failed }, setPage] = useState({ opened: 0, failed: false });
  const openAgain = () => {
    setDeeper(false);
    setPage(page => ({ opened: page.opened + 1, failed: false }));
  };
  useReconnect(failed, openAgain);
  const bottom = useBottomSpace(0);
  useBackButton(deeper, () => view.current?.goBack());
  const uri = pageAddress(url);
  if (!uri) return <OtherLink link={url} />;
  return (
    <WebView
      key={opened}
      ref={view}
      source={{ uri }}
      originWhitelist={ALL}
      onShouldStartLoadWithRequest={stays}
      onNavigationStateChange={({ canGoBack }) => setDeeper(canGoBack)}
      onError={() => setPage(page => ({ ...page, failed: true }))}
      renderError={() => <Unreachable onRetry={openAgain} />}
      // The phone ends a page that lies hidden when it needs the memory: it would stay white.
      onContentProcessDidTerminate={openAgain}
      onRenderProcessGone={openAgain}
      startInLoadingState
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      containerStyle={{ marginBottom: bottom }}
    />
  );
}

function Unreachable({ onRetry }: { onRetry: () => void }) {
  const { soft } = useLook();
  return (
    <View style={[styles.failed, { backgroundColor: soft }]}>
      <LoadFailed reason="网络连接失败，请检查本地服务或网络后重试" onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
