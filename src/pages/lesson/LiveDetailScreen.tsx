/*
 * Opens the broadcast of a lesson as a web page, with the address from the freshly loaded lesson.
 * Without an address a notice stands there, whose text depends on whether the channel counts as
 * visible.
 */
import { useEffect } from 'react';
import { Loaded } from '@/components/Loaded';
import { Notice } from '@/components/Notice';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { WebPage } from '@/components/WebPage';
import { isPolyvLiveVisible, lessonService } from '@/services/lesson';
import { playback } from '@/store/playback';

export const screenProps = { options: standardOptions('直播') };

/** The broadcast of a lesson, or its replay. */
export default function LiveDetailScreen() {
  const { id } = useParams<'live/detail'>();
  // The signal is handed to the request, so that it can be aborted, and the id is the subject of
  // the load.
  const load = useLoad(signal => lessonService.info({ id }, { signal }), { subject: id });
  return (
    <ScreenFrame dark title="直播" scroll={false}>
      <Loaded load={load}>
        {({ title, polyv_live_channel }) =>
          polyv_live_channel?.url ? (
            <Broadcast url={polyv_live_channel.url} />
          ) : (
            <Notice
              icon="camrecorder"
              title={title}
              text={isPolyvLiveVisible(polyv_live_channel) ? '暂时无法播放直播' : '现在没有直播'}
            />
          )
        }
      </Loaded>
    </ScreenFrame>
  );
}

/**
 * A component of its own, so that the effect runs when the web page appears: while loading, or
 * with only a notice, the music isn't paused.
 */
function Broadcast({ url }: { url: string }) {
  // The page sounds by itself, and the phone would go on with the music.
  useEffect(() => playback.pause(), []);
  return <WebPage url={url} />;
}
