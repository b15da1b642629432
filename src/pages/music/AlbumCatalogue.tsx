import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NavHeader } from '@/components/header/NavHeader';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { LoadFailed } from '@/components/LoadFailed';
import { useGoBack, useRouteParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { type ScreenProps, standardOptions } from '@/components/screenOptions';
import { useCloseWhen } from '@/components/useCloseWhen';
import { Waiting } from '@/components/Waiting';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { MusicLibrary } from '@/music/library/MusicLibrary';
import { CoverLight } from '@/music/playing/CoverLight';
import { MusicArtwork } from '@/music/playing/MusicArtwork';
import { MusicPlayerSettings } from '@/music/playing/MusicPlayerSettings';
import { PlayerPanel } from '@/music/playing/PlayerPanel';
import { PlayerSwipe } from '@/music/playing/PlayerSwipe';
import { useAlbumStart } from '@/music/playing/useAlbumStart';
import { usePlayback } from '@/music/playing/usePlayback';
import { useMemberId } from '@/store/hooks';

export const screenProps: ScreenProps = {
  options({ route: { params } }) {
    const resumed = params && 'resumePlayback' in params && params.resumePlayback === true;
    return { ...standardOptions('课程'), ...(resumed && { animation: 'slide_from_bottom' }) };
  },
};

/** The player: starts an album, or shows what is playing. Opened without an album it is the music library. */
export default function AlbumCatalogue() {
  const { resumePlayback: resumed = false, album_id, ...rest } = useRouteParams<'album/catalogue'>();
  const start = resumed || album_id === undefined ? undefined : { album_id, ...rest };
  const userId = useMemberId();
  const { starting, empty, failed, retry } = useAlbumStart(start, userId);
  const active = usePlayback(({ track }) => track !== undefined);
  const goBack = useGoBack();
  useCloseWhen(empty || (album_id !== undefined && !starting && !failed && !active));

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
  const above = active ? <Cover /> : failed ? <LoadFailed reason={failed} onRetry={retry} /> : <View />;
  return (
    <ScreenFrame dark scroll={false} header={header}>
      {starting ? (
        <Waiting />
      ) : (
        <MusicLibrary
          key={userId}
          userId={userId}
          scrollHeader={above}
          stickyPlayer={active ? <PlayerPanel userId={userId} message={failed} /> : <View />}
        />
      )}
    </ScreenFrame>
  );
}

/** The cover, in its own light. */
function Cover() {
  const artwork = usePlayback(({ track }) => track?.artwork);
  const { width, height } = useWindowDimensions();
  const size = Math.round(Math.min(width * 0.62, height * 0.28));
  return (
    <View style={styles.cover}>
      <CoverLight artwork={artwork} />
      <MusicArtwork size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', paddingTop: 12, paddingBottom: 20, overflow: 'hidden' },
});
