import { useEffect, useRef } from 'react';
import { useVideo, type Video } from '@/components/video/useVideo';
import { type LessonSection, lessonService } from '@/services/lesson';
import { useMemberId } from '@/store/hooks';
import { useLatest } from '@/utils/latest';
import { keepPlace } from './lessonPlaces';
import { PlayedTime } from './PlayedTime';

/** Seconds. */
const KEEP_EVERY = 30;

interface Playing {
  lessonId: number;
  section: LessonSection;
  url: string;
  /** Seconds. */
  from: number;
  onEnd: () => void;
}

/** Plays a section from where the member left it, keeps their place and tells the studio how long they watch. */
export function useSectionVideo({ lessonId, section, url, from, onEnd }: Playing): Video {
  const video = useVideo(url);
  const member = useMemberId();
  const latest = useLatest({ from, onEnd });
  const { player } = video;
  const { id: content_id, vid } = section;
  const shown = useRef<{ player: typeof player; content_id: number }>(undefined);

  useEffect(() => {
    const played = new PlayedTime();
    const before = shown.current;
    // Who signs in again in the middle goes on where they are.
    let begun = before?.player === player && before.content_id === content_id;

    function begin() {
      begun = true;
      shown.current = { player, content_id };
      if (latest.current.from > 0) moveTo(player, latest.current.from);
      player.play();
    }

    let kept = Number.NEGATIVE_INFINITY;
    function keep() {
      if (played.place === undefined) return;
      kept = played.place;
      void keepPlace(member, lessonId, { content_id, second: Math.floor(kept) });
    }
    function pause() {
      const second = played.take();
      if (vid && member > 0 && second > 0) void lessonService.recordDuration({ second, vid });
      keep();
    }

    const subscriptions = [
      // A browser stops what it loads anew.
      player.addListener('sourceChange', () => begun || player.play()),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'error') pause();
        if (!begun && status === 'readyToPlay') begin();
      }),
      player.addListener('timeUpdate', ({ currentTime }) => {
        if (!begun) return;
        played.at(currentTime);
        // A phone whose battery is empty doesn't pause.
        if (Math.abs(currentTime - kept) >= KEEP_EVERY) keep();
      }),
      player.addListener('playingChange', ({ isPlaying }) => isPlaying || pause()),
      player.addListener('playToEnd', () => {
        pause();
        played.place = undefined;
        latest.current.onEnd();
      }),
    ];
    // A new player may have loaded before anybody listened; the same one still has the section before.
    if (before?.player !== player && player.status === 'readyToPlay') begin();
    else if (!begun) player.play();
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      pause();
    };
  }, [player, member, lessonId, content_id, vid, latest]);

  return video;
}

function moveTo(player: Video['player'], time: number) {
  player.currentTime = time;
}
