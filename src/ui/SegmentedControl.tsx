/*
 * A row of tabs of which one is filled with the tint. It keeps the choice itself: a press stores
 * the index, which redraws the row, and then tells the owner the value and its index.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { antdTheme } from '@/config/antdTheme';
import { colors } from '@/config/colors';

interface SegmentedControlProps {
  /**
   * Each value is both the label and the React key, so no two may be equal.
   */
  values: string[];
  /** The segment chosen first. */
  selectedIndex?: number;
  tintColor?: string;
  disabled?: boolean;
  onValueChange?: (value: string, index: number) => void;
  style?: StyleProp<ViewStyle>;
}

export function SegmentedControl({
  values,
  selectedIndex = 0,
  tintColor = antdTheme.segmented_control_color,
  disabled = false,
  onValueChange,
  style,
}: SegmentedControlProps) {
  // The prop counts only at the first drawing; a later selectedIndex doesn't move the choice, and
  // a new key is needed to start over.
  const [chosen, setChosen] = useState(selectedIndex);
  return (
    <View role="tablist" style={[styles.bar, { borderColor: tintColor }, disabled && styles.disabled, style]}>
      {values.map((value, index) => (
        <Press
          key={value}
          role="tab"
          aria-selected={index === chosen}
          disabled={disabled}
          onPress={() => {
            // Runs for the segment already chosen too, so onValueChange may report the same index
            // twice in a row.
            setChosen(index);
            onValueChange?.(value, index);
          }}
          style={[styles.segment, index === chosen && { backgroundColor: tintColor }]}
        >
          <Text style={{ color: index === chosen ? colors.white : tintColor }}>{value}</Text>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 32, borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  disabled: { opacity: 0.5 },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
