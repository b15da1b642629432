import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Placeholder, PlaceholderLine, PlaceholderMedia } from '@/components/list/Placeholder';
import { useLook } from '@/theme/look';
import { Title } from '@/ui';

/** At the sides of the rows, and between columns. */
export const ROWS_SIDE = 15;
export const ROWS_GAP = 10;

interface Props<Row> {
  title?: string;
  /** Undefined until they are loaded. */
  rows: Row[] | undefined;
  draw: (row: Row) => ReactElement;
  columns?: number;
  /** The rows keep their own distance from the sides. */
  wide?: boolean;
}

/** The rows of a block, below its title. Only those near the view are drawn, however many the block has loaded. */
export function Rows<Row extends { id: number }>({
  title,
  rows,
  draw,
  columns = 1,
  wide = false,
}: Props<Row>) {
  const { ink } = useLook();
  if (rows?.length === 0) return null;
  return (
    <View style={[styles.section, wide && rows && styles.wide]}>
      {title && (
        <Title level={3} color={ink}>
          {title}
        </Title>
      )}
      {rows ? (
        <FlatList
          data={rows}
          keyExtractor={({ id }, index) => `${id}_${index}`}
          renderItem={({ item }) => draw(item)}
          numColumns={columns}
          columnWrapperStyle={columns > 1 && styles.line}
          initialNumToRender={3}
          maxToRenderPerBatch={2}
          windowSize={6}
        />
      ) : (
        <Waiting />
      )}
    </View>
  );
}

const Waiting = () =>
  Array.from({ length: 3 }, (_, place) => (
    <Placeholder key={place} Left={Square} style={styles.waiting}>
      <PlaceholderLine width={80} />
      <PlaceholderLine />
      <PlaceholderLine width={30} noMargin />
    </Placeholder>
  ));

const Square = () => <PlaceholderMedia size={60} style={styles.square} />;

const styles = StyleSheet.create({
  section: { paddingHorizontal: ROWS_SIDE, paddingBottom: 15 },
  wide: { paddingHorizontal: 0, paddingTop: ROWS_GAP },
  line: { gap: ROWS_GAP },
  waiting: { paddingTop: 24 },
  square: { marginRight: 12 },
});
