/*
 * Draws a heading with an optional small picture before it, on the background colour from the
 * options. The picture and text move together to the left, centre or right.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Text } from '@/components/Text';
import { useLook } from '@/theme/look';
import type { PageWidgetProps } from '../renderer/contract';

interface Options {
  title?: string;
  align?: string;
  background_color?: string;
  font_color?: string;
  leading_image?: { url?: string } | null;
}

/**
 * Centre has no entry because it is the fallback: a missing or unknown align ends up there too.
 */
const places: Record<string, 'flex-start' | 'flex-end'> = { left: 'flex-start', right: 'flex-end' };

export default function Title({ payload, hidden }: PageWidgetProps<Options>) {
  const { title = '', align = '', background_color, font_color, leading_image } = payload.options ?? {};
  // The ink is asked for with the title's own background in mind, and gives way to font_color when
  // that is set.
  const { ink } = useLook(background_color);
  const justifyContent = places[align] ?? 'center';
  return (
    <View style={[styles.row, { justifyContent, backgroundColor: background_color }]}>
      {leading_image?.url && (
        <ThemeFastImage source={{ uri: leading_image.url }} hidden={hidden} style={styles.picture} />
      )}
      <Text accessibilityRole="header" style={[styles.title, { color: font_color ?? ink }]}>
        {title}
      </Text>
    </View>
  );
}

/**
 * Shrinking with no minimum width lets a long title wrap beside the picture instead of pushing
 * past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 5, paddingHorizontal: 15 },
  picture: { width: 30, height: 30, marginRight: 5 },
  title: { flexShrink: 1, minWidth: 0, fontSize: 22, fontWeight: 'bold' },
});
