/*
 * Shows pictures at full window width, either in a carousel or one below the other, and opens the
 * viewer on a tap. Both layouts use the same pressable pictures. The carousel reports the page it
 * is on, and the proportion of that picture sets its height.
 */
import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useProportions } from '@/components/image/proportions';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { ImagePlaceholder } from '@/components/viewer/ImagePlaceholder';
import { type ImageViewerHandle, ImageViewerModal } from '@/components/viewer/ImageViewerModal';
import { Swiper } from '@/components/viewer/Swiper';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { listOf } from '@/utils/listOf';
import { webAddress } from '@/utils/webAddress';
import type { PageWidgetProps } from '../renderer/contract';

const CAROUSEL = 1;
const BEFORE_KNOWN = 16 / 9;

/** Pictures as wide as the screen, each as high as it asks for; a tap opens them all. */
export default function ImageGallery({
  payload,
  hidden,
}: PageWidgetProps<{ layout_style?: number }, { img?: { url?: string } }[]>) {
  const { width } = useWindowDimensions();
  const viewer = useRef<ImageViewerHandle>(null);
  // Moves only with the carousel; in the other layout it stays 0.
  const [current, setCurrent] = useState(0);
  const pictures = listOf(payload.data).map(({ img }) => webAddress(img?.url));
  const isCarousel = payload.options?.layout_style === CAROUSEL;
  // Measures the picture in sight, so the carousel may change its height from page to page. At a
  // width of 360 it is 202.5 high until the proportion is known.
  const [proportion = BEFORE_KNOWN] = useProportions([pictures[current]]);

  // Each picture hands the viewer the full list and its own place in it, so the viewer can start
  // at the tapped one.
  const drawn = pictures.map((uri, index) => (
    <Press
      key={index}
      accessibilityRole="image"
      accessibilityLabel={tx('查看大图')}
      onPress={() => viewer.current?.show({ images: pictures.map(url => ({ url })), index })}
      pressedStyle={null}
    >
      <ThemeFastImage autoHeight source={{ uri }} hidden={hidden} style={{ width }} />
    </Press>
  ));
  // Has to stay below the hooks: a list that is empty at first and filled later would otherwise
  // change how many of them run.
  if (pictures.length === 0) return null;
  return (
    <>
      {isCarousel ? (
        <Swiper
          width={width}
          height={width / proportion}
          loadMinimal
          loadMinimalLoader={<ImagePlaceholder />}
          activeDotColor={colors.white}
          dotColor="rgba(255,255,255,0.4)"
          onIndexChanged={setCurrent}
        >
          {drawn}
        </Swiper>
      ) : (
        drawn
      )}
      <ImageViewerModal ref={viewer} />
    </>
  );
}
