/*
 * Lays out a form row with a label at the left, a control at the right and optional content below.
 * Parts that are empty are left out together with their wrappers, so a cell with only children has
 * no blank row above them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';

interface FieldCellProps {
  title?: ReactNode;
  /** A smaller line under the title. */
  desc?: ReactNode;
  /** The control at the right of the title. */
  right?: ReactNode;
  /** Drawn below the row. */
  children?: ReactNode;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
}

/** The row of a shop form. */
export function FieldCell({ title, desc, right, children, leftStyle, rightStyle }: FieldCellProps) {
  // Made boolean because a bare '' or 0 left in a `View` would be rendered as text, which React
  // Native allows only inside `Text`.
  const labelled = !!title || !!desc;
  return (
    <View style={styles.frame}>
      {(labelled || !!right) && (
        <View style={styles.row}>
          {labelled && (
            <View style={[styles.left, leftStyle]}>
              <Text style={styles.title}>{title}</Text>
              {!!desc && <Text style={styles.desc}>{desc}</Text>}
            </View>
          )}
          {!!right && <View style={[styles.right, rightStyle]}>{right}</View>}
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The label is 120 wide and the control takes the rest, or the full width without a label.
 */
const styles = StyleSheet.create({
  frame: { padding: 15, backgroundColor: '#fff', borderBottomWidth: 1, borderBottomColor: '#f8f8f8' },
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#fff' },
  left: { width: 120 },
  title: { fontSize: 15, lineHeight: 20, color: '#666' },
  desc: { marginTop: 5, fontSize: 10, color: '#999' },
  right: { flex: 1 },
});
