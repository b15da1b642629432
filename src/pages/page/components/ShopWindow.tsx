import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { pictureName } from '@/components/pictureName';
import type { PageLink } from '@/services/pageRecords';
import { listOf } from '@/utils/listOf';
import { windowWidth } from '@/utils/windowSize';
import type { PageWidgetProps } from '../renderer/contract';

interface Tile {
  img?: { url?: string };
  link?: PageLink;
}

const ONE_BESIDE_TWO = 1;
const TWO_APART = 112;

/** How wide each picture is in the layouts that wrap. */
const widths: Record<number, number> = {
  2: windowWidth / 3,
  [TWO_APART]: (windowWidth - 10) / 2,
  113: windowWidth / 3,
  114: windowWidth / 4,
};

/** Pictures side by side. */
export default function ShopWindow({
  payload,
  handelLink,
}: PageWidgetProps<{ layout_style?: number }, Tile[]>) {
  const layout = payload.options?.layout_style ?? 0;
  const tiles = listOf(payload.data);
  const draw = (tile: Tile, width: number, index: number) => (
    <Press
      key={index}
      accessibilityRole="link"
      accessibilityLabel={pictureName(tile.link, index)}
      onPress={() => handelLink(tile.link)}
      style={layout === TWO_APART && styles.apart}
      pressedStyle={styles.pressed}
    >
      <ThemeFastImage
        source={{ uri: tile.img?.url ?? '' }}
        resizeMode="contain"
        autoHeight
        style={{ width }}
      />
    </Press>
  );

  if (layout === ONE_BESIDE_TWO) {
    const [first, second, third] = tiles;
    if (!first?.img || !second?.img || !third?.img) return null;
    const half = windowWidth / 2;
    return (
      <View style={styles.row}>
        {draw(first, half, 0)}
        <View>
          {draw(second, half, 1)}
          {draw(third, half, 2)}
        </View>
      </View>
    );
  }
  const width = widths[layout];
  if (!width) return null;
  return (
    <View style={[styles.row, styles.wrapping, layout === TWO_APART && styles.ends]}>
      {tiles.map((tile, index) => draw(tile, width, index))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wrapping: { flexWrap: 'wrap' },
  ends: { justifyContent: 'space-between' },
  apart: { marginBottom: 10 },
  pressed: { opacity: 0.8 },
});
