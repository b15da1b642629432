/*
 * Tries out the parts that reach beyond the app: taking a picture of a view, sharing it, paying
 * and scanning a code. Each button starts one of them, and the outcome comes back through state,
 * as a picture or as a line of text at the bottom.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { alipay } from '@/platform/alipay';
import { CodeScanner } from '@/platform/codeScanner';
import { shareFile } from '@/platform/sharing';
import { viewShot } from '@/platform/viewShot';
import { Button } from '@/ui';

export default function OtherApps() {
  // Points at the view to be captured. That view sets collapsable to false, because Android may
  // otherwise flatten it away and leave no native view to capture.
  const poster = useRef<ComponentRef<typeof View>>(null);
  // The empty string means that no picture has been taken yet, and it keeps the preview and the
  // share button hidden.
  const [picture, setPicture] = useState('');
  // Written by both the payment and the scanner, so the latest result replaces the earlier one.
  const [said, setSaid] = useState('');
  // Mounts the scanner on demand, so nothing of it runs before the button is pressed.
  const [scanning, setScanning] = useState(false);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View ref={poster} collapsable={false} style={styles.poster}>
        <Image source={{ uri: '/media/picture/a-300x300.png' }} style={styles.picture} />
        <Text style={styles.title}>芭蕾基训 · 初级</Text>
      </View>
      <Button onPress={async () => setPicture(await viewShot(poster))}>截图</Button>
      {picture !== '' && (
        <>
          <Image source={{ uri: picture }} style={styles.poster} />
          <Button onPress={() => void shareFile(picture, 'image/png')}>分享</Button>
        </>
      )}
      <Button onPress={async () => setSaid((await alipay.pay('order')).resultStatus)}>支付宝</Button>
      <Button onPress={() => setScanning(true)}>扫码</Button>
      {scanning && <CodeScanner onCode={setSaid} refused={<Text>没有相机</Text>} style={styles.poster} />}
      <Text>{said}</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16, gap: 12 },
  poster: { width: 200, height: 160, borderRadius: 12, backgroundColor: '#fbe9ec' },
  picture: { width: 200, height: 120, borderRadius: 12 },
  title: { padding: 8, textAlign: 'center' },
});
