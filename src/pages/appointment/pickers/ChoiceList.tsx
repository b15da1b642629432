/*
 * Draws a virtualised radio list inside a bottom sheet for whatever kind of choice the caller has.
 * The caller owns the selection: it passes the chosen id in, each row compares its own id with it,
 * and a press hands the whole item back, extra fields included.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { AppointmentAvatar } from '../shared/ui/AppointmentAvatar';
import { INK, LINE, MUTED, SOFT } from '../shared/ui/colors';

export interface Choice {
  /** Empty for the choice that takes everything. */
  id: string;
  title: string;
  /**
   * When undefined the row has no second line; an empty string still draws one, which keeps its
   * minimum height of 17.
   */
  desc?: string;
  avatarUrl?: string;
}

interface Props<Item extends Choice> {
  choices: Item[];
  chosenId: string;
  onChoose: (choice: Item) => void;
  empty?: ReactElement;
  /**
   * May be false, so that a caller can write a condition followed by && and an element; the list
   * itself is given undefined instead.
   */
  footer?: ReactElement | false;
}

/** The choices of a sheet, of which only those near the view are drawn. */
export function ChoiceList<Item extends Choice>({ choices, chosenId, onChoose, empty, footer }: Props<Item>) {
  const renderItem = ({ item }: { item: Item }) => (
    <Row choice={item} chosen={item.id === chosenId} onChoose={onChoose} />
  );
  return (
    <BottomSheetFlatList
      data={choices}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListEmptyComponent={empty}
      ListFooterComponent={footer || undefined}
      initialNumToRender={8}
      maxToRenderPerBatch={8}
      windowSize={5}
      removeClippedSubviews
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      style={styles.fill}
    />
  );
}

/** Of the search box above the choices. */
export const searchStyle = { marginHorizontal: 20, marginBottom: 8 };

/**
 * The choice that takes everything has an empty id, so its title serves as the key: an id of ''
 * with the title '全部课程' gives '全部课程'. A list should hold one such choice at most.
 */
const keyOf = ({ id, title }: Choice) => id || title;

interface RowProps<Item extends Choice> {
  choice: Item;
  chosen: boolean;
  onChoose: (choice: Item) => void;
}

/**
 * memo drops the type parameter of a generic component, so the cast gives it back and onChoose
 * keeps the caller's item type.
 */
const Row = memo(<Item extends Choice>({ choice, chosen, onChoose }: RowProps<Item>) => (
  <Press
    role="radio"
    aria-checked={chosen}
    onPress={() => onChoose(choice)}
    style={[styles.row, chosen && styles.chosen]}
    pressedStyle={styles.pressed}
  >
    {Boolean(choice.avatarUrl) && <AppointmentAvatar size={38} name={choice.title} uri={choice.avatarUrl} />}
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.title}>
        {choice.title}
      </Text>
      {choice.desc !== undefined && (
        <Text numberOfLines={1} style={styles.desc}>
          {choice.desc}
        </Text>
      )}
    </View>
    {chosen && <LucideIcon name="check" size={18} color={INK} />}
  </Press>
)) as <Item extends Choice>(props: RowProps<Item>) => ReactElement;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { paddingHorizontal: 12, paddingBottom: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 12,
  },
  chosen: { backgroundColor: SOFT },
  pressed: { backgroundColor: LINE },
  texts: { flex: 1, gap: 3 },
  title: { color: INK, fontSize: 15, fontWeight: '500' },
  desc: { minHeight: 17, color: MUTED, fontSize: 13 },
});
