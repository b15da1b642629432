import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { Press } from '@/components/Press';
import { type ImageViewerHandle, ImageViewerModal } from '@/components/viewer/ImageViewerModal';
import { tx } from '@/i18n/tx';

interface Props {
  images?: { url: string }[];
  /** The room that they have. */
  width: number;
  /** A tap on them is one on what they stand on. */
  still?: boolean;
}

const GAP = 6;

/** A note's photos, three to a row or one large one. A tap shows them over the whole screen. */
export function NotePhotos({ images, width, still = false }: Props) {
  const viewer = useRef<ImageViewerHandle>(null);
  if (!Array.isArray(images) || images.length === 0) return null;
  const size = Math.floor(images.length === 1 ? (width * 2) / 3 : (width - 2 * GAP) / 3);
  return (
    <View style={styles.grid}>
      {images.map(({ url }, index) => {
        const photo = (
          <ImageCache
            key={index}
            source={{ uri: url }}
            style={[styles.photo, { width: size, height: size }]}
          />
        );
        if (still) return photo;
        return (
          <Press
            key={index}
            accessibilityRole="imagebutton"
            accessibilityLabel={`${tx('图片')} ${index + 1}`}
            onPress={() => viewer.current?.show({ images, index })}
          >
            {photo}
          </Press>
        );
      })}
      <ImageViewerModal ref={viewer} />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  photo: { borderRadius: 8, overflow: 'hidden' },
});
