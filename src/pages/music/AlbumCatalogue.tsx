/*
 * Shows the music player and library on one screen. The route params decide whether
 * `useAlbumStart` gets an album to start; while it is starting, the tapped row stands in for the
 * library. Afterwards the library is drawn, with the playing cover and panel when a track is
 * there. The screen closes when the start proves empty, or when it was opened to resume and
 * nothing was playing.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { NavHeader } from '@/components/header/NavHeader';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { LoadFailed } from '@/components/LoadFailed';
import { useGoBack, useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { type ScreenProps, standardOptions } from '@/components/screenOptions';
import { useCloseWhen } from '@/components/useCloseWhen';
import { Waiting } from '@/components/Waiting';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { MusicLibrary } from '@/music/library/MusicLibrary';
import { MusicPlayerSettings } from '@/music/playing/MusicPlayerSettings';
import { PlayerCover, PlayingCover } from '@/music/playing/PlayerCover';
import { PlayerPanel } from '@/music/playing/PlayerPanel';
import { PlayerSwipe } from '@/music/playing/PlayerSwipe';
import { TrackHead } from '@/music/playing/TrackHead';
import { useAlbumStart } from '@/music/playing/useAlbumStart';
import { usePlayback } from '@/music/playing/usePlayback';
import type { AlbumContent } from '@/services/album';
import { useMemberId } from '@/store/hooks';

export const screenProps: ScreenProps = {
  options({ route: { params } }) {
    // Params may be absent, and not every form of them has this key, hence both checks. Only the
    // boolean `true` counts.
    const resumed = params && 'resumePlayback' in params && params.resumePlayback === true;
    // Coming up from below matches the chevron and the downward swipe that close a resumed player.
    return { ...standardOptions('课程'), ...(resumed && { animation: 'slide_from_bottom' }) };
  },
};

/** The player: starts an album, or shows what is playing. Opened without an album it is the music library. */
export default function AlbumCatalogue() {
  const { resumePlayback: resumed = false, album_id, ...rest } = useParams<'album/catalogue'>();
  // Resuming wins over an album: `{ album_id: 7, id: 31 }` starts that album, but the same with
  // `resumePlayback: true` leaves `start` undefined, so what plays is not replaced.
  const start = resumed || album_id === undefined ? undefined : { album_id, ...rest };
  const userId = useMemberId();
  const { starting, empty, failed, retry } = useAlbumStart(start, userId);
  const active = usePlayback(({ track }) => track !== undefined);
  const goBack = useGoBack();
  // Music that ends later, as with the rights to it, leaves the library and what is being written there.
  const [silent] = useState(resumed && !active);
  // `silent` keeps its value from the first draw, so a track that stops afterwards cannot close
  // the screen through it.
  useCloseWhen(empty || silent);

  const down = (
    <LucideIcon
      name="chevron-down"
      size={24}
      color={colors.white}
      accessibilityLabel={tx('收起播放器')}
      onPress={goBack}
    />
  );
  const header = (
    <PlayerSwipe direction="down" enabled={resumed} onSwipe={goBack}>
      <NavHeader
        dark
        title="音乐"
        left={resumed ? down : true}
        right={<MusicPlayerSettings userId={userId} />}
      />
    </PlayerSwipe>
  );
  // A playing track comes before a failure: the cover stays, and the reason goes to the
  // `PlayerPanel` as its message. With no track, the failure takes this place with a retry.
  const above = active ? (
    <PlayingCover />
  ) : failed ? (
    <View style={styles.failed}>
      <LoadFailed within reason={failed} onRetry={retry} />
    </View>
  ) : (
    <View />
  );
  // The library is not mounted while an album is starting, so a start from this screen drops
  // whatever state it held.
  return (
    <ScreenFrame dark scroll={false} header={header}>
      {starting ? (
        <Starting row={start?.contentList?.find(({ id }) => id === start.id)} />
      ) : (
        <MusicLibrary
          userId={userId}
          scrollHeader={above}
          stickyPlayer={active ? <PlayerPanel userId={userId} message={failed} /> : <View />}
        />
      )}
    </ScreenFrame>
  );
}

/** What was tapped stands there at once; its sound is a moment away. */
function Starting({ row }: { row: AlbumContent | undefined }) {
  // No row is found when the params brought no `contentList`, or none in it has the id that was
  // asked for.
  if (!row) return <Waiting />;
  return (
    <View>
      <PlayerCover artwork={row.img} />
      <View style={styles.starting}>
        <TrackHead title={row.title} artist={row.singer} />
        <ActivityIndicator color={colors.white} style={styles.waiting} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { paddingHorizontal: 16, paddingVertical: 12 },
  starting: { paddingHorizontal: 20, paddingTop: 12 },
  waiting: { height: 120 },
});
