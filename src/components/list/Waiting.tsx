/*
 * Fills the room its parent gives it and centres one text there, the usual one unless the caller
 * passes another.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { ThemeStyle } from '@/theme/styles';

/** Stands where content is on its way. */
export const Waiting = ({ text = '正在获取数据' }: { text?: string }) => (
  <View style={styles.area}>
    <Text style={styles.loading}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loading: { marginTop: 15, fontSize: 15, color: ThemeStyle.themeColor },
});
