/*
 * Holds the reply of an image upload, starting with result.origin.path in place so that it can be
 * read at once.
 */
import { type UploadedImage, uploadService } from '@/services/upload';
import type { Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

const slice = createSlice('upload', {
  addImage: { result: { origin: { path: '' } } } as Held<UploadedImage, UploadedImage>,
});

export const upload = createModel(slice, plainEffects(uploadService, 'addImage'));
