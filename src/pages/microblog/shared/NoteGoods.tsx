/*
 * Lays a note's goods side by side in a strip that scrolls sideways, each leading to its detail
 * page. Without goods it draws nothing.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { MicroblogNote } from '@/services/notes';
import { lookStyles } from '@/theme/look';

interface Props {
  goods: MicroblogNote['goods'];
  /** The room that they have. */
  width: number;
}

/** The goods to which a note points. */
export function NoteGoods({ goods, width }: Props) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  // Stands below the hooks, which have to run in the same order on each render.
  if (!Array.isArray(goods) || goods.length === 0) return null;
  // A single one takes the full width. Several are 60 narrower: with a width of 300 each is 240,
  // and after the gap of 8 the next one shows by 52.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={fixed.strip}
      contentContainerStyle={fixed.content}
    >
      {goods.map(({ id, img, title }) => (
        <Press
          key={id}
          accessibilityRole="link"
          onPress={() => navigation.push('goods/detail', { id })}
          style={[styles.goods, { width: goods.length === 1 ? width : width - 60 }]}
        >
          <ImageCache source={{ uri: img }} style={fixed.picture} />
          <Text numberOfLines={2} style={styles.title}>
            {written(title)}
          </Text>
        </Press>
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the strip as high as its goods.
 */
const fixed = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { gap: 8 },
  picture: { width: 40, height: 40, borderRadius: 6, overflow: 'hidden' },
});

const useStyles = lookStyles(look => ({
  goods: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 12,
    backgroundColor: look.soft,
  },
  title: { flex: 1, color: look.body, fontSize: 13, lineHeight: 18 },
}));
