/*
 * Lays linked pictures out in columns, as many as the layout code asks for. One layout is special,
 * with a picture on the left and two stacked on the right; the others wrap their tiles into rows.
 * Both ways use the same draw function, so links, labels and widths work alike.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { pictureName } from '@/components/pictureName';
import { useColumnWidth } from '@/components/useColumnWidth';
import type { PageLink } from '@/services/pageRecords';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../renderer/contract';

interface Tile {
  img?: { url?: string };
  link?: PageLink;
}

const ONE_BESIDE_TWO = 1;
const TWO_APART = 112;
const GAP = 10;

/**
 * Columns for a layout, and at the same time the list of known layouts: a code without an entry
 * draws nothing.
 */
const columns: Record<number, number> = { [ONE_BESIDE_TWO]: 2, 2: 3, [TWO_APART]: 2, 113: 3, 114: 4 };

/** Pictures side by side. */
export default function ShopWindow({
  payload,
  handelLink,
}: PageWidgetProps<{ layout_style?: number }, Tile[]>) {
  const layout = payload.options?.layout_style ?? 0;
  const tiles = listOf(payload.data);
  // Comes before the returns because it is a hook, so an unknown layout is measured as one column
  // although it is never drawn. Space between the columns is taken off for TWO_APART alone.
  const width = useColumnWidth(columns[layout] ?? 1, 0, layout === TWO_APART ? GAP : 0);
  const draw = (tile: Tile, index: number) => (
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
    // This arrangement needs three pictures. If one is missing the whole widget stays away, and
    // tiles after the third are ignored.
    if (!first?.img || !second?.img || !third?.img) return null;
    return (
      <View style={styles.row}>
        {draw(first, 0)}
        <View>
          {draw(second, 1)}
          {draw(third, 2)}
        </View>
      </View>
    );
  }
  if (!columns[layout]) return null;
  return (
    <View style={[styles.row, styles.wrapping, layout === TWO_APART && styles.ends]}>{tiles.map(draw)}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wrapping: { flexWrap: 'wrap' },
  ends: { justifyContent: 'space-between' },
  apart: { marginBottom: GAP },
  pressed: { opacity: 0.8 },
});
