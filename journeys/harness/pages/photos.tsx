import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageUpload } from '@/components/imageUpload/ImageUpload';
import { Text } from '@/components/Text';

export default function Photos() {
  const [images, setImages] = useState<string[]>([]);
  return (
    <ScrollView style={styles.page}>
      <View style={styles.dark}>
        <ImageUpload maxNum={9} onChange={change => setImages(change.images)} />
      </View>
      <Text>{images.join('\n')}</Text>
      <ImageUpload defaultValue={['/media/picture/a-300x300.png', '/media/picture/b-300x300.png']} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  dark: { backgroundColor: '#0D0A0E' },
});
