/*
 * Draws a block of linked pictures in one of three layouts, picked by number: a carousel of full
 * pages, a plain stack, or a carousel that leaves the neighbours in sight. Both carousels work out
 * their height from the proportions of the pictures and share their turning and box settings; the
 * stack leaves the height to the picture itself. A press on any picture goes back up to the page's
 * link handler.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type ImageStyle, StyleSheet, useWindowDimensions } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { useProportions } from '@/components/image/proportions';
import { Press } from '@/components/Press';
import { pictureName } from '@/components/pictureName';
import { ImagePlaceholder } from '@/components/viewer/ImagePlaceholder';
import { Swiper } from '@/components/viewer/Swiper';
import type { PageLink } from '@/services/pageRecords';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../renderer/contract';

interface Ad {
  img?: { url?: string };
  link?: PageLink;
}

interface Options {
  layout_style?: number;
  indicator_dots?: number;
  indicator_color?: string;
  indicator_active_color?: string;
  autoplay?: number;
  /** Milliseconds. */
  interval?: number;
  circular?: number;
  background_color?: string;
  padding_top?: number;
  padding_bottom?: number;
  previous_margin?: number;
  next_margin?: number;
  radius?: number;
}

interface LayoutProps {
  ads: Ad[];
  options: Options;
  hidden: boolean;
  onPress: (ad: Ad) => void;
}

/**
 * The three are function declarations and so exist before their place in the file is reached. As
 * const arrows further down they would throw when this table is built.
 */
const layouts: Record<number, (props: LayoutProps) => ReactNode> = {
  1: Carousel,
  2: Stack,
  3: Snapping,
};

/** The studio's banners, as high as their pictures ask for. */
export default function ImageAds({ payload, hidden, handelLink }: PageWidgetProps<Options, Ad[]>) {
  const ads = listOf(payload.data);
  const options = payload.options ?? {};
  // A missing layout_style is looked up as 0, which has no entry, so the block draws nothing, as
  // it does for an unknown number or no pictures.
  const Layout = layouts[options.layout_style ?? 0];
  if (!Layout || ads.length === 0) return null;
  return <Layout ads={ads} options={options} hidden={hidden} onPress={ad => handelLink(ad.link)} />;
}

/** Pages as wide as the window and as high as the first picture. */
function Carousel({ ads, options, hidden, onPress }: LayoutProps) {
  const { width } = useWindowDimensions();
  const { padding_top = 0, padding_bottom = 0, previous_margin = 0, next_margin = 0, radius } = options;
  // Only the first picture is measured, since all pages share its height. Until its proportion is
  // known, 16 / 9 stands in.
  const [proportion = BEFORE_KNOWN] = useProportions([ads[0]?.img?.url]);
  const height = width / proportion;
  // The paddings belong to the total height, so they are taken off the picture. At a width of 360
  // and 16 / 9 the block is 202.5 high; paddings of 10 and 10 leave 182.5 for the picture, and
  // margins of 15 and 15 leave 330 of the width.
  const size = {
    width: width - previous_margin - next_margin,
    height: Math.max(0, height - padding_top - padding_bottom),
  };
  return (
    <Swiper
      {...useTurning(options, hidden)}
      width={width}
      height={size.height}
      loadMinimal
      loadMinimalLoader={<ImagePlaceholder />}
      paginationStyle={{ bottom: padding_bottom + 6 }}
      style={[box(options), { height }]}
    >
      {ads.map((ad, index) => (
        <Picture
          key={index}
          index={index}
          ad={ad}
          style={{ ...size, marginLeft: previous_margin, borderRadius: radius }}
          onPress={onPress}
        />
      ))}
    </Swiper>
  );
}

