/*
 * Shows a sheet with a line of text and a button, already open over a dark screen. It is fixed
 * open and its handlers are empty, so pressing or closing changes nothing here.
 */
import { View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { ScreenFrame } from '@/components/ScreenFrame';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

export default function SheetPage() {
  return (
    <ScreenFrame title="分享" dark>
      <Sheet open title="分享到" onClose={() => {}}>
        <View style={{ gap: 20, paddingHorizontal: 20 }}>
          <Text style={{ color: colors.white }}>和朋友一起跳舞</Text>
          <MainButton label="复制链接" onPress={() => {}} />
        </View>
      </Sheet>
    </ScreenFrame>
  );
}
