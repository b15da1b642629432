/*
 * Renders two upload fields and a form row of pictures on top of a single uploads object. The
 * first field reports its images to this page, which prints them one to a line, and the submit
 * button asks the shared object whether it is ready.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PicturesRow } from '@/components/form/choiceRows';
import { ImageUpload } from '@/components/imageUpload/ImageUpload';
import { usePhotoUploads } from '@/components/imageUpload/usePhotoUploads';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { Button } from '@/ui';

export default function Photos() {
  // One object serves all three pickers, so the ready() check covers the uploads made through it
  // and not one field alone.
  const photos = usePhotoUploads();
  const [images, setImages] = useState<string[]>([]);
  // Takes the answer of photos.ready(): the label changes to the submitted text when it is true
  // and stays on, or returns to, the submit text when it is false.
  const [gone, setGone] = useState(false);
  return (
    <ScrollView style={styles.page}>
      <View style={styles.dark}>
        <ImageUpload uploads={photos} maxNum={9} onChange={change => setImages(change.images)} />
      </View>
      <Text>{images.join('\n')}</Text>
      <PicturesRow title="凭证" max={3} uploads={photos} />
      <Button onPress={() => setGone(photos.ready())}>{gone ? '已提交' : '提交'}</Button>
      <ImageUpload
        uploads={photos}
        defaultValue={['/media/picture/a-300x300.png', '/media/picture/b-300x300.png']}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  dark: { backgroundColor: '#0D0A0E' },
});
