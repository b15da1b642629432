import RenderHtml, {
  type CSSPropertyNameList,
  type CustomBlockRenderer,
  type DomVisitorCallbacks,
  defaultHTMLElementModels,
  HTMLContentModel,
  isDomElement,
  type MixedStyleRecord,
  useContentWidth,
} from '@native-html/render';
import { use, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { useLazyModule } from '@/components/useLazyModule';
import { useTextScale } from '@/theme/fonts';
import { DarkGround, useLook } from '@/theme/look';
import { lazyModule } from '@/utils/lazyModule';
import { webAddress } from '@/utils/webAddress';
import { fitStyles } from './fitStyles';
import { fitTables, mergedCells } from './fitTables';
import { followLink } from './followLink';
import { keepWords } from './keepWords';
import { pictureWidth } from './pictureWidth';

interface Props {
  html: string;
  /** Of the text column; no picture is wider. */
  width: number;
  /** Keep these the same from draw to draw: the text is read anew when they change. */
  tagsStyles?: MixedStyleRecord;
  classesStyles?: MixedStyleRecord;
}

/**
 * A text that the studio has written with its editor. It is drawn with the app's own views: nothing in it runs, and its
 * styles change how it looks but not its place.
 */
export function Html({ html, width, tagsStyles, classesStyles }: Props) {
  const navigation = useAppNavigation();
  const { ink } = useLook();
  const dark = use(DarkGround);
  return (
    <RenderHtml
      // The text is read only once.
      key={String(dark)}
      domVisitors={dark ? onDark : onLight}
      source={{ html }}
      contentWidth={width}
      baseStyle={{ color: ink, fontSize: 16 }}
      tagsStyles={tagsStyles}
      classesStyles={{ ...mergedCells, ...classesStyles }}
      allowedStyles={TEXT_STYLES}
      customHTMLElementModels={models}
      renderers={renderers}
      renderersProps={{ a: { onPress: (_event, address) => followLink(navigation, address) } }}
      defaultTextProps={{ selectable: true }}
    />
  );
}

const visit = (dark: boolean): DomVisitorCallbacks => ({
  onDocument(text) {
    keepWords(text);
    fitTables(text);
    fitStyles(text, { dark, struck: false });
  },
});
const onDark = visit(true);
const onLight = visit(false);

const TEXT_STYLES: CSSPropertyNameList = [
  'color',
  'backgroundColor',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
];

const models = {
  video: defaultHTMLElementModels.video.extend({ contentModel: HTMLContentModel.block, isOpaque: true }),
};

const isOfWeb = (address: string | undefined): address is string =>
  address !== undefined && !/^(?!https?:)[a-z][a-z\d+.-]*:/i.test(address);

/** What is pasted from a word processor may hold its pictures itself. */
const isPicture = (address: string | undefined): address is string =>
  isOfWeb(address) || /^data:image\//i.test(address ?? '');

/** A browser would complete `//host/…` by itself, a phone doesn't. */
const whole = (address: string) => (/^\s*\/\//.test(address) ? webAddress(address) : address);

const Picture: CustomBlockRenderer = ({ tnode, onPress }) => {
  const navigation = useAppNavigation();
  const column = useContentWidth();
  // Lists and quotes leave it less room than the column has.
  const [room, setRoom] = useState<number>();
  const [own, setOwn] = useState<number>();
  const { src, alt } = tnode.attributes;
  if (!isPicture(src)) return null;
  const given = pictureWidth(tnode.attributes, column);
  const width = given ?? Math.min(own ?? column, column);
  const source = { uri: whole(src) };
  const show = () => navigation.push('photoGallery', { images: [{ source }], index: 0 });
  return (
    <Press
      accessibilityRole="image"
      accessibilityLabel={alt}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      onPress={onPress ?? show}
      style={{ width, maxWidth: '100%' }}
    >
      {room && (
        <ImageCache
          autoHeight
          askedWidth={Math.min(given ?? column, column)}
          source={source}
          onLoad={({ pixels }) => setOwn(pixels)}
          style={{ width: room, borderRadius: 8 }}
        />
      )}
    </Press>
  );
};

const player = lazyModule(() => import('@/components/video/InlineVideo'));

const Video: CustomBlockRenderer = ({ tnode }) => {
  const InlineVideo = useLazyModule(player, { onFailed: () => undefined })?.InlineVideo;
  const sources = tnode.domNode && isDomElement(tnode.domNode) ? tnode.domNode.children : [];
  const address =
    tnode.attributes.src ?? sources.filter(isDomElement).find(({ attribs }) => attribs.src)?.attribs.src;
  return InlineVideo && isOfWeb(address) ? <InlineVideo uri={whole(address)} /> : null;
};

/** One that has no room in the column scrolls sideways. */
const Table: CustomBlockRenderer = ({ TDefaultRenderer, ...table }) => {
  const width = Number(table.tnode.attributes.width) * useTextScale();
  const drawn = <TDefaultRenderer {...table} />;
  if (width <= useContentWidth()) return drawn;
  return (
    <ScrollView horizontal>
      <View style={{ width }}>{drawn}</View>
    </ScrollView>
  );
};

const renderers = { img: Picture, table: Table, video: Video };
