import { useEffect, useState } from 'react';
import { useReconnect } from '@/components/useReconnect';
import { useReturn } from '@/components/useReturn';
import type { Playback } from '@/platform/audioQueue';
import { useLatest } from '@/utils/latest';
import { musicErrorText } from '../musicErrors';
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
  const [again, setAgain] = useState<{ subject?: string; quiet: boolean }>();

  useEffect(() => {
    const { start, account } = latest.current;
    if (!start) return;
    let gone = false;
    const tell = (next: State) => gone || setState({ ...next, subject });
    const repeated = again?.subject === subject;
    if (!repeated || !again?.quiet) tell({ kind: 'starting' });
    // What the member has just seen may be why it failed.
    const asked = repeated ? { ...start, contentList: undefined } : start;
    startAlbum(asked, account, () => !gone).then(
      found => tell({ kind: found ? 'done' : 'empty' }),
      (error: unknown) =>
        tell({
          kind: 'failed',
          reason: musicErrorText(error),
          over: idOf(player.read()),
        }),
    );
    return () => {
      gone = true;
    };
  }, [subject, again, latest]);

  const playing = usePlayback(idOf);
  const failed = state.kind === 'failed' && state.over === playing ? state.reason : undefined;
  const waits = failed !== undefined && playing === '';
  const [member, setMember] = useState(account);
  if (member !== account) {
    setMember(account);
    // The music went with the sign-in that has ended.
    if (account > 0 && playing === '') setAgain({ subject, quiet: true });
  }
  const retry = () => setAgain({ subject, quiet: false });
  // The library stays in view, with what is being written there.
  const retryQuietly = () => setAgain({ subject, quiet: true });
  useReconnect(waits, retryQuietly);
  // The member may have bought the right to it.
  useReturn(retryQuietly, !waits);
  return {
    starting: start !== undefined && (state.kind === 'starting' || state.subject !== subject),
    empty: state.kind === 'empty' && state.subject === subject,
    /** Why it could not be started, until the member plays something else. */
    failed,
    retry,
  };
}
