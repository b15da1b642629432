/*
 * Shows one album with its cover, its tracks and, while it is for sale, a bar to buy it. Two loads
 * run side by side, one for the album's record and one for its tracks, and the route parameters
 * stand in for the record until it arrives. One flag, derived from both loads and the purchased
 * keys in the store, decides whether the bar is drawn and what a press on a track or on the play
 * button does. A paid purchase reloads the tracks, and their can_play values then settle that flag
 * anew.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { Loaded } from '@/components/Loaded';
import { LoadFailed } from '@/components/LoadFailed';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import { useAppNavigation, useParams } from '@/components/navigation';
import { BuyBar } from '@/components/price/BuyBar';
import { NB } from '@/components/price/NB';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useLoad } from '@/components/useLoad';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { CoverLight } from '@/music/playing/CoverLight';
import { TrackRow } from '@/music/playing/TrackRow';
import { usePlayback } from '@/music/playing/usePlayback';
import { getAlbumContentListParams } from '@/music/tracks';
import { ContentPurchase } from '@/pages/lesson/shared/ContentPurchase';
import { systemAlert } from '@/platform/systemAlert';
import { type AlbumContent, albumContentService, albumService } from '@/services/album';
import { RelationTypeEnum } from '@/services/relationType';
import { useDispatch, useStore } from '@/store/hooks';
import { toasts } from '@/utils/toasts';
import { AlbumActions } from './AlbumActions';
import { isForSale } from './albumAccess';

export const screenProps = { options: standardOptions('音乐专辑') };

/** An album: what is in it, what it costs, and the way to play it. */
export default function AlbumInfo() {
  const given = useParams<'album/info'>();
  const { id } = given;
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const ensureLogin = useEnsureLogin();
  const login = useStore(state => state.user.login);
  // Holds keys made of a relation type and an id, the form in which isForSale looks for this
  // album.
  const purchased = useStore(state => state.virtualOrder.purchased);
  // The member may come back with the right to it.
  const options = { subject: id, onReturn: true };
  const info = useLoad(signal => albumService.info({ id }, { signal }), options);
  const tracks = useLoad(
    signal => albumContentService.list(getAlbumContentListParams(id), { signal }),
    options,
  );
  // Gives true only when both reloads give something truthy, so one good answer can't hide that
  // the other failed. Pulling down, the list's own reload and the retry button all go through here
  // and refresh both halves.
  const reload = async () => (await Promise.all([info.reload(), tracks.reload()])).every(Boolean);
  useEffect(() => {
    // Runs again when the login changes, so a member who logs in on this screen gets their
    // purchases without leaving it.
    if (login) void dispatch({ type: 'virtualOrder/purchased' });
  }, [login, dispatch]);

  // May be no more than the route parameters, so fields such as the title and the image can be
  // absent below.
  const album = info.value ?? given;
  const rows = tracks.value?.list ?? [];
  // Stays false until the tracks are known, so the bar doesn't flash up for an album the member
  // can already play. A paid album with no purchased key is for sale when no row has can_play, but
  // a single playable row is enough to make this false.
  const forSale = tracks.value !== undefined && isForSale(album, rows, purchased);

  // Ends without a word when the login is missing, or when the purchase is neither paid nor gives
  // a reason.
  const [buy, buying] = useWrite(async () => {
    if (!ensureLogin()) return;
    const { paid, reason } = await ContentPurchase.buy({
      relation_type: RelationTypeEnum.ALBUM,
      relation_id: id,
    });
    // Only the tracks are needed: once a row comes back playable, forSale turns false and the bar
    // goes.
    if (paid) await tracks.reload();
    else if (reason) toasts.info(reason);
  });
  // A track passes its row and index; the play button passes neither and means the whole album.
  function play(row?: AlbumContent, index?: number) {
    if (forSale) return row ? void buy() : systemAlert('请先获得权限', undefined, [{ text: '好的' }]);
    // Compares with false itself, so a row that lacks can_play is still played.
    if (row?.can_play === false) return toasts.info(row.playback_message || '当前曲目暂不可播放');
    // The index counts within rows, so the same list has to go with it. From the play button both
    // id and index are undefined.
    navigation.navigate('album/catalogue', { album_id: id, id: row?.id, index, contentList: rows });
  }

  return (
    <ScreenFrame
      dark
      title="音乐专辑"
      onRefresh={reload}
      footer={
        forSale && (
          <BuyBar busy={buying} onBuy={buy}>
            <NB price={album.pay_amount} iconSize={23} fontStyle={styles.amount} />
          </BuyBar>
        )
      }
    >
      {album.title && (
        <View style={styles.head}>
          <CoverLight artwork={album.img} />
          <ImageCache source={{ uri: album.img ?? '' }} style={styles.cover} />
          <View style={styles.texts}>
            <Text accessibilityRole="header" numberOfLines={3} style={styles.title}>
              {written(album.title)}
            </Text>
            <AlbumActions album={album} onPlay={() => play()} />
          </View>
        </View>
      )}
      <Loaded load={{ ...tracks, reload }}>
        {({ list, total_number }) =>
          list.length > 0 ? (
            <>
              <Tracks rows={list} onPlay={play} />
              {total_number > list.length && (
                <Text style={styles.more}>
                  {tx('共 {{count}} 首，播放时全部加入队列', { count: total_number })}
                </Text>
              )}
            </>
          ) : info.failed && !album.title ? (
            <LoadFailed reason={info.failed} onRetry={reload} />
          ) : (
            <ListEmptyView desc="专辑还没有曲目" />
          )
        }
      </Loaded>
    </ScreenFrame>
  );
}

interface TracksProps {
  rows: AlbumContent[];
  /**
   * The index starts at 0, while the place shown on the row is one higher.
   */
  onPlay: (row: AlbumContent, index: number) => void;
}

function Tracks({ rows, onPlay }: TracksProps) {
  // Ids are compared as strings, so 7 and '7' mean the same track. With nothing playing this is an
  // empty string.
  const playing = usePlayback(({ track }) => String(track?.id ?? ''));
  return rows.map((row, index) => (
    <TrackRow
      key={row.id}
      title={row.title}
      place={index + 1}
      duration={Number(row.media?.file_second) || 0}
      active={String(row.id) === playing}
      locked={row.can_play === false}
      onPress={() => onPlay(row, index)}
    />
  ));
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 18, padding: 20, overflow: 'hidden' },
  cover: { width: 124, height: 124, borderRadius: 16 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 12 },
  title: { color: colors.white, fontSize: 20, fontWeight: '600', lineHeight: 27 },
  more: { padding: 20, color: colors.nightHint, fontSize: 13, textAlign: 'center' },
  amount: { color: colors.playing, fontSize: 20 },
});
