/*
 * Lists the member's favourites in tabs by kind, each row with a button that removes it. The
 * shared screen supplies each row with a refresh function, which goes down to Remove as onRemoved
 * and is called once the removal is through.
 */
import { StyleSheet } from 'react-native';
import { askFirst } from '@/components/askFirst';
import { favoriteChanged } from '@/components/FavoriteHeart';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { standardOptions } from '@/components/screenOptions';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { takeLikeAway } from '@/music/shared/takeLikeAway';
import { type FavoriteRow, microblogService } from '@/services/notes';
import { RelationTypeEnum } from '@/services/relationType';
import { useStore } from '@/store/hooks';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { MarkedRow } from './favourites/MarkedRow';
import { MarkedScreen } from './favourites/MarkedScreen';
import type { MarkedKind } from './favourites/marked';

export const screenProps = { options: standardOptions('我的收藏') };

/**
 * All four kinds are drawn as rows, so no tab asks for columns.
 */
const tabs = [
  { title: '课程', kind: RelationTypeEnum.LESSON as const },
  { title: '专辑', kind: RelationTypeEnum.ALBUM as const },
  { title: '单曲', kind: RelationTypeEnum.ALBUM_CONTENT as const },
  { title: '文章', kind: RelationTypeEnum.ARTICLE as const },
];

export default function FavoritePage() {
  return (
    <MarkedScreen
      service={microblogService.myFavor}
      tabs={tabs}
      draw={({ kind, row, content, refresh }) => (
        <MarkedRow content={content} after={<Remove kind={kind} row={row} onRemoved={refresh} />} />
      )}
    />
  );
}

interface RemoveProps {
  kind: MarkedKind;
  row: FavoriteRow;
  onRemoved: () => void;
}

function Remove({ kind, row, onRemoved }: RemoveProps) {
  // Falls back to 0 when the store has no member id.
  const member = useStore(state => state.user.self.id ?? 0);
  const [remove] = useWrite(async () => {
    const reply = await microblogService.cancelFavorit({ id: row.id, is_favorit: 0 });
    // A refusal ends here: no event goes out, the likes kept apart stay, and the list is not
    // refreshed.
    if (!succeeded(reply)) return toasts.fail(reasonOf(reply));
    // Tells listeners elsewhere, such as hearts showing the same entry, by the id of the favourite
    // row.
    favoriteChanged.emit({ id: row.id, liked: false });
    // The music likes go by the id of the album or track itself, not by that of the row. Lessons
    // and articles skip both steps below.
    const content = row.relation?.id ?? 0;
    if (kind === RelationTypeEnum.ALBUM) await takeLikeAway(member, 'albums', content);
    if (kind === RelationTypeEnum.ALBUM_CONTENT) await takeLikeAway(member, 'tracks', content);
    // Comes last, so the list is read again only after the music likes have been dealt with.
    onRemoved();
  });
  // The write starts only from the confirmation's callback, not from the press itself.
  const ask = () => askFirst('确定要取消收藏吗', () => void remove());
  return (
    <Press accessibilityLabel={tx('取消收藏')} onPress={ask} style={styles.remove}>
      <LucideIcon name="delete" size={18} color={colors.nightSecond} />
    </Press>
  );
}

const styles = StyleSheet.create({
  remove: { width: 48, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
