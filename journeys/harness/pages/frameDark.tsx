/*
 * Shows a dark ScreenFrame with its own scrolling turned off, because the FlatList inside scrolls
 * its sixty rows, numbered 0 to 59, itself.
 */
import { Text } from '@ui/components/Text';
import { FlatList } from 'react-native';
import { ScreenFrame } from '@/components/ScreenFrame';

export default function FrameDark() {
  return (
    <ScreenFrame title="课时流水" dark scroll={false} footer={<Text white>合计 12 课时</Text>}>
      <FlatList
        data={Array.from({ length: 60 }, (_, index) => index)}
        keyExtractor={String}
        renderItem={({ item }) => <Text white style={{ padding: 16 }}>{`第 ${item} 行`}</Text>}
      />
    </ScreenFrame>
  );
}
