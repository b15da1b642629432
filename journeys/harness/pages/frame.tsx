/*
 * Puts sixteen plain text fields in a ScreenFrame with a fixed footer button and a refresh that
 * ends after half a second, to show the frame with long content.
 */
import { Text } from '@ui/components/Text';
// biome-ignore lint/style/noRestrictedImports: a bare field shows the frame alone
import { StyleSheet, TextInput, View } from 'react-native';
import { ScreenFrame } from '@/components/ScreenFrame';
import { colors } from '@/config/colors';

export default function Frame() {
  // Sixteen fields of 48 with fifteen gaps of 12 and 16 of padding at both ends make 980 in
  // height, enough to scroll on many phones. The refresh promise has to resolve, since that is how
  // its end is signalled.
  return (
    <ScreenFrame
      title="编辑资料"
      onRefresh={() => new Promise(done => setTimeout(done, 500))}
      contentStyle={styles.content}
      footer={
        <View style={styles.button}>
          <Text color={colors.white} size={16} weight="600">
            保存
          </Text>
        </View>
      }
    >
      {Array.from({ length: 16 }, (_, index) => (
        <TextInput
          key={index}
          style={styles.input}
          placeholderTextColor="#9E9E9E"
          placeholder={`第 ${index + 1} 项`}
        />
      ))}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 12 },
  input: { height: 48, paddingHorizontal: 16, borderRadius: 12, backgroundColor: colors.white, fontSize: 16 },
  button: {
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#BB0724',
  },
});
