/*
 * A white block with a picture and title side by side, room for more below the title, and an
 * optional text across the full width. It only lays out what it is given; the title is cut after
 * two lines, the text is not.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';

interface Props {
  /**
   * Undefined and an empty string both give a plain grey square of the same size, so the title
   * keeps its place.
   */
  img: string | undefined;
  title: string;
  /** Below the title. */
  children?: ReactNode;
  /** Under both. */
  text?: string;
}

/** Says what the goods below belong to. */
export const SummaryHead = ({ img, title, children, text }: Props) => (
  <View style={styles.block}>
    <View style={styles.row}>
      {img ? (
        <ThemeFastImage source={{ uri: img }} style={styles.picture} />
      ) : (
        <View style={styles.picture} />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {written(title)}
        </Text>
        {children}
      </View>
    </View>
    {!!text && <Text style={styles.text}>{written(text)}</Text>}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12, marginBottom: 10, padding: 15, backgroundColor: colors.white },
  row: { flexDirection: 'row', gap: 14 },
  picture: { width: 100, height: 100, borderRadius: 10, backgroundColor: '#f5f5f5' },
  texts: { flex: 1, justifyContent: 'space-around' },
  title: { color: colors.text, fontSize: 17, lineHeight: 24, fontWeight: '600' },
  text: { color: colors.second, fontSize: 14, lineHeight: 22 },
});
