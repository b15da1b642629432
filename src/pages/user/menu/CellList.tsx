import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { cardBackgroundColor } from '@/config/config';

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
      <Press key={title} onPress={onPress} style={[styles.row, index > 0 && styles.divided]}>
        <LucideIcon name={icon} size={18} color={danger ? colors.error : colors.white} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, danger && styles.danger]}>
            {title}
          </Text>
          {state}
        </View>
        {note !== undefined && <Text style={styles.note}>{note}</Text>}
        <LucideIcon name={showCopy ? 'Copy' : 'chevron-right'} size={16} color="rgba(255,255,255,0.5)" />
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, borderRadius: 16, backgroundColor: cardBackgroundColor },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(255,255,255,0.1)' },
  texts: { flex: 1, gap: 3 },
  title: { color: colors.white, fontSize: 15 },
  danger: { color: colors.error },
  note: { color: colors.nightSecond, fontSize: 14 },
});
