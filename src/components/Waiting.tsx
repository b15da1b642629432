import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useLook } from '@/theme/look';
import { Text } from './Text';

/** In place of content that is on its way. */
export function Waiting({ text = '正在获取数据' }: { text?: string }) {
  const { ink, muted } = useLook();
  return (
    <View style={styles.area}>
      <ActivityIndicator color={ink} />
      <Text style={[styles.text, { color: muted }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 40,
  },
  text: { fontSize: 14, lineHeight: 20 },
});
