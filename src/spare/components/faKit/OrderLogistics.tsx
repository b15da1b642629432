/*
 * Draws a small picture over a title, placed left, right or centre by the options in `dataSource`.
 * Each option may be missing, and so may the whole source.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Text } from '@/components/Text';

type Align = 'left' | 'right' | 'center';

interface Props {
  dataSource?: {
    options?: {
      align?: Align;
      background_color?: string;
      leading_image?: { url?: string };
      font_color?: string;
      title?: string;
    };
  };
  /**
   * Replaces the default map as a whole, so it has to name all three alignments.
   */
  justifyContent?: Record<Align, ViewStyle['justifyContent']>;
}

const places = { left: 'flex-start', right: 'flex-end', center: 'center' } as const;

/** A picture above its title, as the studio decorates them. */
export function OrderLogistics({ dataSource, justifyContent = places }: Props) {
  // With no options at all, align falls back to 'left', which the default map turns into
  // 'flex-start'; the colours and the title stay undefined.
  const { align = 'left', background_color, leading_image, font_color, title } = dataSource?.options ?? {};
  return (
    <View
      style={[styles.block, { backgroundColor: background_color, justifyContent: justifyContent[align] }]}
    >
      <View style={styles.item}>
        <ThemeFastImage source={{ uri: leading_image?.url }} resizeMode="contain" style={styles.picture} />
        <Text style={{ color: font_color }}>{title}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', padding: 10 },
  item: { alignItems: 'center', gap: 4 },
  picture: { width: 25, height: 25 },
});
