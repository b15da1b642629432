/*
 * Draws a header with a link for more above a row of square covers that scrolls sideways. The
 * caller owns the rows and the navigation: taps are handed back through onPress and onMore. While
 * rows is undefined three placeholders stand in for the covers; an empty array counts as loaded
 * and gives an empty list.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { PlaceholderLine, PlaceholderMedia } from '@/components/list/Placeholder';
import { Press } from '@/components/Press';
import { colors } from '@/config/colors';
import type { PageLink } from '@/services/pageRecords';
import { useLook } from '@/theme/look';
import { Paragraph } from '@/ui/Paragraph';
import { Title } from '@/ui/Title';
import { windowWidth } from '@/utils/windowSize';

export interface RailOptions {
  title?: string;
  desc?: string;
  moreText?: string;
  moreLink?: PageLink;
}

interface Item {
  id: number;
  title: string;
  img: string;
}

/**
 * Generic so that a caller can pass richer rows and get its own type back in onPress and badge;
 * the rail itself reads just id, title and img.
 */
interface Props<Row extends Item> {
  options?: RailOptions;
  /** Undefined until they are loaded. */
  rows: Row[] | undefined;
  /**
   * Receives moreLink as it is in the options, so it must cope with undefined: the link is drawn
   * and can be pressed even when none is set.
   */
  onMore: (link: PageLink | undefined) => void;
  onPress: (row: Row) => void;
  /** Lies over the corner of a cover. */
  badge?: (row: Row) => ReactNode;
}

/** A titled section with covers side by side. */
export function Rail<Row extends Item>({ options = {}, rows, onMore, onPress, badge }: Props<Row>) {
  const { title, desc, moreText, moreLink } = options;
  const { ink, soft } = useLook();
  // The list's keys join id and index, so the same id may occur twice: 7_0 and 7_3 stay apart. A
  // window size of 3 keeps about one screen of covers mounted on either side of the visible ones.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <Title level={3} color={ink}>
            {title}
          </Title>
          <Paragraph level={1} color={colors.faint}>
            {desc}
          </Paragraph>
        </View>
        <Press
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => onMore(moreLink)}
          style={[styles.more, { backgroundColor: soft }]}
        >
          <Paragraph level={0} color={ink} numberOfLines={1}>
            {moreText}
          </Paragraph>
        </Press>
      </View>
      {rows ? (
        <FlatList
          horizontal
          data={rows}
          keyExtractor={({ id }, index) => `${id}_${index}`}
          renderItem={({ item }) => (
            <Press accessibilityRole="link" onPress={() => onPress(item)} pressedStyle={styles.pressed}>
              <ImageCache source={{ uri: item.img }} style={styles.cover} />
              <Paragraph level={2} color={ink} numberOfLines={1} textAlign="center" style={styles.title}>
                {item.title}
              </Paragraph>
              {badge?.(item)}
            </Press>
          )}
          initialNumToRender={3}
          maxToRenderPerBatch={3}
          windowSize={3}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.covers}
        />
      ) : (
        <View style={[styles.covers, styles.waiting]}>
          {Array.from({ length: 3 }, (_, index) => (
            <View key={index} style={styles.card}>
              <PlaceholderMedia size={CARD} style={styles.cover} />
              <PlaceholderLine width={70} noMargin style={styles.line} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const SIDE = 15;
/**
 * Sized so that a third cover peeks in and shows that the row scrolls. On a window 390 wide this
 * is (390 - 60) / 2.5 = 132: two covers with their spacing end at 309, which leaves 81 for the
 * third. It is computed once, when the module loads.
 */
const CARD = (windowWidth - 4 * SIDE) / 2.5;

/**
 * The list and the placeholders share the covers and cover styles, so pictures arrive where their
 * placeholders were. The waiting style adds what a plain View lacks, the row direction, and cuts
 * off the third placeholder at the edge.
 */
const styles = StyleSheet.create({
  section: { paddingBottom: 15 },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SIDE, marginBottom: 15 },
  texts: { flex: 1 },
  more: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 15 },
  covers: { paddingHorizontal: SIDE, gap: SIDE },
  waiting: { flexDirection: 'row', overflow: 'hidden' },
  card: { width: CARD },
  cover: { width: CARD, height: CARD, borderRadius: 10 },
  title: { width: CARD, marginVertical: 10 },
  line: { alignSelf: 'center', marginTop: 12, marginBottom: 12 },
  pressed: { opacity: 0.8 },
});
