/*
 * Lets the member pick one video, uploads it through the caller's `upload` and shows the tile in
 * one of three states: progress, chosen video or empty. Picking leads into `updateVideo`, which a
 * parent can also call directly through the ref. The video is kept and reported only after the
 * upload says it is stored.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { pickMedia } from '@/platform/mediaLibrary';
import { systemAlert } from '@/platform/systemAlert';
import { Progress } from '@/ui';

interface Video {
  uri: string;
  filename: string;
}

interface VideoUploadHandle {
  /** Lets the member choose a video. */
  videoUpload(): Promise<void>;
  /** Uploads one that is already chosen. */
  updateVideo(video: Video): Promise<void>;
}

interface ThemeVideoUploadProps {
  ref?: Ref<VideoUploadHandle>;
  text?: string;
  /** Sends the video and tells the percentage sent; true once it is stored. */
  upload: (video: Video, onProgress: (percent: number) => void) => Promise<boolean>;
  /**
   * Called with the video once it is stored, and with undefined when it is removed.
   */
  onChange?: (video: Video | undefined) => void;
}

/** A tile that takes one video from the phone and uploads it. */
export function ThemeVideoUpload({ ref, text = '上传视频', upload, onChange }: ThemeVideoUploadProps) {
  const [video, setVideo] = useState<Video>();
  // Undefined means that no upload is running; 0 already counts as running.
  const [progressNumber, setProgress] = useState<number>();

  // Keeps the tile and its owner in step, so the video should be changed through here only.
  function change(next: Video | undefined) {
    setVideo(next);
    onChange?.(next);
  }

  async function updateVideo({ uri, filename }: Video) {
    // Spaces in the name become hyphens, so 'my first clip.mp4' is sent and shown as
    // 'my-first-clip.mp4'.
    const chosen = { uri, filename: filename.replaceAll(' ', '-') };
    // Set before the upload starts, so the panel appears at 0% without waiting for the first
    // progress call.
    setProgress(0);
    // A rejected upload ends in an alert instead of an error for the caller, so the reset of the
    // progress below still runs.
    const stored = await upload(chosen, setProgress).catch(() => systemAlert('系统异常，请稍后再试'));
    // An answer of false leaves the earlier video in place and tells the owner nothing.
    if (stored) change(chosen);
    setProgress(undefined);
  }

  async function videoUpload() {
    const files = await pickMedia('video').catch(() => systemAlert('系统异常，请稍后再试'));
    // Only the first file counts. If nothing was picked, the tile stays as it is.
    const file = files?.[0];
    // The picker may give no file name; 'video.mp4' stands in for it.
    if (file) await updateVideo({ uri: file.uri, filename: file.fileName ?? 'video.mp4' });
  }

  // Without a dependency list the handle is renewed after each render, so a parent's call uses the
  // current `upload` and `onChange`.
  useImperativeHandle(ref, () => ({ videoUpload, updateVideo }));

  // Checked before the video, so that replacing one shows the progress and not the old name. The
  // comparison with undefined keeps 0% visible.
  if (progressNumber !== undefined) {
    return (
      <View style={styles.panel}>
        <Text style={styles.progress}>{`${tx('上传进度：')}${progressNumber}%`}</Text>
        <View style={styles.bar}>
          <Progress percent={progressNumber} />
        </View>
      </View>
    );
  }
  // The trash icon clears the video here and at the owner; no delete call goes out from this tile.
  if (video) {
    return (
      <View style={styles.panel}>
        <Text style={styles.label}>{video.filename}</Text>
        <LucideIcon
          name="trash"
          size={40}
          color={colors.brand}
          accessibilityLabel={tx('删除视频')}
          onPress={() => change(undefined)}
        />
      </View>
    );
  }
  // Only the empty tile opens the picker on a press; in the other two states that takes the ref.
  return (
    <Press onPress={() => void videoUpload()} style={[styles.panel, styles.empty]}>
      <LucideIcon name="video-plus" size={32} color={colors.brand} />
      <Text style={styles.label}>{text}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  panel: {
    aspectRatio: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  empty: { borderWidth: 1, borderStyle: 'dashed', borderColor: colors.line },
  progress: { marginBottom: 10, fontSize: 15, color: colors.text },
  bar: { width: 300 },
  label: { color: colors.text },
});
