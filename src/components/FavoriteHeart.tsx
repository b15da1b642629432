import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { deviceEvent } from '@/platform/deviceEvents';
import type { LinkedNote } from '@/services/article';
import { microblogService } from '@/services/notes';
import { useStore } from '@/store/hooks';
import { succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { LucideIcon } from './icons/LucideIcon';
import { useAppNavigation } from './navigation';
import { Press } from './Press';
import { resolveMicroblogFavoriteAction } from './resolveMicroblogFavoriteAction';
import { useWrite } from './useWrite';

interface Props {
  /** An article, a lesson or the like: it is liked through its note. */
  content: {
    is_favorit?: number;
    microblog?: Partial<LinkedNote> | null;
    microblog_id?: number | string;
    microblogId?: number | string;
  };
  /** Said of content that has no note. */
  unavailable?: string;
  size?: number;
  /** While it is not liked. */
  color?: string;
}

/** Of records that lists still hold, where the heart itself may be away from the view. */
const changes = new WeakMap<Props['content'], boolean>();

/** A like has been given or taken; `id` is that of the note. */
export const favoriteChanged = deviceEvent<{ id: number; liked: boolean }>('favorite');

/** Content without a note can have 0 for it. */
export const noteOf = ({ microblog, microblog_id, microblogId }: Props['content']) =>
  (microblog?.id ?? microblog_id ?? microblogId) || undefined;

/** Tells whether the member likes a piece of content, and changes it. All hearts of the same note beat together. */
export function FavoriteHeart({
  content,
  unavailable = '该内容暂不支持收藏',
  size = 16,
  color = '#999',
}: Props) {
  const navigation = useAppNavigation();
  const login = useStore(state => state.user.login);
  const note = noteOf(content);
  const sent = content.is_favorit === 1 || content.microblog?.is_favorit === 1;
  // Another record, or the same one read anew, counts again.
  const [changed, setChanged] = useState(() => ({ content, liked: changes.get(content) ?? sent }));
  const liked = changed.content === content ? changed.liked : sent;

  useEffect(
    () =>
      favoriteChanged.listen(({ id, liked }) => {
        if (id !== Number(note)) return;
        changes.set(content, liked);
        setChanged({ content, liked });
      }),
    [note, content],
  );

  const [press] = useWrite(async () => {
    const action = resolveMicroblogFavoriteAction({ login, note, liked });
    if (action.kind === 'login') return navigation.navigate('login');
    if (action.kind === 'unavailable') return toasts.info(unavailable);
    const reply = await microblogService[action.kind]({ id: action.id });
    if (succeeded(reply)) favoriteChanged.emit({ id: action.id, liked: !liked });
    else toasts.info(reply.msg || '操作失败');
  });

  return (
    <Press
      accessibilityLabel={tx(liked ? '取消收藏' : '收藏')}
      hitSlop={14}
      onPress={() => void press()}
      style={styles.heart}
    >
      <LucideIcon
        name="heart"
        size={size}
        color={liked ? colors.brand : color}
        fill={liked ? colors.brand : 'none'}
      />
    </Press>
  );
}

const styles = StyleSheet.create({ heart: { padding: 4, margin: -4 } });
