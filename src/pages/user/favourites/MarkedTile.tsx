/*
 * Draws one marked piece of content as a square picture with a title below, sized to stand two in
 * a row. A press anywhere on the tile opens the content. Where the content is undefined, a dashed
 * square of the same size keeps the place in the grid, with no press and no badge.
 */
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useColumnWidth } from '@/components/useColumnWidth';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { Marked } from './marked';

interface Props {
  /** Nothing where the studio has it no more. */
  content?: Marked;
  /** What can be done with it, in a corner of the picture. */
  badge: IconName;
}

/** A piece of content as one of two in a row. */
export function MarkedTile({ content, badge }: Props) {
  const navigation = useAppNavigation();
  // The 16 is the side padding that MarkedScreen gives its lists, and GAP is the tile's own right
  // margin. If one of them changes, the width here has to change with it, or two tiles won't fit
  // the row as meant.
  const width = useColumnWidth(2, 16, GAP);
  // Height follows width, so the picture is square whatever the screen measures.
  const picture = [styles.picture, { width, height: width }];
  if (!content) {
    return (
      <View style={[styles.tile, { width }]}>
        <View style={[picture, styles.gone]}>
          <LucideIcon name="file-x" size={32} color={colors.nightHint} />
        </View>
        <Text style={styles.goneText}>内容已被删除</Text>
      </View>
    );
  }
  // The badge has no press of its own: touching it opens the content like the rest of the tile.
  return (
    <Press accessibilityRole="link" onPress={() => content.open(navigation)} style={[styles.tile, { width }]}>
      <ImageCache source={{ uri: content.img }} style={picture} />
      <View style={styles.badge}>
        <LucideIcon name={badge} size={14} color={colors.white} />
      </View>
      <Text numberOfLines={2} style={styles.title}>
        {written(content.title)}
      </Text>
    </Press>
  );
}

/**
 * Has to stand above the style sheet, which reads it while the module loads. The component may
 * stand higher up, as it reads the value only when it renders.
 */
const GAP = 12;

const styles = StyleSheet.create({
  tile: { marginRight: GAP, marginBottom: 18, gap: 8 },
  picture: { borderRadius: 16 },
  gone: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: 'rgba(255,255,255,0.16)',
  },
  goneText: { color: colors.nightHint, fontSize: 14, fontStyle: 'italic' },
  badge: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.mask,
  },
  title: { color: colors.white, fontSize: 15, lineHeight: 21 },
});
