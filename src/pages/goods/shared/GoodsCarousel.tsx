import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { ImagePlaceholder } from '@/components/viewer/ImagePlaceholder';
import { type ImageViewerHandle, ImageViewerModal } from '@/components/viewer/ImageViewerModal';
import { Swiper } from '@/components/viewer/Swiper';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import type { GoodsRecord } from '@/services/goodsRecords';
import { listOf } from '@/utils/listOf';

/** The pictures of a goods, and the way to its video. */
export function GoodsCarousel({ goods }: { goods: Pick<GoodsRecord, 'images' | 'media_id' | 'media'> }) {
  const navigation = useAppNavigation();
  const { width } = useWindowDimensions();
  // Shared by the frame, the loader and each picture, so the layout does not jump as pictures
  // load; the height follows the width when the window changes.
  const square = [styles.ground, { width, height: width }];
  // Null until the modal has mounted, hence the optional call in the press handler.
  const viewer = useRef<ImageViewerHandle>(null);
  // Zero-based index of the visible picture, read only by the counter. The counter adds 1 and caps
  // it at the length: if 4 was selected and the list shrinks to 2 pictures, it reads 2/2 and not
  // 5/2.
  const [selected, setSelected] = useState(0);
  const pictures = listOf(goods.images);
  // Both a `media_id` and a url are needed. With a url the dots give way to the play button, which
  // sits at the same bottom centre.
  const videoUrl = goods.media_id ? goods.media?.url : undefined;
  return (
    <View style={square}>
      <Swiper
        width={width}
        height={width}
        loadMinimal
        loadMinimalLoader={<ImagePlaceholder style={square} />}
        showsPagination={!videoUrl}
        activeDotColor="#666"
        onIndexChanged={setSelected}
      >
        {pictures.map((url, index) => (
          <Press
            key={index}
            accessibilityLabel={tx('商品图片')}
            onPress={() => viewer.current?.show({ images: pictures.map(one => ({ url: one })), index })}
            pressedStyle={null}
          >
            <ImageCache source={{ uri: url }} style={square} />
          </Press>
        ))}
      </Swiper>
      {pictures.length === 0 && (
        <View style={styles.none}>
          <ImageCache resizeMode="contain" style={styles.noPicture} />
        </View>
      )}
      {!!videoUrl && pictures.length > 1 && (
        <Text style={styles.counter}>{`${Math.min(selected + 1, pictures.length)}/${pictures.length}`}</Text>
      )}
      {!!videoUrl && (
        <Press
          onPress={() => navigation.navigate('fullScreenVideo', { uri: videoUrl, playing: true })}
          style={styles.video}
        >
          <LucideIcon name="play" size={16} color={colors.white} fill={colors.white} />
          <Text style={styles.videoText}>播放</Text>
        </Press>
      )}
      <ImageViewerModal ref={viewer} />
    </View>
  );
}

/**
 * Shared look of what lies over a picture; the counter spreads all of it, the play button takes
 * only the background and colours its text itself.
 */
const overPicture = { color: colors.white, backgroundColor: 'rgba(0,0,0,0.45)' };

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.page },
  none: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  noPicture: { width: '50%', height: '50%' },
  counter: {
    ...overPicture,
    position: 'absolute',
    right: 14,
    bottom: 14,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 12,
    fontVariant: ['tabular-nums'],
  },
  video: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: overPicture.backgroundColor,
  },
  videoText: { color: colors.white, fontSize: 13 },
});
