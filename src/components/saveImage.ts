import { album } from '@/platform/album';
import { device } from '@/platform/device';
import { download } from '@/platform/download';
import { systemAlert } from '@/platform/systemAlert';
import { toasts } from '@/utils/toasts';

export const Permission = {
  requestCameraPermission: () => album.mayAdd(),
};

/**
 * Adds a picture file of the phone to the photo album; `done` runs once it is there. A member who refuses on Android
 * has just said so and gets no message.
 */
export async function downloadLocalImage(
  file: string | undefined,
  done?: () => void,
): Promise<{ statusCode: 200 } | undefined> {
  if (!file) return undefined;
  try {
    if (device.platform === 'android' && !(await Permission.requestCameraPermission())) return undefined;
    await album.save(file);
  } catch {
    // With the right to it, the phone may be full.
    if (await album.mayAdd().catch(() => false)) toasts.fail('图片保存失败，请重试');
    else systemAlert('没有读写权限。请在应用设置里开启');
    return undefined;
  }
  done?.();
  return { statusCode: 200 };
}

/** Fetches a picture and adds it to the photo album; `done` runs once it is fetched. */
export async function downloadImage(url: string, done?: () => void): Promise<void> {
  const file = await download(url, `${Date.now()}.png`).catch(() => undefined);
  if (!file) return;
  void downloadLocalImage(file);
  done?.();
}
