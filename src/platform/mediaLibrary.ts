import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerAsset, launchImageLibraryAsync } from 'expo-image-picker';

export interface PhotoSize {
  /** In pixels; a larger photo is scaled down to fit both. */
  maxWidth: number;
  maxHeight: number;
  /** From 0 to 1. */
  quality: number;
}

export type PickedPhoto = Pick<ImagePickerAsset, 'uri' | 'mimeType'>;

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
  { uri, mimeType }: PickedPhoto,
  { maxWidth, maxHeight, quality }: PhotoSize,
  base64 = false,
): Promise<Photo> {
  // Scaled down while it is decoded: a few whole photos at a time would fill a phone's memory.
  const context = ImageManipulator.manipulate(uri, { maxWidth, maxHeight });
  const image = await context.renderAsync();
  try {
    const format = mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
    return await image.saveAsync({ base64, compress: quality, format });
  } finally {
    image.release();
    context.release();
  }
}
