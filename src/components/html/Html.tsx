import RenderHtml, {
  type CSSPropertyNameList,
  type CustomBlockRenderer,
  defaultHTMLElementModels,
  HTMLContentModel,
  isDomElement,
  type MixedStyleRecord,
  useContentWidth,
} from '@native-html/render';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { useLazyModule } from '@/components/useLazyModule';
import { useLook } from '@/theme/look';
import { lazyModule } from '@/utils/lazyModule';
import { followLink } from './followLink';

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
  return (
    <RenderHtml
      source={{ html }}
      contentWidth={width}
      baseStyle={{ color: ink, fontSize: 16 }}
      tagsStyles={tagsStyles}
      classesStyles={classesStyles}
      allowedStyles={TEXT_STYLES}
      customHTMLElementModels={models}
      renderers={renderers}
      renderersProps={{ a: { onPress: (_event, address) => followLink(navigation, address) } }}
      defaultTextProps={{ selectable: true }}
    />
  );
}

const TEXT_STYLES: CSSPropertyNameList = [
  'color',
  'backgroundColor',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'textAlign',
  'textDecorationLine',
];

const models = {
  video: defaultHTMLElementModels.video.extend({ contentModel: HTMLContentModel.block, isOpaque: true }),
};

const isOfWeb = (address: string | undefined): address is string =>
  address !== undefined && !/^(?!https?:)[a-z][a-z\d+.-]*:/i.test(address);

const Picture: CustomBlockRenderer = ({ tnode, onPress }) => {
  const navigation = useAppNavigation();
  const room = useContentWidth();
  const { src, alt, width } = tnode.attributes;
  if (!isOfWeb(src)) return null;
  const own = Number.parseInt(width ?? '', 10);
  const show = () => navigation.push('photoGallery', { images: [{ source: { uri: src } }], index: 0 });
  return (
    <Press accessibilityRole="image" accessibilityLabel={alt} onPress={onPress ?? show}>
      <ImageCache
        autoHeight
        source={{ uri: src }}
        style={{ width: own > 0 ? Math.min(own, room) : room, borderRadius: 8 }}
      />
    </Press>
  );
};

const player = lazyModule(() => import('@/components/video/InlineVideo'));

const Video: CustomBlockRenderer = ({ tnode }) => {
  const InlineVideo = useLazyModule(player, { onFailed: () => undefined })?.InlineVideo;
  const sources = tnode.domNode && isDomElement(tnode.domNode) ? tnode.domNode.children : [];
  const address =
    tnode.attributes.src ?? sources.filter(isDomElement).find(({ attribs }) => attribs.src)?.attribs.src;
  return InlineVideo && isOfWeb(address) ? <InlineVideo uri={address} /> : null;
};

const renderers = { img: Picture, video: Video };
