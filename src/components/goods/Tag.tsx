import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '@/components/Text';

/** A small label on a goods card. */
export const Tag = ({ text = '', style }: { text?: string; style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.tag, style]}>{text}</Text>
);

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
