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
import { useStore } from '@/store/hooks';

export const screenProps: ScreenProps = {
  options({ route: { params } }) {
    const resumed = params && 'resumePlayback' in params && params.resumePlayback === true;
    return { ...standardOptions('课程'), ...(resumed && { animation: 'slide_from_bottom' }) };
  },
};

/** The player: starts an album, or shows what is playing. */
export default function AlbumCatalogue() {
  const { resumePlayback: resumed = false, ...start } = useRouteParams<'album/catalogue'>();
  const userId = useStore(state => (state.user.login && state.user.self.id) || 0);
  const { starting, empty, failed, retry } = useAlbumStart(resumed ? undefined : start, userId);
  const active = usePlayback(({ track }) => track !== undefined);
  const goBack = useGoBack();
  useCloseWhen(empty || (!starting && !failed && !active));

  const header = (
    <PlayerSwipe direction="down" enabled={resumed} onSwipe={goBack}>
      <NavHeader
        dark
        title="音乐"
        right={<MusicPlayerSettings userId={userId} />}
        left={
          resumed ? (
            <LucideIcon
              name="chevron-down"
              size={24}
              color={colors.white}
              accessibilityLabel={tx('收起播放器')}
              onPress={goBack}
            />
          ) : (
            true
          )
        }
      />
    </PlayerSwipe>
  );
  return (
    <ScreenFrame dark scroll={false} header={header}>
      {starting ? (
        <Waiting />
      ) : active ? (
        <MusicLibrary
          key={userId}
          userId={userId}
          scrollHeader={<Cover />}
          stickyPlayer={<PlayerPanel userId={userId} message={failed} />}
        />
      ) : (
        failed && <LoadFailed reason={failed} onRetry={retry} />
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
