import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { LinkRow } from '@/components/LinkRow';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

export interface Cell {
  icon: IconName;
  title: string;
  /** Under the title. */
  state?: ReactNode;
  /** At the right. */
  note?: string;
  /** Marks a row that is copied, where others lead on. */
  showCopy?: boolean;
  /** What it does can't be undone. */
  danger?: boolean;
  onPress: () => void;
}

/** The rows of the member's own screens: each leads on or does something. */
export const CellList = ({ data }: { data: Cell[] }) => (
  <View style={styles.list}>
    {data.map(({ icon, title, state, note, showCopy, danger, onPress }, index) => (
      <LinkRow
        key={title}
        lead={<LucideIcon name={icon} size={18} color={danger ? colors.error : colors.white} />}
        title={danger ? <Text style={styles.danger}>{title}</Text> : title}
        text={state}
        value={note}
        mark={showCopy ? 'Copy' : undefined}
        divided={index > 0}
        onPress={onPress}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { borderRadius: 16, overflow: 'hidden' },
  danger: { color: colors.error },
});
