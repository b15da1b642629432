/*
 * Draws a row of stars with the first `value` of them lit, to show a score or to choose one. With
 * `onChange` each star is a button that reports its place counted from 1; without it the row is a
 * single element to a screen reader. It keeps no state, so the parent has to pass the chosen value
 * back.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { tx } from '@/i18n/tx';
import lit from '@/images/fa/rater/active.png';
import unlit from '@/images/fa/rater/default.png';

interface RaterProps {
  num?: number;
  value?: number;
  size?: number;
  /** Without it the stars only show a score. */
  onChange?: (change: { value: number }) => void;
}

export const Rater = ({ num = 5, value = 3, size = 12, onChange }: RaterProps) => (
  <View style={styles.row} accessible={!onChange} accessibilityLabel={tx('{{value}}星', { value })}>
    {Array.from({ length: num }, (_, index) => {
      // A `value` of 3 lights the indexes 0, 1 and 2. A fraction rounds up: 3.5 lights index 3
      // too.
      const star = <Image source={index < value ? lit : unlit} style={{ width: size, height: size }} />;
      return onChange ? (
        <Press
          key={index}
          accessibilityLabel={tx('{{value}}星', { value: index + 1 })}
          hitSlop={{ top: 12, bottom: 12, left: 2, right: 2 }}
          onPress={() => onChange({ value: index + 1 })}
        >
          {star}
        </Press>
      ) : (
        <View key={index}>{star}</View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 5 } });
