import { useCallback, useEffect, useState } from 'react';
import type { Playback } from '@/platform/audioQueue';
import { useLatest } from '@/utils/latest';
import { player } from '../player';
import type { MusicTrack } from '../tracks';
import { type AlbumStart, startAlbum } from './startAlbum';
import { usePlayback } from './usePlayback';

type State = { subject?: string } & (
  | { kind: 'starting' | 'done' | 'empty' }
  | { kind: 'failed'; reason: string; over: string }
);

const idOf = ({ track }: Playback<MusicTrack>) => String(track?.id ?? '');

/** Starts the album that the player was opened with, once for each opening; without one it leaves all as it is. */
export function useAlbumStart(start: AlbumStart | undefined, account: number) {
  const [state, setState] = useState<State>({ kind: 'done' });
  const latest = useLatest({ start, account });
  const subject = start && [start.album_id, start.id, start.index].join();
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject or attempt starts it anew
  useEffect(() => {
    const { start, account } = latest.current;
    if (!start) return;
    let gone = false;
    const tell = (next: State) => gone || setState({ ...next, subject });
    tell({ kind: 'starting' });
    startAlbum(start, account, () => !gone).then(
      found => tell({ kind: found ? 'done' : 'empty' }),
      (error: unknown) =>
        tell({
          kind: 'failed',
          reason: error instanceof Error ? error.message : '音频加载失败，请稍后重试',
          over: idOf(player.read()),
        }),
    );
    return () => {
      gone = true;
    };
  }, [subject, attempt, latest]);

  const playing = usePlayback(idOf);
  const retry = useCallback(() => setAttempt(count => count + 1), []);
  return {
    starting: state.kind === 'starting' || state.subject !== subject,
    empty: state.kind === 'empty' && state.subject === subject,
    /** Why it could not be started, until the member plays something else. */
    failed: state.kind === 'failed' && state.over === playing ? state.reason : undefined,
    retry,
  };
}
