import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { VideoControls } from '@/components/video/VideoControls';
import { canFillScreen, type FullScreenView, VideoPicture } from '@/components/video/VideoPicture';
import type { LessonSection } from '@/services/lesson';
import { useSectionVideo } from './useSectionVideo';

interface Props {
  lessonId: number;
  section: LessonSection;
  url: string;
  /** Where it begins, in seconds. */
  from: number;
  /** The full screen stays for the section after this one. */
  nextIsOpen: boolean;
  onEnd: () => void;
  /** It could not be loaded, and the member wants it. */
  onRetry: () => void;
}

/** The video of a section, which also fills the screen without being loaded anew. */
export function SectionVideo({ nextIsOpen, onEnd, onRetry, ...playing }: Props) {
  const view = useRef<FullScreenView>(undefined);
  const isFull = useRef(false);

  const video = useSectionVideo({
    ...playing,
    onEnd() {
      if (!nextIsOpen && isFull.current) void view.current?.exitFullscreen().catch(() => undefined);
      onEnd();
    },
  });
  return (
    <View>
      <VideoPicture
        video={{ ...video, retry: onRetry }}
        view={made => {
          view.current = canFillScreen(made) ? made : undefined;
        }}
        onFull={full => {
          isFull.current = full;
        }}
        style={styles.picture}
      />
      <VideoControls
        video={video}
        screen={{
          icon: 'maximize',
          label: '全屏',
          onPress: () => void view.current?.enterFullscreen().catch(() => undefined),
        }}
        style={styles.controls}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 16 / 9 },
  controls: { paddingHorizontal: 8 },
});
