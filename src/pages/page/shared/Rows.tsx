/*
 * Draws a block's rows in a list, or three placeholders while the rows are undefined. An empty
 * array counts as loaded: it ends the waiting and leaves a list without rows.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Placeholder, PlaceholderLine, PlaceholderMedia } from '@/components/list/Placeholder';
import { useLook } from '@/theme/look';
import { Title } from '@/ui/Title';

interface Props<Row> {
  title?: string;
  /** Undefined until they are loaded. */
  rows: Row[] | undefined;
  draw: (row: Row) => ReactElement;
}

/** The rows of a block, below its title. Only those near the view are drawn, however many the block has loaded. */
export function Rows<Row extends { id: number }>({ title, rows, draw }: Props<Row>) {
  const { ink } = useLook();
  // The place is part of each key, so an id that occurs twice, say 7 at places 0 and 3, gives
  // "7_0" and "7_3" instead of two equal keys. A row that moves therefore gets a new key and is
  // mounted anew.
  return (
    <View style={styles.section}>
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
          initialNumToRender={6}
          windowSize={6}
        />
      ) : (
        <Waiting />
      )}
    </View>
  );
}

/**
 * The place can serve as the key because these three never change their order.
 */
const Waiting = () =>
  Array.from({ length: 3 }, (_, place) => (
    <Placeholder key={place} Left={Square} style={styles.waiting}>
      <PlaceholderLine width={80} />
      <PlaceholderLine />
      <PlaceholderLine width={30} noMargin />
    </Placeholder>
  ));

/**
 * Defined outside Waiting so that it stays the same component from draw to draw and is not mounted
 * anew.
 */
const Square = () => <PlaceholderMedia size={60} style={styles.square} />;

const styles = StyleSheet.create({
  section: { paddingHorizontal: 15, paddingBottom: 15 },
  waiting: { paddingTop: 24 },
  square: { marginRight: 12 },
});
