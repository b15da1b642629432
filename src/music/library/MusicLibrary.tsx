import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { useBottomSpace } from '@/components/useBottomSpace';
import { colors } from '@/config/colors';
import { toasts } from '@/utils/toasts';
import { playMusicSelection } from '../playback';
import { TrackRow } from '../playing/TrackRow';
import { useMusicQueue } from '../playing/useMusicQueue';
import { usePlayback } from '../playing/usePlayback';
import { mt } from '../shared/texts';
import type { MusicTrack } from '../tracks';

interface Props {
  userId: number;
  /** Scrolls away above the player. */
  scrollHeader: ReactElement;
  /** Stays in view at the top. */
  stickyPlayer: ReactElement;
}

/** What stands below the player: the queue, from which the member chooses. */
export function MusicLibrary({ userId, scrollHeader, stickyPlayer }: Props) {
  const queue = useMusicQueue();
  const playing = usePlayback(({ track }) => String(track?.id ?? ''));
  const paddingBottom = useBottomSpace();

  const play = (track: MusicTrack) =>
    playMusicSelection({ tracks: queue, selectedId: track.id, account: userId }).catch((error: unknown) =>
      toasts.fail(error instanceof Error ? error.message : mt('failed')),
    );

  return (
    <FlatList
      data={[undefined, ...queue]}
      extraData={playing}
      keyExtractor={track => String(track?.id ?? 'player')}
      ListHeaderComponent={scrollHeader}
      stickyHeaderIndices={[1]}
      renderItem={({ item: track, index }) =>
        track ? (
          <TrackRow
            title={track.title}
            duration={track.duration}
            place={index}
            active={String(track.id) === playing}
            onPress={() => void play(track)}
          />
        ) : (
          <>
            {stickyPlayer}
            <View style={styles.heading}>
              <Text style={styles.headingText}>{mt('queue')}</Text>
              <Text style={styles.count}>{String(queue.length)}</Text>
            </View>
          </>
        )
      }
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom }}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 10,
    backgroundColor: colors.nightPage,
  },
  headingText: { color: colors.white, fontSize: 15, fontWeight: '600' },
  count: { color: colors.nightHint, fontSize: 13, fontVariant: ['tabular-nums'] },
});
