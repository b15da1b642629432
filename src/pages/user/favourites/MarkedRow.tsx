/*
 * Draws one marked piece of content as a full-width card with a picture, a title and an optional
 * line of detail. Pressing it calls the content's own open function with the navigation, so the
 * row needn't know what kind it shows. Content that is undefined gets a dashed card that leads
 * nowhere. In both cases the caller's extra element stands at the end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { Marked } from './marked';

interface Props {
  /** Nothing where the studio has it no more. */
  content?: Marked;
  /** At the end of the row. */
  after?: ReactNode;
}

/** A piece of content in one column. */
export function MarkedRow({ content, after }: Props) {
  // Taken before the early return below, since hooks have to run in the same order on each render.
  const navigation = useAppNavigation();
  // The extra element is still drawn here, so whatever control the caller puts there stays within
  // reach for a mark whose content is gone.
  if (!content) {
    return (
      <View style={[styles.card, styles.gone]}>
        <View style={styles.content}>
          <View style={[styles.picture, styles.lost]}>
            <LucideIcon name="file-x" size={28} color={colors.nightHint} />
          </View>
          <Text style={styles.goneText}>内容已被删除</Text>
        </View>
        {after}
      </View>
    );
  }
  const { img, title, line, open } = content;
  // The extra element is a sibling of the pressable part, not a child, so a press on it doesn't
  // open the content as well.
  return (
    <View style={styles.card}>
      <Press accessibilityRole="link" onPress={() => open(navigation)} style={styles.content}>
        <ImageCache source={{ uri: img }} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {written(title)}
          </Text>
          {line && (
            <View style={styles.line}>
              <LucideIcon name={line.icon} size={13} color={colors.nightHint} />
              <Text numberOfLines={1} style={styles.lineText}>
                {line.text}
              </Text>
            </View>
          )}
        </View>
      </Press>
      {after}
    </View>
  );
}

/**
 * The plain card carries a transparent border as wide as the dashed one, which keeps both kinds of
 * row the same in their insets.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 12,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 16,
    backgroundColor: colors.nightCard,
  },
  gone: { borderStyle: 'dashed', borderColor: 'rgba(255,255,255,0.16)', backgroundColor: 'transparent' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 80, height: 80, borderRadius: 12 },
  lost: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.nightCard },
  goneText: { flex: 1, color: colors.nightHint, fontSize: 15, fontStyle: 'italic' },
  texts: { flex: 1, gap: 8 },
  title: { color: colors.white, fontSize: 16, lineHeight: 22, fontWeight: '500' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  lineText: { flexShrink: 1, color: colors.nightSecond, fontSize: 12 },
});
