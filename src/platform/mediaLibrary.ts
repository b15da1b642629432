import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerAsset, launchImageLibraryAsync } from 'expo-image-picker';

export interface PhotoSize {
  /** In pixels; a larger photo is scaled down to fit both. */
  maxWidth: number;
  maxHeight: number;
  /** From 0 to 1. */
  quality: number;
}

export interface Photo {
  uri: string;
  width: number;
  height: number;
  base64?: string;
}

/** Opens the library of photos or videos; an empty list when the member chose nothing. */
export async function pickMedia(kind: 'photo' | 'video', limit = 1): Promise<ImagePickerAsset[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: kind === 'photo' ? 'images' : 'videos',
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    orderedSelection: true,
  });
  // A browser's file dialog knows no limit.
  return assets?.slice(0, limit) ?? [];
}

/** The picked photo, upright and scaled down, as a JPEG or PNG. */
export async function readPhoto(
  { uri, width, height, mimeType }: ImagePickerAsset,
  { maxWidth, maxHeight, quality }: PhotoSize,
  base64 = false,
): Promise<Photo> {
  const context = ImageManipulator.manipulate(uri);
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  if (scale < 1) context.resize({ width: Math.round(width * scale), height: Math.round(height * scale) });
  const image = await context.renderAsync();
  try {
    const format = mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
    return await image.saveAsync({ base64, compress: quality, format });
  } finally {
    image.release();
    context.release();
  }
}
