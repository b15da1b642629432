/*
 * Shows the web page named by the route's `url` under a header with its `title`. The header stands
 * at once, while the page waits until image memory has been released; without a `url` the header
 * stays alone.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { NavHeader } from '@/components/header/NavHeader';
import { useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { WebPage } from '@/components/WebPage';
import { PublicStyles } from '@/theme/styles';
import { releaseImageMemory } from '@/utils/imageMemory';

export const screenProps = { options: standardOptions() };

export default function WebViewPage() {
  const { url, title } = useParams<'webView'>();
  const [ready, setReady] = useState(false);

  // A web page needs much memory: the pictures of the screens beneath give theirs up first.
  useEffect(() => {
    // Keeps a release that ends after leaving from setting state.
    let gone = false;
    releaseImageMemory('webview_enter').then(() => gone || setReady(true));
    return () => {
      gone = true;
    };
  }, []);

  return (
    <View style={PublicStyles.viewMax}>
      <NavHeader dark left title={title} />
      {ready && url && <WebPage url={url} />}
    </View>
  );
}
