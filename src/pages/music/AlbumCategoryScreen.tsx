/*
 * Lists the albums of the category named in the route, page by page through `FlatListCom`, each as
 * a card that opens `album/info`. Without a category id no request is made, and the same empty
 * picture is shown that the list uses when it finds nothing.
 */
import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { FlatListCom } from '@/components/list/FlatListCom';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import { useAppNavigation, useParams } from '@/components/navigation';
import { Press } from '@/components/Press';
import { NB } from '@/components/price/NB';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import searchEmpty from '@/images/fetchStatus/search_empty.png';
import { albumService, type MusicAlbum } from '@/services/album';

export const screenProps = { options: standardOptions('Music') };

/**
 * Shared by the list and the screen without an id, so both look alike. Outside the component it
 * also stays the same object from draw to draw.
 */
const empty = { desc: '暂无', source: searchEmpty };

/** The albums of a category. */
export default function AlbumCategoryScreen() {
  const { id } = useParams<'album/category'>();
  // The `key` mounts a new list when the category changes, so rows and page position of the former
  // one are not carried over. An id of 0 counts as none.
  return (
    <ScreenFrame dark title="音乐专辑" scroll={false}>
      {id ? (
        <FlatListCom
          key={id}
          service={albumService.list}
          fetchParams={{ category_id: id }}
          renderItem={drawAlbum}
          emptyProps={empty}
          contentContainerStyle={styles.list}
        />
      ) : (
        <ListEmptyView {...empty} />
      )}
    </ScreenFrame>
  );
}

/**
 * Kept outside the screen so that the list gets the same function at each draw. It is defined
 * below its use, which works because the screen reads it only when drawn, after the module has
 * run.
 */
const drawAlbum = ({ item }: { item: MusicAlbum }) => <AlbumCard album={item} />;

function AlbumCard({ album }: { album: MusicAlbum }) {
  const navigation = useAppNavigation();
  // The whole album travels as the params, not just its id, so the next screen has its title and
  // cover at hand. `is_pay` alone chooses the last line: the price when it is set, otherwise the
  // word for free, whatever `pay_amount` holds.
  return (
    <Press
      accessibilityRole="link"
      onPress={() => navigation.navigate('album/info', album)}
      style={styles.card}
    >
      <ImageCache source={{ uri: album.img }} style={styles.cover} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {written(album.title)}
        </Text>
        {album.is_pay ? (
          <NB price={album.pay_amount} iconSize={20} fontStyle={styles.price} />
        ) : (
          <Text style={styles.free}>免费</Text>
        )}
      </View>
    </Press>
  );
}

/**
 * `flex: 1` on `texts` holds the title to the width beside the cover, where it is cut after two
 * lines.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 4 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 14,
    borderRadius: 16,
    backgroundColor: colors.nightCard,
  },
  cover: { width: 84, height: 84, borderRadius: 12 },
  texts: { flex: 1, gap: 10 },
  title: { color: colors.white, fontSize: 17, fontWeight: '500', lineHeight: 23 },
  price: { color: colors.playing, fontSize: 16 },
  free: { color: colors.nightSecond, fontSize: 14 },
});
