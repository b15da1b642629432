/*
 * Shows the two image components side by side in their different states: fitted, without an
 * address, without a source, failing to load, fading in and sized by width alone. State puts a
 * caption under each sample, and the frame wraps the samples into lines.
 */
import { Text } from '@ui/components/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { ScreenFrame } from '@/components/ScreenFrame';

/**
 * Builds an absolute address from the page's own origin, so it needs a browser's location object.
 */
const picture = (name: string) => ({ uri: `${location.origin}/media/picture/${name}.png` });
const square = { width: 106, height: 106, borderRadius: 12 };

function State({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.state}>
      {children}
      <Text size={12} color="#999">
        {name}
      </Text>
    </View>
  );
}

export default function Images() {
  // The autoHeight samples give only a width. Going by the sizes in the file names, keeping the
  // proportions means a height of 150 for the stage at 200 wide, and 210 for the poster in its 140
  // wide parent.
  return (
    <ScreenFrame title="图片" contentStyle={styles.page}>
      <State name="cover">
        <ImageCache source={picture('tutu')} style={square} />
      </State>
      <State name="contain">
        <ThemeFastImage source={picture('tutu')} style={square} resizeMode="contain" />
      </State>
      <State name="没有地址">
        <ThemeFastImage source={{ uri: '' }} style={square} />
      </State>
      <State name="没有图片">
        <ImageCache style={square} />
      </State>
      <State name="加载失败">
        <ImageCache source={{ uri: `${location.origin}/media/none` }} style={square} />
      </State>
      <State name="淡入">
        <ThemeFastImage source={picture('pointe')} style={square} animated />
      </State>
      <State name="自动高度 200">
        <ImageCache source={picture('stage-800x600')} style={{ width: 200 }} autoHeight />
      </State>
      <State name="自动高度 100%">
        <View style={{ width: 140 }}>
          <ThemeFastImage source={picture('poster-400x600')} style={{ width: '100%' }} autoHeight />
        </View>
      </State>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 16 },
  state: { alignItems: 'center', gap: 6 },
});
