import { tx } from '@/i18n/tx';
import { type Photo, type PhotoSize, pickMedia, readPhoto } from '@/platform/mediaLibrary';
import { uploadService } from '@/services/upload';
import { Toast } from '@/ui/Toast';
import { succeeded } from '@/utils/apiResponse';
import { fa } from '@/utils/fa';

interface PhotoOptions extends Partial<PhotoSize> {
  /** The most photos that may be chosen in one go. */
  selectionLimit?: number;
  includeBase64?: boolean;
}

const size: PhotoSize = { maxWidth: 1200, maxHeight: 1200, quality: 1 };

async function pick(limit?: number) {
  try {
    return await pickMedia('photo', limit);
  } catch {
    fa.toast.fail('无法打开相册，请检查权限');
    return [];
  }
}

/** Opens the photo library and hands over the first photo chosen; nothing is uploaded. */
export async function launchImagePicker({
  options = {},
  success,
}: {
  options?: PhotoOptions;
  success?: (photo: Photo) => void;
}): Promise<void> {
  const [photo] = await pick(options.selectionLimit);
  if (!photo || !success) return;
  try {
    success(await readPhoto(photo, { ...size, ...options }, options.includeBase64));
  } catch {
    fa.toast.fail('无法读取这张照片');
  }
}

/**
 * Opens the photo library and uploads what was chosen, all photos at once. Ends when the library closes: after each
 * upload that succeeds, `onSuccess` is told the paths of all that did so far.
 */
export async function launchImagePickerWithUpload({
  options = {},
  onSuccess,
  onRunning,
}: {
  options?: PhotoOptions;
  onSuccess?: (paths: string[]) => void;
  /** Told how many uploads of this batch have not ended. */
  onRunning?: (count: number) => void;
}): Promise<void> {
  const photos = await pick(options.selectionLimit);
  const paths: string[] = [];
  let running = photos.length;
  onRunning?.(running);
  for (const photo of photos) {
    const loading = Toast.loading({ content: tx('上传中'), duration: 0, mask: false });
    void upload(() => readPhoto(photo, { ...size, ...options }, true)).then(path => {
      Toast.remove(loading);
      onRunning?.(--running);
      if (path === undefined) return;
      paths.push(path);
      onSuccess?.([...paths]);
    });
  }
}

async function upload(read: () => Promise<Photo>): Promise<string | undefined> {
  try {
    const { base64 } = await read();
    const reply = await uploadService.addImage({
      type: 'base64',
      // The server goes by the content: the prefix is the same for every format.
      image: `data:image/png;base64,${base64}`,
    });
    if (succeeded(reply)) return reply.result.origin.path;
    fa.toast.fail(reply.msg);
  } catch {
    fa.toast.fail('无法读取这张照片');
  }
}
