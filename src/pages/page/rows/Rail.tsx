/*
 * Draws a title with a link beside it and, below, a row of square covers that scrolls sideways.
 * `useOwnRows` builds the requests from the block's options and data and registers them on the
 * block's `ref`; the rows then come back through the block's payload. Until that happens three
 * placeholders stand in their place, while the header shows from the start.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { PlaceholderLine, PlaceholderMedia } from '@/components/list/Placeholder';
import { Press } from '@/components/Press';
import { useColumnWidth } from '@/components/useColumnWidth';
import type { PageLink } from '@/services/pageRecords';
import type { PagedList, PagingQuery } from '@/store/held';
import { useLook } from '@/theme/look';
import { Paragraph, Title } from '@/ui';
import type { ServiceFunction } from '@/utils/service';
import type { PageWidgetProps } from '../renderer/contract';
import { type RowOptions, useOwnRows } from './useOwnRows';

interface Options extends RowOptions {
  desc?: string;
  moreText?: string;
  moreLink?: PageLink;
}

/**
 * For widgets that hand their own props on to `Rail` and add the service and the press handler.
 */
export type RailBlock<Row> = PageWidgetProps<Options, Row[]>;

/**
 * The least that a row needs to be drawn. The same `id` may occur twice in a list, since the key
 * joins it with the index: "5_0" and "5_3" stay apart.
 */
interface Item {
  id: number;
  title: string;
  img: string;
}

interface Props<Row extends Item> extends RailBlock<Row> {
  service: ServiceFunction<PagingQuery, PagedList<Row>>;
  /** What the service is asked for besides. */
  query?: PagingQuery;
  /** Goes on with further rows at the end of the page. */
  paged?: boolean;
  onPress: (row: Row) => void;
  /** Lies over the corner of a cover. */
  badge?: (row: Row) => ReactNode;
}

/** A block with covers side by side, below its title. */
export function Rail<Row extends Item>({
  service,
  query,
  paged = false,
  onPress,
  badge,
  ...block
}: Props<Row>) {
  // `all` sends the ids in the block's data even where the source is not "choose", and asks for up
  // to 100 rows at a time. `service`, `query` and the options are read at the first draw only;
  // later changes to them don't reach the requests. An empty result is still an array, so it ends
  // the placeholders and leaves an empty list below the header.
  const rows = useOwnRows(block, service, { all: true, paged, query });
  const { title, desc, moreText, moreLink } = block.payload.options ?? {};
  const { ink, muted, soft } = useLook();
  const { width, fontScale } = useWindowDimensions();
  // One size for covers, titles and placeholders, so that the columns keep their width when the
  // rows arrive.
  const size = useColumnWidth(2.5, SIDE, SIDE);
  const cover = [styles.cover, { width: size, height: size }];
  // Large type counts like a narrow window: a width of 390 at scale 1 gives 390 and one line, at
  // scale 1.3 it gives 300 and two.
  const titleLines = width / fontScale < 375 ? 2 : 1;
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <Title level={3} color={ink}>
            {title}
          </Title>
          <Paragraph level={1} color={muted}>
            {desc}
          </Paragraph>
        </View>
        <Press
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => block.handelLink(moreLink)}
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
              <ImageCache source={{ uri: item.img }} style={cover} />
              <Paragraph
                level={2}
                color={ink}
                lineHeight={20}
                numberOfLines={titleLines}
                textAlign="center"
                style={[styles.title, { width: size }]}
              >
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
            <View key={index} style={{ width: size }}>
              <PlaceholderMedia size={size} style={styles.cover} />
              <PlaceholderLine width={70} noMargin style={styles.line} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Has to stand above `styles`, which reads it while the module loads; `Rail` reads it only when it
 * draws.
 */
const SIDE = 15;

/**
 * `waiting` lays the placeholders side by side as the horizontal list does with covers, and cuts
 * off what goes beyond the edge.
 */
const styles = StyleSheet.create({
  section: { paddingBottom: 15 },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SIDE, marginBottom: 15 },
  texts: { flex: 1 },
  more: { maxWidth: '40%', paddingHorizontal: 8, paddingVertical: 2, borderRadius: 15 },
  covers: { paddingHorizontal: SIDE, gap: SIDE },
  waiting: { flexDirection: 'row', overflow: 'hidden' },
  cover: { borderRadius: 10 },
  title: { marginVertical: 10 },
  line: { alignSelf: 'center', marginTop: 12, marginBottom: 12 },
  pressed: { opacity: 0.8 },
});