/** Pages with their neighbours in sight, each as high as its own picture. */
function Snapping({ ads, options, hidden, onPress }: LayoutProps) {
  const { width } = useWindowDimensions();
  // One inset counts for both sides; next_margin is not read in this layout.
  const { previous_margin: inset = 60, radius } = options;
  // A page is the window less both insets: at 360 with insets of 60 it is 240 wide, and 135 high
  // at 16 / 9. Each picture has its own height, with the default for those not yet measured.
  const heights = useProportions(ads.map(({ img }) => img?.url)).map(
    (proportion = BEFORE_KNOWN) => (width - 2 * inset) / proportion,
  );
  // The highest page sets the height for all, 155 in that example. ImageAds lets no empty list
  // through; Math.max of nothing would be -Infinity.
  const height = Math.max(...heights) + ROOM_BELOW;
  // The picture is narrower than its page by GAP and gets half of it as margin on either side: 230
  // and twice 5 fill the 240.
  return (
    <Swiper
      {...useTurning(options, hidden)}
      width={width}
      height={height}
      inset={inset}
      removeClippedSubviews={false}
      paginationStyle={{ bottom: (options.padding_bottom ?? 0) + 2 }}
      style={[box(options), { height: undefined }]}
    >
      {ads.map((ad, index) => (
        <Picture
          key={index}
          index={index}
          ad={ad}
          style={{
            width: width - 2 * inset - GAP,
            height: heights[index],
            marginHorizontal: GAP / 2,
            borderRadius: radius,
          }}
          onPress={onPress}
        />
      ))}
    </Swiper>
  );
}

/**
 * Takes the window's width and no height; of the block's settings, none apply here.
 */
function Stack({ ads, onPress }: LayoutProps) {
  const { width } = useWindowDimensions();
  return ads.map((ad, index) => (
    <Picture key={index} index={index} ad={ad} autoHeight style={{ width }} onPress={onPress} />
  ));
}

interface PictureProps {
  index: number;
  ad: Ad;
  /**
   * The width is required because it is also handed on as askedWidth.
   */
  style: ImageStyle & { width: number };
  autoHeight?: boolean;
  onPress: (ad: Ad) => void;
}

const Picture = ({ index, ad, style, autoHeight, onPress }: PictureProps) => (
  <Press
    accessibilityRole="link"
    accessibilityLabel={pictureName(ad.link, index)}
    onPress={() => onPress(ad)}
  >
    <ImageCache
      source={{ uri: ad.img?.url }}
      autoHeight={autoHeight}
      askedWidth={style.width}
      style={style}
    />
  </Press>
);

/** What both carousels take from the block's settings. They stand still where nobody sees them. */
function useTurning(options: Options, hidden: boolean) {
  // Following the focus draws the carousel again when the screen is left or returned to, which
  // stops and restarts autoplay.
  const focused = useIsFocused();
  // The setting is in milliseconds and is divided by 1000 for the swiper: 3000 becomes 3. With 0,
  // a negative number or none, undefined is passed instead.
  const { interval = 0 } = options;
  return {
    loop: options.circular === 1,
    autoplay: options.autoplay === 1 && !hidden && focused,
    autoplayTimeout: interval > 0 ? interval / 1000 : undefined,
    showsPagination: options.indicator_dots === 1,
    dotColor: options.indicator_color,
    activeDotColor: options.indicator_active_color,
    dotStyle: styles.dot,
    activeDotStyle: styles.dot,
  };
}

/**
 * The outer frame of both carousels. Carousel sets its total height beside it, Snapping sets
 * undefined so that the paddings add to the height of the pages.
 */
const box = ({ background_color, padding_top, padding_bottom }: Options) => ({
  backgroundColor: background_color,
  paddingTop: padding_top,
  paddingBottom: padding_bottom,
});

/**
 * Width by height, so a height is a width divided by it.
 */
const BEFORE_KNOWN = 16 / 9;
const GAP = 10;
/** For the shadow and the dots. */
const ROOM_BELOW = 20;

const styles = StyleSheet.create({ dot: { width: 5, height: 5 } });
