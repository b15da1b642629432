/*
 * Joins the player, the tabs and the content of the chosen tab into one scrolling list. Two tab
 * hooks share the same queue, guard, caching and kept tracks, and each supplies a head, rows, an
 * empty state and an overlay; the playlists tab uses one and the other tabs use the second. The
 * chosen view lives here, so either a tab press or collecting songs can change it.
 */
import { type ReactElement, useState } from 'react';
import { SignInNotice } from '@/components/SignInNotice';
import { useMusicQueue } from '../playing/useMusicQueue';
import { mt } from '../shared/texts';
import { useMusicAction } from '../useMusicAction';
import { useMusicCaching } from '../useMusicCaching';
import { LibraryList, rowsOf } from './LibraryList';
import { LibraryTabs } from './LibraryTabs';
import { type LibraryTab, viewOf } from './libraryView';
import { useKeptTracks } from './useKeptTracks';
import { usePlaylistTab } from './usePlaylistTab';
import { useSongTab } from './useSongTab';

interface Props {
  userId: number;
  /** Scrolls away above the player. */
  scrollHeader: ReactElement;
  /** Stays in view at the top. */
  stickyPlayer: ReactElement;
}

/**
 * With a count of zero the list shows its empty content, which for a guest is the sign-in notice.
 */
const NO_ROWS = rowsOf([], String, () => <></>);

/** What stands below the player: the queue, what the member likes, their playlists and what is on the phone. */
export function MusicLibrary({ userId, scrollHeader, stickyPlayer }: Props) {
  const queue = useMusicQueue();
  const guard = useMusicAction(userId);
  const caching = useMusicCaching(userId);
  const kept = useKeptTracks(userId);
  const [view, setView] = useState(() => viewOf('queue'));
  const { tab } = view;

  // Both hooks run whichever tab is shown, as hooks must not be called conditionally. This one
  // comes first because the song tab's onCollect uses its result.
  const playlists = usePlaylistTab({ userId, shown: tab === 'playlists', queue, guard, caching, kept });
  const songs = useSongTab({
    userId,
    queue,
    guard,
    caching,
    kept,
    view,
    // Merges the change into the latest view, so fields that are not named in it keep their
    // values.
    onLook: change => setView(now => ({ ...now, ...change })),
    onCollect(tracks) {
      playlists.createOf(tracks);
      setView(viewOf('playlists'));
    },
  });

  // The switch is handed over as a callback, so the tab changes only when close calls it.
  const choose = (next: LibraryTab) => playlists.close(() => setView(viewOf(next)));
  // The queue is open without signing in; the other tabs need a user id above zero.
  const guest = userId <= 0 && tab !== 'queue';
  const content = tab === 'playlists' ? playlists : songs;
  // What was being written waits for the member who has to sign in again.
  const editing = !guest && tab === 'playlists' && playlists.editing;
  // The key holds the editing flag too, so opening or leaving the editor counts as another list
  // and the scroll position is set anew.
  return (
    <>
      <LibraryList
        header={editing ? undefined : scrollHeader}
        tabs={
          <>
            {!editing && stickyPlayer}
            <LibraryTabs current={tab} disabled={guard.busy} onChoose={choose} />
            {editing && playlists.bar}
          </>
        }
        head={guest ? null : content.head}
        rows={guest ? NO_ROWS : content.rows}
        empty={guest ? <SignInNotice within title={mt('login')} action="登录" /> : content.empty}
        contentKey={`${tab} ${editing}`}
      />
      {songs.overlay}
      {playlists.overlay}
    </>
  );
}
