import { type Photo, type PhotoSize, pickMedia, readPhoto } from '@/platform/mediaLibrary';
import { toasts } from '@/utils/toasts';
import { PhotoUploads } from './PhotoUploads';

interface PhotoOptions extends Partial<PhotoSize> {
  /** The most photos that may be chosen in one go. */
  selectionLimit?: number;
  includeBase64?: boolean;
}

/** A photo of this size still shows every detail on a phone, and weighs some 300 kB. */
const size: PhotoSize = { maxWidth: 1200, maxHeight: 1200, quality: 0.8 };

async function pick(limit?: number) {
  try {
    return await pickMedia('photo', limit);
  } catch {
    toasts.fail('无法打开相册，请检查权限');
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
    toasts.fail('无法读取这张照片');
  }
}

/**
 * Opens the photo library and uploads what was chosen. Ends when the library closes: after each upload that succeeds,
 * `onSuccess` is told the paths of all that did so far.
 *
 * An avatar, which has no list: `launchImagePickerWithUpload({ uploads, onSuccess: ([path]) => setAvatar(path) })`
 */
export async function launchImagePickerWithUpload({
  options = {},
  onSuccess,
  uploads = new PhotoUploads(),
  field = {},
  failure,
}: {
  options?: PhotoOptions;
  onSuccess?: (paths: string[]) => void;
  /** The form's, which then knows of these photos. */
  uploads?: PhotoUploads;
  field?: object;
  /** Told of any upload that fails, in place of its reason. */
  failure?: string;
}): Promise<void> {
  const paths: string[] = [];
  for (const photo of await pick(options.selectionLimit)) {
    uploads.send(photo, {
      field,
      failure,
      size: { ...size, ...options },
      onStored(path) {
        paths.push(path);
        onSuccess?.([...paths]);
      },
    });
  }
}
