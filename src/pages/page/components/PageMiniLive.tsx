/*
 * Shows live broadcasts as cards in two columns, where a tap opens the broadcast's detail page in
 * a WeChat mini program. The widget passes its props and the service's list call to useOwnRows,
 * and what comes back goes to Rows, which draws a record through drawLive. A card works out its
 * width first; the cover's height and the place of the dark band over its lower edge both follow
 * from that width. Below the cover the card offers its first goods, or a hint about sharing when
 * the broadcast has none.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { Press } from '@/components/Press';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { useColumnWidth } from '@/components/useColumnWidth';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { type MiniLiveRecord, miniLiveService } from '@/services/miniLive';
import { lookStyles } from '@/theme/look';
import { listOf } from '@/utils/listOf';
import { WechatClass } from '@/utils/wechat';
import type { PageWidgetProps } from '../renderer/contract';
import { ROWS_GAP, ROWS_SIDE, Rows } from '../rows/Rows';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

/** Live broadcasts, two in a row. */
export default function PageMiniLive(props: PageWidgetProps<RowOptions, MiniLiveRecord[]>) {
  const lives = useOwnRows(props, miniLiveService.list);
  return <Rows columns={2} rows={lives} draw={drawLive} />;
}

/**
 * Kept outside the widget so that Rows gets the same function on every render. It calls no hooks
 * itself: those live in MiniLiveItem, which is a component and so may use them for its own card.
 */
const drawLive = (live: MiniLiveRecord) => <MiniLiveItem live={live} />;

/**
 * Labels by live_status. A code that is not listed here, such as 108, shows as '-' on the card, so
 * a new status needs an entry before it can be read.
 */
const STATES: Record<number, string> = {
  101: '直播中',
  102: '未开始',
  103: '已结束',
  104: '禁播',
  105: '暂停中',
  106: '异常',
  107: '已过期',
};

function MiniLiveItem({ live }: { live: MiniLiveRecord }) {
  const styles = useStyles();
  // Takes the side and gap from Rows, so the card is measured with the spacing that module
  // exports. The cover is 1.6 times as high as wide: a width of 170 gives a height of 272, and the
  // band starts at 272 - 44 = 228, ending level with the cover.
  const width = useColumnWidth(2, ROWS_SIDE, ROWS_GAP);
  const { id, name, cover_img, live_status, anchor_name, share_img } = live;
  const goods = listOf(live.goods);
  // Undefined when there are no goods, and that decides the whole lower part: the picture falls
  // back to share_img, the name to the sharing text and the price to the hint. A first goods
  // without cover_img also borrows share_img but keeps its own name and price. The count over the
  // picture appears from two goods on, so three goods read 3种.
  const [first] = goods;
  return (
    <Press
      accessibilityRole="link"
      onPress={() => WechatClass.launchMini({ path: `/pages/miniLive/detail/index?id=${id}` })}
      pressedStyle={styles.pressed}
      style={[styles.card, { width }]}
    >
      <ImageCache source={{ uri: cover_img }} style={{ width, height: 1.6 * width }} />
      <View style={styles.state}>
        <LucideIcon name="camrecorder" size={12} color={colors.white} />
        <Text style={styles.stateText}>{STATES[live_status] ?? '-'}</Text>
      </View>
      <LinearGradient
        colors={['transparent', 'rgba(0,0,0,0.7)']}
        style={[styles.band, { top: 1.6 * width - BAND }]}
      >
        <Text numberOfLines={1} style={styles.anchor}>
          {written(anchor_name)}
        </Text>
      </LinearGradient>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {written(name)}
        </Text>
        <View style={styles.offer}>
          <View>
            <ImageCache source={{ uri: first?.cover_img ?? share_img }} style={styles.picture} />
            {goods.length > 1 && <Text style={styles.count}>{`${goods.length}种`}</Text>}
          </View>
          <View style={styles.offerTexts}>
            <Text numberOfLines={1} style={styles.offerName}>
              {first ? written(first.name) : '分享赚塔币'}
            </Text>
            {first ? (
              <GoodsPrice price={first.price} fontSize={13} />
            ) : (
              <Text style={styles.hint}>不定期抽奖</Text>
            )}
          </View>
        </View>
      </View>
    </Press>
  );
}

/**
 * Height of the gradient and also what is taken off the cover's height to place it, so a change
 * here moves both together.
 */
const BAND = 44;
const PICTURE = 34;

/**
 * The state label and the band are positioned absolutely within the card, and the card clips the
 * cover to its rounded corners. The bottom margin of a card makes the space between one row and
 * the next.
 */
const useStyles = lookStyles(look => ({
  card: {
    marginBottom: ROWS_GAP,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: look.card,
  },
  pressed: { opacity: 0.8 },
  state: {
    position: 'absolute',
    top: 10,
    left: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: colors.brand,
  },
  stateText: { color: colors.white, fontSize: 11, lineHeight: 14 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: BAND,
    justifyContent: 'flex-end',
    padding: 10,
  },
  anchor: { color: colors.white, fontSize: 12 },
  texts: { gap: 8, padding: 10 },
  name: { color: look.ink, fontSize: 14, fontWeight: '600' },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 4, overflow: 'hidden' },
  count: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    color: colors.white,
    backgroundColor: 'rgba(0,0,0,0.45)',
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
  },
  offerTexts: { flex: 1, gap: 4 },
  offerName: { color: look.body, fontSize: 12, lineHeight: 15 },
  hint: { color: look.muted, fontSize: 11, lineHeight: 14 },
}));
