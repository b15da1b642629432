/*
 * Puts the picture components on one screen: a looping swiper whose pictures open the modal at
 * their own place, a text that shows an address outside the list, and a text that leads to the
 * gallery route. The modal is driven through its ref, so a tap does nothing until it has mounted.
 */
import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { ImagePlaceholder } from '@/components/viewer/ImagePlaceholder';
import { type ImageViewerHandle, ImageViewerModal } from '@/components/viewer/ImageViewerModal';
import { Swiper } from '@/components/viewer/Swiper';

/**
 * Three names end in a size and the last has none. The addresses also serve as React keys, so they
 * must stay distinct.
 */
const uris = ['a-600x400', 'b-400x900', 'c-1200x500', 'd'].map(name => `/media/picture/${name}.png`);

export default function Viewer() {
  const viewer = useRef<ImageViewerHandle>(null);
  const navigation = useAppNavigation();
  // The gallery route gets source and caption, while the modal gets url, so the same addresses are
  // shaped twice.
  const images = uris.map(uri => ({ source: { uri }, caption: uri }));
  return (
    <View style={styles.page}>
      <Swiper loadMinimal loadMinimalLoader={<ImagePlaceholder />} index={1} loop autoplay>
        {uris.map((uri, index) => (
          <Press
            key={uri}
            accessibilityRole="imagebutton"
            accessibilityLabel={`picture ${index + 1}`}
            onPress={() => viewer.current?.show({ images: uris.map(url => ({ url })), index })}
          >
            <Image source={{ uri }} style={styles.picture} />
          </Press>
        ))}
      </Swiper>
      <Text onPress={() => viewer.current?.show({ images: [{ url: '/media/nothing.png' }] })}>missing</Text>
      <Text onPress={() => navigation.navigate('photoGallery', { images, index: 2 })}>gallery</Text>
      <ImagePlaceholder />
      <ImageViewerModal ref={viewer} closeBtnVisible />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f8f8f8' },
  picture: { width: '100%', height: 240 },
});
