/*
 * Lists goods whose links lead out of the app. A tap on a card copies the link, and the icon opens
 * the share dialog; a share that went through is reported for the note that belongs to the goods.
 * Copying and sharing each tell their own failure.
 */
import { ContentCard } from '@/components/ContentCard';
import { FavoriteHeart } from '@/components/FavoriteHeart';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { NB } from '@/components/price/NB';
import { tx } from '@/i18n/tx';
import { clipboard } from '@/platform/clipboard';
import { shareLink } from '@/platform/sharing';
import { microblogService } from '@/services/notes';
import { type OutsideGoodsRecord, outsideGoodsService } from '@/services/outsideGoods';
import { toasts } from '@/utils/toasts';
import type { PageWidgetProps } from '../renderer/contract';
import { Rows } from '../rows/Rows';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

/** Goods of the studio's shop outside of this app: members take their links there. */
export default function OutsideGoods(props: PageWidgetProps<RowOptions, OutsideGoodsRecord[]>) {
  const { title } = props.payload.options ?? {};
  // Asked for without paging, unlike the other lists that use the defaults of useOwnRows.
  const goods = useOwnRows(props, outsideGoodsService.list, { paged: false });
  return <Rows title={title} rows={goods} draw={drawGoods} />;
}

const drawGoods = (goods: OutsideGoodsRecord) => <OutsideCard goods={goods} />;

function OutsideCard({ goods }: { goods: OutsideGoodsRecord }) {
  // The default covers only a missing url; null passes through it, which is why share falls back
  // to an empty string once more.
  const { title, img, price, url = '', microblog } = goods;
  // The card calls this only if there is a url, so an empty one never overwrites what the member
  // has copied.
  const copy = () => clipboard.set(url).catch(() => toasts.fail('复制失败'));
  // Not one at a time: an iPhone never answers for a share that is given up in the other app.
  const share = async () => {
    const shared = await shareLink({ title: title ?? '', url: url ?? '' }).catch(() =>
      toasts.fail('分享失败'),
    );
    // Reported only after shareLink gives a truthy result and if the goods has a note with an id;
    // the goods' own id is not what the service asks for.
    if (shared && microblog?.id) await microblogService.share({ id: microblog.id });
  };
  // The heart needs that note as well and is left out without it, while the share icon is drawn in
  // either case.
  return (
    <ContentCard
      img={img}
      title={title}
      onPress={() => url && void copy()}
      note={<NB price={price} iconSize={16} fontStyle={{ fontSize: 15 }} />}
      actions={
        <>
          {Boolean(microblog?.id) && <FavoriteHeart content={goods} unavailable="暂无法收藏该商品" />}
          <LucideIcon
            name="share-2"
            size={16}
            color="#999"
            accessibilityLabel={tx('分享')}
            onPress={() => void share()}
          />
        </>
      }
    />
  );
}
