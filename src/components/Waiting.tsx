import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useLook } from '@/theme/look';
import { Text } from './Text';

interface Props {
  text?: string;
  /** It stands among other content, or on a card, and takes no more room than it needs. */
  within?: boolean;
}

/** In place of content that is on its way. */
export function Waiting({ text = '正在获取数据', within = false }: Props) {
  const { ink, muted } = useLook();
  return (
    <View style={[styles.area, !within && styles.fill]}>
      <ActivityIndicator color={ink} />
      <Text style={[styles.text, { color: muted }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 40 },
  fill: { flex: 1 },
  text: { fontSize: 14, lineHeight: 20 },
});
