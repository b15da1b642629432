/*
 * Draws a short text as a rounded label, and wraps it in a pressable only when there is an
 * `onPress`.
 */
import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';

interface TagProps {
  text?: string;
  onPress?: () => void;
  backgroundColor?: string;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** A small label on a goods card. */
export function Tag({ text = '', onPress, backgroundColor, color, style }: TagProps) {
  // Later styles win: the defaults, then the two colour props, then `style`. An empty colour
  // string counts as none and keeps the default.
  const label = (
    <Text style={[styles.tag, backgroundColor ? { backgroundColor } : null, color ? { color } : null, style]}>
      {text}
    </Text>
  );
  return onPress ? (
    <Press hitSlop={8} onPress={onPress}>
      {label}
    </Press>
  ) : (
    label
  );
}

const styles = StyleSheet.create({
  tag: {
    fontSize: Platform.OS === 'ios' ? 11 : 10,
    color: '#ac8356',
    backgroundColor: '#FCF7F0',
    borderRadius: 3,
    paddingVertical: 2,
    paddingHorizontal: 5,
    overflow: 'hidden',
    textAlign: 'center',
  },
});
