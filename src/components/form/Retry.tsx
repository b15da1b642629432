import { StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/** At the end of a row whose choices could not be loaded. */
export const Retry = ({ onPress }: { onPress: () => void }) => (
  <Press onPress={onPress}>
    <Text style={styles.text}>重试</Text>
  </Press>
);

const styles = StyleSheet.create({ text: { color: colors.link, fontSize: 15 } });
